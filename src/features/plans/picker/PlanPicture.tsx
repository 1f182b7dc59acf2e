import { TEST_IDS } from '@/core';
import { useGetImageHeight, ZudImage, ZudPressableCard } from '@/ui';
import { labelOfPlan, type PlanCardData } from './usePlanCards';

interface PlanPictureProps {
  card: PlanCardData;
  uri: string;
  /** Called when the picture can't be loaded. */
  onMissing: () => void;
}

export function PlanPicture({ card, uri, onMissing }: PlanPictureProps) {
  const heightToWidth = useGetImageHeight(uri, 1) ?? USUAL_HEIGHT_TO_WIDTH;
  return (
    <ZudPressableCard
      testID={TEST_IDS.ProductCard_EkCard}
      padding={0}
      isSelected={card.isSelected}
      disabled={card.disabled}
      accessibilityLabel={labelOfPlan(card)}
      onPress={() => card.onPress(card.product)}
    >
      <ZudImage uri={uri} aspectRatio={1 / heightToWidth} onLoadError={onMissing} />
    </ZudPressableCard>
  );
}

const USUAL_HEIGHT_TO_WIDTH = 0.3;
