import type { Deal } from '@/features/deals/Deal';
import { useGetImageHeight, ZudImage } from '@/ui';

interface DealImageProps {
  deal: Deal;
  uri?: string | null;
  testID?: string;
}

/** As wide as its place. Any picture of the deal has the proportions of that on its card. Some deals have none. */
export function DealImage({ deal: { image_url__c }, uri = image_url__c, testID }: DealImageProps) {
  const heightToWidth = useGetImageHeight(image_url__c, 1) ?? USUAL_PROPORTION;
  if (!uri) return null;
  return <ZudImage testID={testID} uri={uri} aspectRatio={1 / heightToWidth} resizeMode="cover" borderRadius="none" />;
}

/** Until the picture's own are known. */
const USUAL_PROPORTION = 0.6;
