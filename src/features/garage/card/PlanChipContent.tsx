import { View } from 'react-native';
import { TEST_IDS, useZudTheme, type ZudColorKey } from '@/core';
import { EChipType } from '@/features/memberships/EChipType';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import { EkText, useGetDeviceType } from '@/ui';

export function PlanChipContent({
  accountMembershipType,
  chipType,
}: Pick<VehicleMemberPillData, 'accountMembershipType' | 'chipType'>) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const { background, text } = CHIP_COLORS[chipType];

  return (
    // A long name may reach over the photo.
    <View style={{ flexDirection: 'row', width: '200%', zIndex: 1 }}>
      <View
        testID={TEST_IDS.VehicleDetails_View_PlanChipText}
        style={{
          flexShrink: 1,
          marginTop: 16,
          marginBottom: isTablet ? 24 : 12,
          paddingHorizontal: 8,
          paddingVertical: 4,
          borderRadius: 50,
          backgroundColor: colors[background],
        }}
      >
        <EkText.Medium
          testID={TEST_IDS.VehicleDetails_EkTextMedium_PillFirstLine}
          numberOfLines={1}
          ellipsizeMode="middle"
          size={11}
          style={{ color: colors[text], letterSpacing: 0.25, textTransform: 'uppercase' }}
        >
          {accountMembershipType}
        </EkText.Medium>
      </View>
    </View>
  );
}

// The lighter primary and the plain gray would leave too little contrast for texts of this size.
const CHIP_COLORS: Record<EChipType, { background: ZudColorKey; text: ZudColorKey }> = {
  [EChipType.Member]: { background: 'primary', text: 'white' },
  [EChipType.Paused]: { background: 'yellow', text: 'black' },
  [EChipType.NonMember]: { background: 'grayLight', text: 'grayDark' },
};
