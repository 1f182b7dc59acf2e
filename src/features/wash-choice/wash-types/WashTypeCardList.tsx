import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useGetDeviceType, ZudContainer } from '@/ui';
import type { EWashTypeImageType } from './getWashTypeImageUrl';
import { WashTypeCard, type WashTypeCardData } from './WashTypeCard';

export interface WashTypeCardListProps {
  washTypeCards: WashTypeCardData[];
  onPress: (washType: WashTypeWithAddOns) => unknown;
  imageType: EWashTypeImageType;
  selectedWashTypeId?: number | null;
}

export function WashTypeCardList({ washTypeCards, onPress, imageType, selectedWashTypeId }: WashTypeCardListProps) {
  const { isTablet } = useGetDeviceType();
  const numColumns = isTablet && washTypeCards.length > 1 ? 2 : 1;
  return (
    <ZudContainer gap={4} columnsConfig={{ numColumns, forceRespectColumns: true }}>
      {washTypeCards.map(washTypeCard => (
        <WashTypeCard
          key={washTypeCard.washType.id}
          washTypeCard={washTypeCard}
          onPress={onPress}
          imageType={imageType}
          selected={washTypeCard.washType.id === selectedWashTypeId}
        />
      ))}
    </ZudContainer>
  );
}
