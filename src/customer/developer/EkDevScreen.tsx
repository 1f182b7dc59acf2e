import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { environment } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EkKeyboardAwareScrollView, EkSeparator, EkSwitch, EkText, ZudButton, type ZudButtonProps } from '@/ui';
import { EkOverrideUserLocation } from './EkOverrideUserLocation';
import { useDev } from './useDev';
import { useMembershipSwitches } from './useMembershipSwitches';
import { useRoleSwitches } from './useRoleSwitches';

/** For the platform's own staff, who try out the app on a real account. */
export function EkDevScreen() {
  const switches = [...useMembershipSwitches(), ...useRoleSwitches()];
  const dev = useDev();
  const navigation = useRootNavigation();
  const { otaVersion, buildVersion, date } = environment.version;

  return (
    <EkKeyboardAwareScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Group name="Dev Toggles">
        {switches.map(({ title, isOn, toggle }) => (
          <EkSwitch key={title} label={title} value={isOn} onChange={toggle} containerStyle={styles.switch} />
        ))}
      </Group>
      <Group name="Dev Actions">
        <ActionButton
          label="Clear all usage history"
          loading={dev.isClearingUsageHistory}
          onPress={dev.clearAllUsageHistory}
        />
        <ActionButton
          label="Clear today's usage history"
          loading={dev.isClearingUsageHistory}
          onPress={dev.clearTodayUsageHistory}
        />
        <ActionButton label="Clear seen popups" loading={dev.isClearingSeenPopups} onPress={dev.clearSeenPopups} />
        <ActionButton
          label="Clear spinner games"
          loading={dev.isClearingSpinnerHistory}
          onPress={dev.clearAllSpinnerHistory}
        />
        <ActionButton label="Clear redeemed deals" loading={dev.isClearingRedeemed} onPress={dev.clearRedeemedDeals} />
        <EkSeparator style={styles.separator} />
        <EkOverrideUserLocation />
        <EkSeparator style={styles.separator} />
        <ActionButton
          label="Open Playground"
          onPress={() => navigation.navigate(ERootScreens.PlaygroundRoot, undefined)}
        />
        <EkSeparator style={styles.separator} />
      </Group>
      <Group name="App Info">
        {[otaVersion, buildVersion, date].map((version, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: some builds have the same text for two of them
          <EkText key={index} size={16}>
            {version}
          </EkText>
        ))}
      </Group>
    </EkKeyboardAwareScrollView>
  );
}

function Group({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View style={styles.group}>
      <EkText.Bold accessibilityRole="header">{name}</EkText.Bold>
      {children}
    </View>
  );
}

function ActionButton({ loading = false, ...button }: Pick<ZudButtonProps, 'label' | 'loading' | 'onPress'>) {
  return (
    <ZudButton
      {...button}
      buttonType="outlined"
      size="sm"
      fullWidth
      textTransform="none"
      loading={loading}
      disabled={loading}
    />
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  content: { gap: 24, paddingVertical: 16, paddingHorizontal: '5%' },
  group: { width: '100%', maxWidth: 600, gap: 12 },
  switch: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 12 },
  separator: { width: '100%' },
});
