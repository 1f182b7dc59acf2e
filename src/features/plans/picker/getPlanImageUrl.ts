import type { Product } from '@/features/products/Product';
import { EPlanPickerImageType } from './EPlanPickerImageType';

/** The plan's picture on the menu: that of the site's price group, else the plan's own. */
export function getPlanImageUrl(product: Product, imageType: EPlanPickerImageType): string | undefined {
  const field = IMAGE_FIELDS[imageType];
  const ofPriceGroup = product.planPriceGroupImages.find(image => image[field])?.[field];
  return ofPriceGroup || product[field] || undefined;
}

const IMAGE_FIELDS = {
  [EPlanPickerImageType.EndUser]: 'end_user_plan_menu_image_url',
  [EPlanPickerImageType.AttendantMode]: 'attendant_mode_plan_menu_image_url',
} as const;
