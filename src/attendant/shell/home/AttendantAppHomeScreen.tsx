import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useAttendantLocationOverride } from '@/attendant/shell/site/AttendantLocationOverrideContext';
import { AttendantModeHomeScreenLocationHeader } from '@/attendant/shell/site/AttendantModeHomeScreenLocationHeader';
import { useHasJumpToLocationPermissions } from '@/attendant/shell/site/useHasJumpToLocationPermissions';
import { YourAttendantPinModal } from '@/attendant/shell/staff/YourAttendantPinModal';
import { useExitAttendantModeText } from '@/attendant/shell/useExitAttendantModeText';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { TEST_IDS, useBrandingContext, useIsAdmin, useOnChange } from '@/core';
import { HiddenPositionNote } from '@/features/locations/HiddenPositionNote';
import { useLocationContext } from '@/features/locations/LocationContext';
import { RetryingLocations } from '@/features/locations/RetryingLocations';
import { EkText, useIsFocusedEffect, useOneAtATime, ZudButtonWide, ZudContainer } from '@/ui';
import { AttendantModeActionsList } from './AttendantModeActionsList';
import { AttendantTraininggWheelsPopup } from './AttendantTraininggWheelsPopup';
import { ReaderStatus } from './ReaderStatus';
import { useHomeTiles } from './useHomeTiles';

export function AttendantAppHomeScreen() {
  const { currentLocation } = useLocationContext();
  const { lockLocationWithTimeout } = useAttendantLocationOverride();
  const mayJump = useHasJumpToLocationPermissions();
  const isAdmin = useIsAdmin();
  const pinModal = useOwnPinModal();
  useServeNobody();

  useOnChange(() => {
    lockLocationWithTimeout();
  }, []);

  return (
    <>
      {currentLocation || mayJump || isAdmin ? <Tools /> : <NotAtLocation />}
      <YourAttendantPinModal {...pinModal} />
    </>
  );
}

/** Whichever way has led back: what staff do from here is their own work. */
function useServeNobody() {
  const { served, serveNobody } = useServed();
  useIsFocusedEffect(() => {
    if (served.customer || served.sessionId) serveNobody();
  });
}

function Tools() {
  const { attendantModeConfiguration } = useBrandingContext();
  const { tiles, loading } = useHomeTiles();
  const { currentLocation, hiddenPosition } = useLocationContext();

  return (
    <View testID={TEST_IDS.AttendantAppHomeScreen_View_LocationHeaderAncestor} style={styles.screen}>
      <AttendantModeHomeScreenLocationHeader />
      <ScrollView testID={TEST_IDS.AttendantModeHomeScreen_ScrollView_Ancestor}>
        {!currentLocation && hiddenPosition && (
          <ZudContainer padding={4}>
            <HiddenPositionNote reason={hiddenPosition} />
          </ZudContainer>
        )}
        <AttendantModeActionsList items={tiles} actionsLoading={loading} />
        {attendantModeConfiguration?.show_training_wheels && <AttendantTraininggWheelsPopup />}
      </ScrollView>
      <ReaderStatus />
    </View>
  );
}

function NotAtLocation() {
  const { locations, loadingLocations, isRetryingLocations, hiddenPosition } = useLocationContext();
  const { refreshSite } = useAttendantLocationOverride();
  const { attendantModeNotAtLocationMessage } = useExitAttendantModeText();
  const { isBusy, run } = useOneAtATime();
  // Then nobody knows whether the tablet is at one of them.
  const hasNoList = isRetryingLocations || (loadingLocations && !locations.length);

  return (
    <View style={styles.elsewhere}>
      {hasNoList ? (
        <RetryingLocations />
      ) : hiddenPosition ? (
        <HiddenPositionNote reason={hiddenPosition} />
      ) : (
        <EkText size={18} style={styles.message}>
          {attendantModeNotAtLocationMessage}
        </EkText>
      )}
      <View testID={TEST_IDS.AttendantAppHomeScreen_View_RefreshLocationBtn} style={styles.retry}>
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          label="retry"
          loading={isBusy}
          onPress={() => run(refreshSite)}
        />
      </View>
    </View>
  );
}

/** Opens by itself for staff who have no PIN yet. */
function useOwnPinModal() {
  const { attendantModeConfiguration } = useBrandingContext();
  const mobileUser = useAttendantContext().attendantZudContext?.mobileUser;
  const [visible, setVisible] = useState(false);
  // The staff member may be known only when a sale has begun.
  const isFocused = useIsFocused();

  useOnChange(() => {
    const { enable_attendant_mode, allow_attendants_to_login_with_pin } = attendantModeConfiguration ?? {};
    if (mobileUser && !mobileUser.pin && enable_attendant_mode && allow_attendants_to_login_with_pin) setVisible(true);
  }, [mobileUser, attendantModeConfiguration]);

  return { visible: visible && isFocused, onClose: () => setVisible(false) };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  elsewhere: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  message: { textAlign: 'center' },
  retry: { width: '100%', maxWidth: 400 },
});
