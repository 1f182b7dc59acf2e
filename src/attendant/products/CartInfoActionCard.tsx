import { toCurrency } from '@/common';
import { useGetDeviceType, ZudButtonWide, ZudCard, ZudContainer, ZudText } from '@/ui';

interface CartInfoActionCardProps {
  navToCheckoutScreen: () => void;
  subtotalInCents: number;
  totalQuantity: number;
}

export function CartInfoActionCard({ navToCheckoutScreen, subtotalInCents, totalQuantity }: CartInfoActionCardProps) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudContainer flexDirection={isTablet ? 'row' : 'column'} alignItems="stretch" gap={4} padding={4}>
      <ZudContainer flex={isTablet ? 1 : undefined}>
        <ZudCard>
          <ZudContainer flexDirection="row" justifyContent="space-between" padding={4}>
            <ZudText.BodyMd>{totalQuantity} items</ZudText.BodyMd>
            <ZudText.BodyMd fontWeight="bold">Subtotal: {toCurrency(subtotalInCents)}</ZudText.BodyMd>
          </ZudContainer>
        </ZudCard>
      </ZudContainer>
      <ZudContainer flex={isTablet ? 1 : undefined} justifyContent="center">
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          size="lg"
          label="View Cart"
          disabled={!totalQuantity}
          onPress={navToCheckoutScreen}
        />
      </ZudContainer>
    </ZudContainer>
  );
}
