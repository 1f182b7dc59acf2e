import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

export enum EAddOnPickerImageType {
  EndUser,
  AttendantMode,
}

/** The picture that fills an add-on's tile: that of the site's price group, else the add-on's own. */
export function maybeGetAddOnFullImage(
  addOn: AddOn,
  imageType: EAddOnPickerImageType,
  priceGroupId?: number | null,
): string | undefined {
  const field = IMAGE_FIELDS[imageType];
  const ofPriceGroup = priceGroupId
    ? addOn.addOnPriceGroupImages?.find(({ price_group_id }) => price_group_id === priceGroupId)
    : undefined;
  return ofPriceGroup?.[field] || addOn[field] || undefined;
}

const IMAGE_FIELDS = {
  [EAddOnPickerImageType.EndUser]: 'end_user_add_on_menu_image_url',
  [EAddOnPickerImageType.AttendantMode]: 'attendant_mode_add_on_menu_image_url',
} as const;
