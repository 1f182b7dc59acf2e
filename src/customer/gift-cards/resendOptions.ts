import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';

/** Only its buyer sees whom a card was sent to. */
export const canSeeRecipient = (card: GiftCardRecord | undefined, userId: string | undefined) =>
  !!userId && card?.purchased_by_user_external_id === userId;

/** Once somebody has redeemed a card, it is of no use to anybody else. */
export const canResend = (card: GiftCardRecord | undefined, userId: string | undefined) =>
  canSeeRecipient(card, userId) && !card?.redeemed_on;
