import { EConfigurableText, EEndpointType, EErrorId } from '@/common';
import { ApiUtility, type RequestFailure, useApi, useConfigurableText } from '@/core';

/** Moves what is on a gift card into the wallet. */
export function useRedeemGiftCard() {
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  const text = useConfigurableText();

  /** Gives the cents that were moved, or why there are none. */
  const redeemGiftCard = async (code: string): Promise<number | RefusedGiftCard> => {
    const answer = await post<RedeemedGiftCard | RequestFailure>(
      'redeem-gift-card',
      { code },
      { handleError: ApiUtility.createHandleError() },
    );
    if (!ApiUtility.isError(answer)) return answer.value_in_cents ?? 0;

    const { id, message } = answer.known ?? {};
    if (id === EErrorId.GiftCardBalanceZeroOrNegative) {
      return {
        message: text(EConfigurableText.EndUserGiftCardRedeemNoBalance, NO_BALANCE),
        needsOtherCode: true,
        isSurprising: true,
      };
    }
    if (id && message && WRONG_CODES.includes(id)) return { message, needsOtherCode: true, isSurprising: false };
    return { message: UNKNOWN, needsOtherCode: false, isSurprising: true };
  };

  return { redeemGiftCard };
}

interface RedeemedGiftCard {
  value_in_cents?: number | null;
}

export interface RefusedGiftCard {
  message: string;
  /** Otherwise the same one may do at the next attempt. */
  needsOtherCode: boolean;
  /** Whether it takes more than another look at the code. */
  isSurprising: boolean;
}

const WRONG_CODES: string[] = [
  EErrorId.GiftCardAlreadyRedeemed,
  EErrorId.GiftCardNotFound,
  EErrorId.GiftCardDoesNotExist,
  EErrorId.GiftCardExpired,
];

const NO_BALANCE = 'Gift card has a $0.00 balance. Please enter a valid gift card number.';
const UNKNOWN = 'An error occurred while redeeming the gift card.';
