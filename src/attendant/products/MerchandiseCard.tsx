import { toDollars } from '@/common';
import { useGetDeviceType, ZudButton, ZudCard, ZudContainer, ZudCounter, ZudImage, ZudText } from '@/ui';
import type { Merchandise } from './Merchandise';

export const MOST_OF_ONE_PRODUCT = 9999;

interface MerchandiseCardProps {
  merchandise: Merchandise;
  quantity: number;
  /** Lets staff choose how many. Without it the card tells what was chosen. */
  editMode?: { onQuantityChange: (quantity: number) => void; onDetailsClick: () => void };
}

export function MerchandiseCard({ merchandise, quantity, editMode }: MerchandiseCardProps) {
  const { isTablet } = useGetDeviceType();
  const { name, image_url, price_in_cents } = merchandise;
  const price = toDollars(price_in_cents ?? 0);

  const prices = editMode ? (
    <ZudText.BodyMd>{price}</ZudText.BodyMd>
  ) : (
    <>
      <ZudText.BodyMd fontWeight="bold">{toDollars((price_in_cents ?? 0) * quantity)}</ZudText.BodyMd>
      <ZudText.BodySm color="info">
        {quantity}x {price}
      </ZudText.BodySm>
    </>
  );
  const controls = editMode && (
    <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" gap={4}>
      <ZudButton
        buttonType="outlined"
        colorType="primary"
        size="sm"
        label="Details"
        accessibilityLabel={`Details of ${name}`}
        onPress={editMode.onDetailsClick}
      />
      <ZudCounter
        dense
        accessibilityLabel={name}
        quantity={quantity}
        minQuantity={0}
        maxQuantity={MOST_OF_ONE_PRODUCT}
        onQuantityChange={editMode.onQuantityChange}
      />
    </ZudContainer>
  );

  return (
    <ZudCard>
      <ZudContainer padding={4} gap={4}>
        <ZudContainer flexDirection="row" gap={4}>
          <ZudImage uri={image_url} width={PICTURE} height={PICTURE} resizeMode="cover" />
          <ZudContainer flex={1} gap={2}>
            <ZudContainer flexDirection={isTablet ? 'row' : 'column'} gap={2}>
              <ZudContainer flex={isTablet ? 1 : undefined}>
                <ZudText.BodyLg fontWeight="bold" numberOfLines={isTablet ? undefined : 2}>
                  {name}
                </ZudText.BodyLg>
              </ZudContainer>
              <ZudContainer alignItems={isTablet ? 'flex-end' : 'flex-start'}>{prices}</ZudContainer>
            </ZudContainer>
            {isTablet && controls}
          </ZudContainer>
        </ZudContainer>
        {!isTablet && controls}
      </ZudContainer>
    </ZudCard>
  );
}

export const PICTURE = 122;
