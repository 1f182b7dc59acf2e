import { EEndpointType, EGiftCardTransactionTypeId } from '@/common';
import { useApi } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import type { GiftCardTransaction } from './GiftCardTransaction';

/** Asks the server what has become of a gift card that the customer has tried to redeem. */
export function useFindRedeemedCard() {
  const { get, post } = useApi(EEndpointType.User, 'gift-cards');
  const { external_id__c: userId } = useUserContext().currentMobileUser;

  const find = async (code: string) =>
    (await get<GiftCardRecord[]>('get-gift-card-history')).find(
      card => card.code === code && card.redeemed_by_user_external_id === userId,
    );

  const findJustRedeemed = async (code: string) => {
    const card = await find(code);
    if (!card?.redeemed_on || Math.abs(Date.now() - Date.parse(card.redeemed_on)) > RECENT_MS) return undefined;
    const transactions = await post<GiftCardTransaction[]>('get-gift-card-transactions', { giftCardId: card.id });
    const transfer = transactions.find(
      ({ transaction_type_id }) => transaction_type_id === EGiftCardTransactionTypeId.RedeemedToApp,
    );
    return transfer && Math.abs(transfer.amount_in_cents);
  };

  return {
    /** Whether the card is in the customer's own wallet, as far as the server can be asked. */
    isRedeemed: (code: string) => find(code).then(card => !!card, unknown),
    /** What has come from the card into the customer's wallet just now. */
    findJustRedeemedCents: (code: string) => findJustRedeemed(code).catch(unknown),
  };
}

/** Reported by the request. */
const unknown = () => undefined;

/** Far longer than a request takes: not every phone's clock is right. */
const RECENT_MS = 60 * 60 * 1000;
