import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { ZudContainer } from '@/ui';
import type { EWashTypeImageType } from './getWashTypeImageUrl';
import { WashTypeCard, type WashTypeCardData } from './WashTypeCard';

export interface WashTypeCardListProps {
  washTypeCards: WashTypeCardData[];
  onPress: (washType: WashTypeWithAddOns) => unknown;
  imageType: EWashTypeImageType;
  selectedWashTypeId?: number | null;
}

export function WashTypeCardList({ washTypeCards, onPress, imageType, selectedWashTypeId }: WashTypeCardListProps) {
  return (
    <ZudContainer gap={4}>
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
