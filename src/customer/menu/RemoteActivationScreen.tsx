import { ScrollView, StyleSheet } from 'react-native';
import { EEndpointType } from '@/common';
import { ConnectionError, TEST_IDS, useApi, useFetchDataByKey, useModal, wait } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  EkText,
  EkTileButton,
  EkTitle,
  EkTransparentImageBackground,
  EkTransparentLoadingModal,
  useAction,
  useGetDeviceType,
  ZudLoadingIndicator,
} from '@/ui';

/** Customers start a self-service bay from here: each press buys it a quarter dollar's worth of pulses. */
export function RemoteActivationScreen() {
  const { width } = useGetDeviceType();
  const { currentLocation } = useLocationContext();
  const { post } = useApi(EEndpointType.User, 'devices');
  const { showError } = useModal();
  const {
    data: bays,
    isError,
    retry,
  } = useFetchDataByKey(currentLocation?.external_id__c ?? '', locationId =>
    post<Bay[]>('get-devices', { locationId: locationId || undefined }),
  );

  const activate = useAction(async (bay: Bay) => {
    try {
      await post('pulse-device', { deviceId: bay.id, dollarAmount: DOLLARS_A_PRESS });
    } catch (error) {
      if (!(error instanceof ConnectionError)) throw error;
      showError(MAY_START);
      return;
    }
    // The bay takes no other pulses meanwhile.
    await wait((bay.number_pulses_per_dollar ?? 0) * DOLLARS_A_PRESS * (bay.pulse_duration ?? 0));
  }, 'We could not start this bay. Please try again.');

  if (!bays) return isError ? <SomethingWentWrongScreen retry={retry} /> : <ZudLoadingIndicator size="lg" />;
  return (
    <EkTransparentImageBackground>
      <ScrollView
        testID={TEST_IDS.RemoteActivationScreen_ScrollView_Ancestor}
        contentContainerStyle={{ padding: PADDING, gap: PADDING }}
      >
        <EkTitle
          testID={TEST_IDS.RemoteActivationScreen_EkTitle_SelectBay}
          accessibilityRole="header"
          style={styles.centered}
        >
          Select your bay to activate wash:
        </EkTitle>
        {!bays.length && (
          <EkText size={16} style={styles.centered}>
            There is no bay here that can be activated by phone.
          </EkText>
        )}
        {bays.map(bay => (
          <EkTileButton
            key={bay.id}
            label={bay.name ?? undefined}
            imgUrl={bay.image_url}
            imgWidth={width - 2 * PADDING}
            disabled={activate.isBusy}
            onPress={() => activate.run(bay)}
          />
        ))}
      </ScrollView>
      <EkTransparentLoadingModal visible={activate.isBusy} />
    </EkTransparentImageBackground>
  );
}

interface Bay {
  id: number | string;
  name?: string | null;
  image_url?: string | null;
  number_pulses_per_dollar?: number | null;
  /** In milliseconds. */
  pulse_duration?: number | null;
}

const MAY_START =
  'We could not reach our server, but this bay may start all the same. Please wait a moment before you try again.';
const DOLLARS_A_PRESS = 0.25;
const PADDING = 16;

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
