import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { PlanCard } from './PlanCard';
import type { PlanCardData } from './usePlanCards';

export function ProductList({ cards }: { cards: PlanCardData[] }) {
  return (
    <View testID={TEST_IDS.MembershipPlanTab_View_List} style={{ padding: 32, gap: 32 }}>
      {cards.map(card => (
        <PlanCard key={card.product.id} card={card} />
      ))}
    </View>
  );
}
