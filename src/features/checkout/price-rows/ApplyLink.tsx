import { Pressable } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText } from '@/ui';

type ApplyLinkProps = { label: string; onPress: () => unknown; testID?: string; labelTestID?: string };

/** Stands in an older checkout card where a row will be once something is applied. */
export function ApplyLink({
  label,
  onPress,
  testID = TEST_IDS.AddRemoveCouponButtons_Pressable_AddPromoClick,
  labelTestID = TEST_IDS.AddRemoveCouponButtons_EkTextBold_AddPromoCode,
}: ApplyLinkProps) {
  const { colors } = useZudTheme();
  return (
    <Pressable testID={testID} role="button" onPress={onPress} style={{ width: '100%' }}>
      <EkText.Bold testID={labelTestID} size={15} style={{ color: colors.accentText }}>
        {label}
      </EkText.Bold>
    </Pressable>
  );
}
