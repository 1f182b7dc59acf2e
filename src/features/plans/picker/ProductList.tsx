import { TEST_IDS } from '@/core';
import { useGetDeviceType, ZudContainer } from '@/ui';
import { PlanCard } from './PlanCard';
import type { PlanCardData } from './usePlanCards';

export function ProductList({ cards }: { cards: PlanCardData[] }) {
  const { isTablet } = useGetDeviceType();
  const numColumns = isTablet && cards.length > 1 ? 2 : 1;
  return (
    <ZudContainer
      testID={TEST_IDS.MembershipPlanTab_View_List}
      padding={8}
      gap={8}
      columnsConfig={{ numColumns, forceRespectColumns: true }}
    >
      {cards.map(card => (
        <PlanCard key={card.product.id} card={card} />
      ))}
    </ZudContainer>
  );
}
