import { useState } from 'react';
import type { GiftCardData } from '@/common';
import { GIFT_CARD_ERROR, type GiftCard, useGiftCardApi } from '@/features/checkout/adjustments/useGiftCardApi';
import { EApplyGiftCardModalView } from './EApplyGiftCardModalView';

type GiftCardSubmission = {
  onClose: () => void;
  /** Ends when the card is on the invoice, and fails with a message for the customer when it isn't. */
  applyGiftCardToInvoice: (card: GiftCardData) => unknown;
  setView: (view: EApplyGiftCardModalView) => void;
  setValidationMessage: (message: string) => void;
};

/** Puts the gift card of a code on the invoice, after which the modal closes. */
export function useHandleApplyGiftCardToInvoice({
  onClose,
  applyGiftCardToInvoice,
  setView,
  setValidationMessage,
}: GiftCardSubmission) {
  const { getGiftCardByCode } = useGiftCardApi();
  const [submitting, setSubmitting] = useState(false);
  const [cachedGiftCardCode, setCachedGiftCardCode] = useState<string>();

  return {
    submitting,
    /** The code that was tried last. */
    cachedGiftCardCode,
    async handleApplyGiftCardToInvoice(code: string) {
      setSubmitting(true);
      setCachedGiftCardCode(code);
      const obstacle = await applyByCode(code, getGiftCardByCode, applyGiftCardToInvoice);
      if (obstacle) {
        setValidationMessage(obstacle);
        setView(EApplyGiftCardModalView.ValidationError);
      } else {
        onClose();
      }
      setSubmitting(false);
    },
  };
}

/** Gives the reason when the card can't be applied. */
async function applyByCode(
  code: string,
  getGiftCardByCode: (code: string) => Promise<GiftCard | null | undefined>,
  applyGiftCardToInvoice: GiftCardSubmission['applyGiftCardToInvoice'],
) {
  try {
    const card = await getGiftCardByCode(code).catch(cause => {
      // What a failed request says is for programmers.
      throw new Error(GIFT_CARD_ERROR, { cause });
    });
    if (!card) {
      return `We couldn't find a gift card matching that code (${code}). Please double-check the numbers and try again, or contact support if you need help.`;
    }
    if (card.balanceInCents === 0) {
      return `The gift card with code ${code} has a balance of $0.00. Please try another gift card, or contact support if you need help.`;
    }
    await applyGiftCardToInvoice(card);
  } catch (error) {
    return (error instanceof Error && error.message) || GIFT_CARD_ERROR;
  }
}
