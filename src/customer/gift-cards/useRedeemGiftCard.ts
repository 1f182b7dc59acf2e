import { EConfigurableText, EEndpointType, EErrorId } from '@/common';
import { ApiUtility, askAfterFailure, type RequestFailure, useApi, useConfigurableText } from '@/core';
import { useFindRedeemedCard } from './useFindRedeemedCard';

/** Moves what is on a gift card into the wallet. */
export function useRedeemGiftCard() {
  const { post } = useApi(EEndpointType.User, 'gift-cards');
  const { isRedeemed, findJustRedeemedCents } = useFindRedeemedCard();
  const text = useConfigurableText();

  const describeRefusal = async (code: string, { known }: RequestFailure): Promise<RefusedGiftCard> => {
    const { id, message } = known ?? {};
    if (id === EErrorId.GiftCardBalanceZeroOrNegative) {
      return {
        message: text(EConfigurableText.EndUserGiftCardRedeemNoBalance, NO_BALANCE),
        needsOtherCode: true,
        isSurprising: true,
      };
    }
    if (id === EErrorId.GiftCardAlreadyRedeemed && (await isRedeemed(code))) {
      return { message: 'This gift card is in your wallet already.', needsOtherCode: true, isSurprising: false };
    }
    if (id && message && WRONG_CODES.includes(id)) return { message, needsOtherCode: true, isSurprising: false };
    return { message: UNKNOWN, needsOtherCode: false, isSurprising: true };
  };

  const redeem = async (code: string) => {
    const answer = await post<RedeemedGiftCard | RequestFailure>(
      'redeem-gift-card',
      { code },
      { handleError: ApiUtility.createHandleError() },
    );
    return ApiUtility.isError(answer) ? describeRefusal(code, answer) : (answer.value_in_cents ?? 0);
  };

  /** Gives the cents that were moved, or why there are none. */
  const redeemGiftCard = async (code: string): Promise<number | RefusedGiftCard> => {
    const outcome = await redeem(code).catch((error: Error) => error);
    if (typeof outcome === 'number' || (!(outcome instanceof Error) && outcome.needsOtherCode)) return outcome;

    // The card may have been redeemed all the same, and only the answer lost.
    const cents = await askAfterFailure(outcome, () => findJustRedeemedCents(code));
    if (cents !== undefined) return cents;
    if (outcome instanceof Error) throw outcome;
    return outcome;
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
  /** Whether another look at the code wouldn't explain the refusal. */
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
