import { CardImages } from './CardImages';

/** The picture of a saved card's brand, where there is one. */
export function getCardBrandImageUrl(brand: string | null | undefined): string | undefined {
  return brand ? IMAGES_BY_BRAND.get(brand) : undefined;
}

const IMAGES_BY_BRAND = new Map<string, string>([...Object.entries(CardImages), ['american_express', CardImages.amex]]);
