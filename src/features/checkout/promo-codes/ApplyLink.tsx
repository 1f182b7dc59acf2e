import { Pressable } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

/** Stands in an older checkout card where a row will be once something is applied. */
export function ApplyLink({ label, onPress }: { label: string; onPress: () => unknown }) {
  const { colors } = useZudTheme();
  return (
    <Pressable
      testID={TEST_IDS.AddRemoveCouponButtons_Pressable_AddPromoClick}
      role="button"
      onPress={onPress}
      style={{ width: '100%' }}
    >
      <EkText.Bold
        testID={TEST_IDS.AddRemoveCouponButtons_EkTextBold_AddPromoCode}
        size={15}
        style={{ color: colors.accentText }}
      >
        {label}
      </EkText.Bold>
    </Pressable>
  );
}
