import type { ProductPrice } from '@/features/products/Product';
import { PriceButton } from './PriceButton';
import type { PriceCardData } from './usePriceCards';

interface PriceCardProps {
  card: PriceCardData;
  onPress: (price: ProductPrice) => unknown;
}

export function PriceCard({ card, onPress }: PriceCardProps) {
  return (
    <PriceButton
      selected={card.isSelected}
      amount={card.amount}
      savings={card.savings}
      labelRight={card.isPrepaidSubscription ? 'Prepaid' : undefined}
      onPress={() => onPress(card.price)}
    >
      {card.interval}
    </PriceButton>
  );
}
