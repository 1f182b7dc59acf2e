import type { EUserCommentSource } from '@/common';
import { useAccountsApi } from '@/core';

interface PromoCodeComment {
  comment: string;
  source: EUserCommentSource;
}

export function useApplyPromoCodeToSubscription() {
  const { post } = useAccountsApi();

  const applyPromoCodeToSubscription = (
    accountId: string,
    subscriptionId: string,
    codeName: string,
    comment?: PromoCodeComment,
    subtotal?: number,
    phoneNumber?: string,
  ) =>
    post('apply-promo-code-to-subscription', {
      accountId,
      modification: { subscriptionId, codeName, comment, subtotal, phoneNumber },
    });

  return { applyPromoCodeToSubscription };
}
