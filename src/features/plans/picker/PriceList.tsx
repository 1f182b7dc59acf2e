import { View } from 'react-native';
import type { ProductPrice } from '@/features/products/Product';
import { PriceCard } from './PriceCard';
import type { PriceCardData } from './usePriceCards';

interface PriceListProps {
  cards?: PriceCardData[];
  onPress: (price: ProductPrice) => unknown;
}

export function PriceList({ cards = [], onPress }: PriceListProps) {
  return (
    <View style={{ gap: 16 }}>
      {cards.map(card => (
        <PriceCard key={card.price.id} card={card} onPress={onPress} />
      ))}
    </View>
  );
}
