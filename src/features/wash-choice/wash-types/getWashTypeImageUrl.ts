import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

export enum EWashTypeImageType {
  END_USER,
  ATTENDANT_MODE,
  WASH_WALLET,
}

/** An empty address counts: by it a tenant has the wash shown by its name. */
export function getWashTypeImageUrl(washType: WashTypeWithAddOns, imageType: EWashTypeImageType) {
  const { end_user_image_url, attendant_mode_image_url, wash_wallet_image_url } = washType;
  const ofPriceGroup = washType.washTypePrices?.[0];
  switch (imageType) {
    case EWashTypeImageType.ATTENDANT_MODE:
      return ofPriceGroup?.attendant_mode_wash_menu_image ?? attendant_mode_image_url ?? end_user_image_url;
    case EWashTypeImageType.WASH_WALLET:
      return wash_wallet_image_url ?? end_user_image_url;
    default:
      return ofPriceGroup?.end_user_wash_menu_image ?? end_user_image_url;
  }
}
