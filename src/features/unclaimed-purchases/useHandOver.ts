import { EConfigurableText, EEndpointType, EGiftCardPurchaseType, EResponseType, toDollars } from '@/common';
import { ApiUtility, useApi, useConfigurableText } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { raisePurchaseRefusal } from '@/features/checkout/unclaimed/raisePurchaseRefusal';
import type { SoldGiftCardGoods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { HandOver } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useGiftCardPurchaseApi } from '@/features/gift-cards/purchase/useGiftCardPurchaseApi';
import { fillInSuccessText } from '@/features/gift-cards/review/GiftCardSendSuccessModal';
import { usePrepaidSubscriptionPurchaseApi } from '@/features/plans/completion/usePrepaidSubscriptionPurchaseApi';
import { usePrepaidPlanPurchaseApi } from '@/features/prepaid-promotions/purchase/usePrepaidPlanPurchaseApi';
import { useCheckoutApi } from '@/features/wash-checkout/useCheckoutApi';
import { raiseUnlessFinal } from './raiseUnlessFinal';
import { WashGoneError } from './WashGoneError';

/** Gets washes, gift cards, wash books, and plans and terms that are paid at once. */
export function useHandOver(): HandOver {
  const { getSoldCard } = useGiftCardPurchaseApi();
  const washBooks = {
    [EEndpointType.User]: useApi(EEndpointType.User, 'prepaid-wash-promotions'),
    [EEndpointType.Attendant]: useApi(EEndpointType.Attendant, 'prepaid-wash-promotions'),
  };
  const merchandise = useApi(EEndpointType.User, 'merchandise');
  const plans = usePrepaidPlanPurchaseApi();
  const terms = usePrepaidSubscriptionPurchaseApi();
  const washes = useCheckoutApi();
  const text = useConfigurableText();

  const describeCard = ({ valueInCents, recipientName, recipientEmail }: SoldGiftCardGoods, isMailed: boolean) =>
    isMailed
      ? {
          headline: text(EConfigurableText.EndUserGiftCardSendSuccessModalHeader, 'Your gift is on its way'),
          message: fillInSuccessText(
            text(EConfigurableText.EndUserGiftCardSendSuccessModalBody),
            valueInCents / 100,
            recipientName,
          ),
        }
      : {
          headline: 'Your gift card is ready',
          message: `The email to ${recipientEmail} with ${toDollars(valueInCents)} failed. You can send it again from your gift card history.`,
        };

  return async ({ invoiceId, goods, paidBy }, asBuyer) => {
    const options = { ...asBuyer, handleError: raisePurchaseRefusal };
    switch (goods.kind) {
      case 'wash': {
        const request = { ...goods.request, isCashPayment: paidBy === 'cash' };
        const answer = await washes.validateAndRedeem(request, { ...asBuyer, handleError: raiseUnlessFinal });
        if (ApiUtility.isError(answer)) return WASH_GONE;
        if (answer.type !== EResponseType.Code) throw new Error(`There is no code for a paid wash: ${answer.type}`);
        return describeReadyWash(answer.code);
      }
      case 'ownWash': {
        if (!goods.request.isRemoteWash) return undefined;
        const answer = await washes.validateRemoteWashPayment(goods.request, {
          ...asBuyer,
          handleError: raiseUnlessFinal,
        });
        if (ApiUtility.isError(answer)) {
          const { headline, message } = new WashGoneError(goods.name);
          return { isTrouble: true, headline, message };
        }
        return { headline: 'Your wash is ready', message: `${goods.name} is in your wash wallet now.` };
      }
      case 'giftCard': {
        const { recipientEmail } = await getSoldCard(goods, invoiceId, options);
        return goods.purchaseType === EGiftCardPurchaseType.Digital
          ? describeCard(goods, !!recipientEmail)
          : PURCHASE_COMPLETE;
      }
      case 'washBook':
        await washBooks[goods.seller].post('purchase', { invoiceId }, options);
        return PURCHASE_COMPLETE;
      case 'prepaidPlan':
        await plans.getPurchase(invoiceId, options);
        return PURCHASE_COMPLETE;
      case 'merchandise':
        // The buyer has the goods, but the server's books lack the sale.
        await merchandise.post(
          'create-merchandise-transaction-data',
          { invoiceId, locationId: goods.locationId },
          options,
        );
        return PURCHASE_COMPLETE;
      case 'prepaidTerm':
        await terms.getPurchase(invoiceId, options);
        return PURCHASE_COMPLETE;
    }
  };
}

const describeReadyWash = ({ wash_type }: WashCode) => ({
  headline: 'A paid wash is ready',
  message: `A customer paid for ${wash_type?.display_name || wash_type?.name || 'a wash'} before, and did not get it then. You find its code in the daily scorecard.`,
  isForStaff: true,
});

const WASH_GONE = {
  isTrouble: true,
  headline: 'A paid wash is no longer available',
  message: 'A customer paid for it before. If they have neither had it nor got their money back, please refund them.',
  isForStaff: true,
};

const PURCHASE_COMPLETE = {
  headline: 'Purchase complete',
  message: 'We have finished the purchase that you paid for.',
};
