import { useState } from 'react';
import { getPlanImageUrl } from './getPlanImageUrl';
import { PlanInWords } from './PlanInWords';
import { PlanPicture } from './PlanPicture';
import type { PlanCardData } from './usePlanCards';

/** A plan by its picture, which says all there is to say. Without one the plan is described in words. */
export function PlanCard({ card }: { card: PlanCardData }) {
  const uri = getPlanImageUrl(card.product, card.imageType);
  const [missingUri, setMissingUri] = useState<string>();

  // What has no picture must still be for sale.
  if (!uri || uri === missingUri) return <PlanInWords card={card} />;
  return <PlanPicture card={card} uri={uri} onMissing={() => setMissingUri(uri)} />;
}
