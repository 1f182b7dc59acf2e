import { namesake } from '@/common/lists/namesake';

/** The platform's own cards have numeric ids, those of the World Gift Card service have texts. */
export enum EGiftCardTypeId {
  ZUD = 1,
  WorldGiftCard = 2,
}

export enum EGiftCardTypeLabel {
  ZUD = 'ZUD',
  WorldGiftCard = 'World Gift Card',
}

export const mapGiftCardTypeToLabel = (id: unknown) => namesake(EGiftCardTypeId, EGiftCardTypeLabel, id);
