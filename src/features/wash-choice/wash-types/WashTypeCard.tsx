import { View } from 'react-native';
import { getWashTypePrice, toCents, toDollars } from '@/common';
import { TEST_IDS, useBrandingContext, useZudTheme } from '@/core';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { MenuImage } from '@/features/wash-choice/MenuImage';
import { EkText, getReadableColorKey, ZudPressableCard } from '@/ui';
import { type EWashTypeImageType, getWashTypeImageUrl } from './getWashTypeImageUrl';

export interface WashTypeCardData {
  washType: WashTypeWithAddOns;
  disabled: boolean;
}

interface WashTypeCardProps {
  washTypeCard: WashTypeCardData;
  onPress: (washType: WashTypeWithAddOns) => unknown;
  imageType: EWashTypeImageType;
  selected?: boolean;
}

/** A wash by its picture, which mostly shows name and price itself. Without one it is known by its name. */
export function WashTypeCard({
  washTypeCard: { washType, disabled },
  onPress,
  imageType,
  selected = false,
}: WashTypeCardProps) {
  const name = washType.display_name || washType.name;
  const price = usePriceOverlay(washType);

  return (
    <ZudPressableCard
      testID={TEST_IDS.WashTypeCard_EkTileButton_WashTypeTile}
      padding={4}
      isSelected={selected}
      disabled={disabled}
      accessibilityLabel={price ? `${name}, ${price}` : name}
      onPress={() => onPress(washType)}
    >
      <MenuImage uri={getWashTypeImageUrl(washType, imageType)} fallback={<NameLabel>{name}</NameLabel>}>
        {!!price && <PriceOverlay>{price}</PriceOverlay>}
      </MenuImage>
    </ZudPressableCard>
  );
}

function NameLabel({ children }: { children: string }) {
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
        {children}
      </EkText.Bold>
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
