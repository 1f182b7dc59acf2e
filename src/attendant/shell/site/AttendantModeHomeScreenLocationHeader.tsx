import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { Icon, useGetDeviceType, useOneAtATime, ZudButton, ZudText } from '@/ui';
import { useAttendantLocationOverride } from './AttendantLocationOverrideContext';
import { JumpToLocationList } from './JumpToLocationList';
import { useHasJumpToLocationPermissions } from './useHasJumpToLocationPermissions';

const LONGEST_NAME_ON_PHONES = 18;

/** Says for which site the app works. Whoever may do so changes that here. */
export function AttendantModeHomeScreenLocationHeader() {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const { currentLocation } = useLocationContext();
  const { refreshSite } = useAttendantLocationOverride();
  const mayJump = useHasJumpToLocationPermissions();
  const navigation = useAttendantAppNavigation();
  const { isBusy, run } = useOneAtATime();
  const [isListOpen, setIsListOpen] = useState(false);

  const background = currentLocation ? colors.primaryLight : colors.errorLight;
  // White, but for the light tones that the colours of some tenants come to.
  const color = getReadableTextColor(background);
  const name = currentLocation?.name || 'Not At Location';
  const shownName =
    isTablet || name.length <= LONGEST_NAME_ON_PHONES ? name : `${name.slice(0, LONGEST_NAME_ON_PHONES - 1)}...`;

  return (
    <View style={[styles.strip, { backgroundColor: background }]}>
      <Pressable
        accessibilityRole={mayJump ? 'button' : undefined}
        accessibilityLabel={mayJump ? `${name}, jump to another location` : name}
        disabled={!mayJump}
        onPress={() => setIsListOpen(true)}
        style={styles.site}
      >
        <Icon name="map-marker" iconColor={color} size={20} />
        <ZudText.BodySm color={color} numberOfLines={1} style={styles.name}>
          {shownName}
        </ZudText.BodySm>
      </Pressable>
      <ZudButton
        buttonType="outlined"
        colorType="white"
        size="sm"
        iconLeft="refresh"
        label="Refresh"
        loading={isBusy}
        onPress={() => run(refreshSite)}
      />
      <Icon
        name="share-variant"
        iconColor={color}
        accessibilityLabel="Share the app"
        onPress={() => navigation.navigate(EAttendantAppScreen.ShareApp)}
        style={styles.share}
      />
      {mayJump && <JumpToLocationList visible={isListOpen} onClose={() => setIsListOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  site: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  share: { padding: 4 },
});
