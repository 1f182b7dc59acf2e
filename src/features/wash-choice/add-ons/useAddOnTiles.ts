import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { type EAddOnPickerImageType, maybeGetAddOnFullImage } from './maybeGetAddOnFullImage';

export interface AddOnTileData {
  id: number;
  name: string;
  displayTileText?: string | null;
  /** In dollars. */
  price: number;
  /** HTML. */
  description: string;
  ordinal?: number | null;
  selected: boolean;
  /** Comes with the chosen upgrade. */
  included: boolean;
  disabled: boolean;
  /** The heading that it stands under. */
  category?: string;
  /** Fills the tile, and shows name and price itself. */
  fullImage?: string;
  displayTileImage?: string | null;
}

type Test = (addOnId: number) => boolean;

export function useAddOnTiles(
  addOns: readonly AddOn[],
  isIncluded: Test,
  isSelected: Test,
  isDisabled: Test,
  imageType: EAddOnPickerImageType,
  priceGroupId?: number | null,
): AddOnTileData[] {
  return addOns.flatMap(addOn => {
    const { id, name, price, description, category, display_tile_text, display_tile_image } = addOn;
    const offer = addOn.washTypeAddOnAvailable;
    // What isn't on offer with this wash can't be ordered.
    if (!offer) return [];
    return {
      id,
      name,
      displayTileText: display_tile_text,
      price: offer.priceOverride ?? price ?? 0,
      description: description ?? '',
      ordinal: offer.ordinal,
      selected: isSelected(id),
      included: isIncluded(id),
      disabled: isDisabled(id),
      category: category?.value,
      fullImage: maybeGetAddOnFullImage(addOn, imageType, priceGroupId),
      displayTileImage: display_tile_image,
    };
  });
}
