import { StyleSheet, View } from 'react-native';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

export function InitialsAvatar({ name }: { name: string }) {
  const { colors } = useZudTheme();
  const color = getReadableTextColor(colors.primary);
  const initials = getInitials(name);

  return (
    <View
      testID={TEST_IDS.InitialsAvatar_View_Container}
      // The name stands beside it.
      aria-hidden
      style={[styles.circle, { backgroundColor: colors.primary }]}
    >
      {initials ? (
        <EkText testID={TEST_IDS.InitialsAvatar_EkText_Initials} style={{ color }}>
          {initials}
        </EkText>
      ) : (
        <Icon testID={TEST_IDS.InitialsAvatar_MaterialCommunityIcons_Acct} name="account" size={25} iconColor={color} />
      )}
    </View>
  );
}

const getInitials = (name: string) =>
  name
    .trim()
    .split(/\s+/)
    .slice(0, 2)
    .map(([initial = '']) => initial.toUpperCase())
    .join('');

const styles = StyleSheet.create({
  circle: { width: 45, height: 45, borderRadius: 45, alignItems: 'center', justifyContent: 'center' },
});
