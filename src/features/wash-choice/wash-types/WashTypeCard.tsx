import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { EConfigurableText, getWashTypePrice, toCents, toDollars } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useZudTheme } from '@/core';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { MenuImage } from '@/features/wash-choice/MenuImage';
import { BodyMd, EkText, getReadableColorKey, ZudPressableCard } from '@/ui';
import { type EWashTypeImageType, getWashTypeImageUrl } from './getWashTypeImageUrl';

export interface WashTypeCardData {
  washType: WashTypeWithAddOns;
  disabled: boolean;
  /** Nothing is charged for it: the customer's plan pays. */
  isIncluded?: boolean;
}

interface WashTypeCardProps {
  washTypeCard: WashTypeCardData;
  onPress: (washType: WashTypeWithAddOns) => unknown;
  imageType: EWashTypeImageType;
  selected?: boolean;
}

/** A wash by its picture, which mostly shows name and price itself. Without one it is known by its name. */
export function WashTypeCard({
  washTypeCard: { washType, disabled, isIncluded },
  onPress,
  imageType,
  selected = false,
}: WashTypeCardProps) {
  const name = washType.display_name || washType.name;
  const price = usePriceOverlay(washType);
  const text = useConfigurableText();
  const inclusion = isIncluded && text(EConfigurableText.MemberWashText, 'Included With Plan');
  const note = inclusion || price;
  // Below the picture, which may show a price itself.
  const inclusionLine = !!inclusion && (
    <BodyMd color="primary" fontWeight="bold" align="center" style={{ paddingTop: 8 }}>
      {inclusion}
    </BodyMd>
  );

  return (
    <ZudPressableCard
      testID={TEST_IDS.WashTypeCard_EkTileButton_WashTypeTile}
      padding={4}
      isSelected={selected}
      disabled={disabled}
      accessibilityLabel={note ? `${name}, ${note}` : name}
      onPress={() => onPress(washType)}
    >
      <MenuImage
        uri={getWashTypeImageUrl(washType, imageType)}
        fallback={<NameLabel name={name}>{inclusionLine}</NameLabel>}
      >
        {inclusionLine || (!!price && <PriceOverlay>{price}</PriceOverlay>)}
      </MenuImage>
    </ZudPressableCard>
  );
}

function NameLabel({ name, children }: PropsWithChildren<{ name: string }>) {
  const { colors } = useZudTheme();
  return (
    <View style={{ flex: 1, paddingVertical: 16 }}>
      <EkText.Bold
        size={18}
        style={{
          letterSpacing: 0.8,
          textAlign: 'center',
          color: colors[getReadableColorKey(colors, 'primaryLight', 'primary')],
        }}
      >
        {name}
      </EkText.Bold>
      {children}
    </View>
  );
}

function PriceOverlay({ children }: { children: string }) {
  const { colors } = useZudTheme();
  const { info } = useBrandingContext();
  return (
    <EkText.Bold
      testID={TEST_IDS.WashTypeCard_EkTileButton_TileTextOverlay}
      size={info?.wash_type_price_overlay_font_size__c || 20}
      style={{
        position: 'absolute',
        top: info?.wash_type_price_overlay_top__c || 5,
        right: info?.wash_type_price_overlay_right__c || 5,
        color: info?.wash_type_price_overlay_color__c || colors.primary,
      }}
    >
      {children}
    </EkText.Bold>
  );
}

/** For tenants whose pictures lack the price. */
function usePriceOverlay(washType: WashTypeWithAddOns) {
  const isShown = useBrandingContext().info?.display_wash_type_price_overlay__c;
  const price = getWashTypePrice(washType);
  return isShown && price !== undefined ? toDollars(toCents(price)) : undefined;
}
