import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkBanner, EkText, Icon, useOneAtATime, ZudButtonWide } from '@/ui';
import { getDaysUntilSwitch } from './getDaysUntilSwitch';

interface DeviceRegistrationScreenProps {
  updateDevice: () => Promise<unknown>;
  logOut: () => Promise<unknown>;
  /** Empty when unknown. */
  deviceRegistrationDate: string;
}

/** The account belongs to another device, and may move to this one from time to time. */
export function DeviceRegistrationScreen({
  updateDevice,
  logOut,
  deviceRegistrationDate,
}: DeviceRegistrationScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const [now] = useState(Date.now);
  const days = getDaysUntilSwitch(deviceRegistrationDate, now);

  return (
    <View testID={TEST_IDS.DeviceRegistrationScreen_View_Ancestor} style={[styles.screen, { paddingBottom: bottom }]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.scrolled}>
        <EkBanner style={styles.banner} />
        <View style={styles.content}>
          {days > 0 ? (
            <WaitForSwitch days={days} logOut={logOut} />
          ) : (
            <SwitchDevice updateDevice={updateDevice} logOut={logOut} />
          )}
        </View>
      </ScrollView>
      <NeedAssistanceComponent testID={TEST_IDS.DeviceRegistrationScreen_NeedAssistanceComponent} />
    </View>
  );
}

function SwitchDevice({ updateDevice, logOut }: Pick<DeviceRegistrationScreenProps, 'updateDevice' | 'logOut'>) {
  const { colors } = useZudTheme();
  const { isBusy, run } = useOneAtATime();

  return (
    <>
      <EkText.Bold
        testID={TEST_IDS.DeviceRegistrationScreen_EkTextBold_RegisteredToAnotherDevice}
        size={18}
        style={styles.text}
      >
        Your account is registered on another device. Click below to switch the registration to this device.
      </EkText.Bold>
      <ZudButtonWide
        testID={TEST_IDS.DeviceRegistrationScreen_EkButton_SwitchToDevice}
        label="Switch to this device"
        loading={isBusy}
        disabled={isBusy}
        onPress={() => run(updateDevice)}
      />
      <ZudButtonWide
        testID={TEST_IDS.DeviceRegistrationScreen_EkButton_Logout}
        buttonType="outlined"
        label="Log Out"
        disabled={isBusy}
        onPress={logOut}
      />
      <View style={styles.warning}>
        <Icon
          testID={TEST_IDS.DeviceRegistrationScreen_MaterialCommunityIcons}
          name="alert-octagon"
          iconColor={colors.error}
        />
        <EkText
          testID={TEST_IDS.DeviceRegistrationScreen_EkText_Device30DaysWarning}
          size={12}
          style={{ flexShrink: 1 }}
        >
          WARNING: You may only switch devices once every 30 days.
        </EkText>
      </View>
    </>
  );
}

function WaitForSwitch({ days, logOut }: { days: number } & Pick<DeviceRegistrationScreenProps, 'logOut'>) {
  return (
    <>
      <EkText.Bold
        testID={TEST_IDS.DeviceRegistrationScreen_CannotSwitchDeviceContent}
        size={18}
        style={styles.text}
      >{`Your account is registered on another device. You must wait ${days} more ${days === 1 ? 'day' : 'days'} to switch your device.`}</EkText.Bold>
      <ZudButtonWide testID={TEST_IDS.DeviceRegistrationScreen_EkButton_Logout} label="Log Out" onPress={logOut} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%' },
  scrolled: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 20 },
  banner: { marginTop: 80, width: '100%', maxWidth: 400 },
  content: { flexGrow: 1, width: '100%', maxWidth: 400, justifyContent: 'center', gap: 16 },
  text: { textAlign: 'center' },
  warning: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
