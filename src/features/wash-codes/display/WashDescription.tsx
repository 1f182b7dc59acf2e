import { View } from 'react-native';
import { EAddOnType, formatCurrency } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { EkCard, EkText } from '@/ui';

export interface WashDescriptionProps {
  washTypeName: string;
  addOns?: AddOn[];
  /** The names of what was bought beside the wash. */
  services?: string[];
  /** In dollars. */
  tipAmount?: number;
  testID?: string;
}

/** What was bought. Whoever took an upgrade gets the better wash under its own name. */
export function WashDescription({
  washTypeName,
  addOns = [],
  services = [],
  tipAmount = 0,
  testID = TEST_IDS.WashDescription_EkCard,
}: WashDescriptionProps) {
  const { colors } = useZudTheme();
  const upgrade = addOns.find(({ type }) => type === EAddOnType.WashUpgrade)?.washType;
  const extras = addOns.filter(({ type }) => type !== EAddOnType.WashUpgrade);

  return (
    <EkCard
      testID={testID}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'center',
        width: '100%',
        maxWidth: 400,
        padding: 12,
        gap: 12,
        backgroundColor: colors.white,
      }}
    >
      <View style={{ width: 50, height: 50 }}>
        <EkCarWashSvg fill={colors.primary} />
      </View>
      <View testID={TEST_IDS.WashDescription_View_Txt} style={{ flex: 1, gap: 4 }}>
        <EkText.Bold testID={TEST_IDS.WashDescription_EkTextBold_WashTypeNameOrInternalName} size={22}>
          {upgrade?.display_name || upgrade?.name || washTypeName}
        </EkText.Bold>
        {extras.length > 0 && (
          <EkText testID={TEST_IDS.WashDescription_EkText_AddOnsTiles} size={16}>
            Add Ons: {extras.map(({ name }) => name).join(', ')}
          </EkText>
        )}
        {services.length > 0 && <EkText size={16}>Services: {services.join(', ')}</EkText>}
        {tipAmount > 0 && (
          <EkText testID={TEST_IDS.WashDescription_EkText_Tip} size={16}>
            Tip: {formatCurrency(tipAmount)}
          </EkText>
        )}
      </View>
    </EkCard>
  );
}
