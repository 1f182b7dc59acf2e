import { useState } from 'react';
import { EGiftCardPurchaseType, type Invoice, isPaid } from '@/common';
import { EPurchaseType, useErrorHandler } from '@/core';
import type { OnCashPayment, ReaderPaymentOutcome } from '@/features/checkout/counter/CounterContext';
import { useCashPayment } from '@/features/checkout/counter/useCashPayment';
import { useReaderOrSheet } from '@/features/checkout/counter/useReaderOrSheet';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { useLogPurchaseOnce } from '@/features/checkout/paying/useLogPurchaseOnce';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import type { Goods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { useOneAtATime } from '@/ui';
import { useGiftCardPurchaseContext } from './GiftCardPurchaseContext';
import { getGiftCardValue } from './giftCardAmounts';
import { type SoldGiftCard, useGiftCardPurchaseApi } from './useGiftCardPurchaseApi';
import type { GiftCardPurchaseSelections } from './useGiftCardPurchaseSelections';

/**
 * The invoice of a gift card, made when its screen opens, and the ways to pay it. When the card can't be had after the
 * payment, the next attempt takes no money: it only gets the card.
 */
export function useGiftCardInvoice() {
  const { purchaseSelections: present } = useGiftCardPurchaseContext();
  // What the invoice is for. Leaving clears the selections while the screen can still be seen.
  const [purchaseSelections] = useState(present);
  const { closest_location_external_id } = useClosestLocation();
  const { createInvoice, getSoldCard } = useGiftCardPurchaseApi();
  const { claimEarlier } = useUnclaimedPurchases();
  const { invoice, loading, error, refreshInvoice, payInvoice, ...holder } = useInvoice(async () => {
    await claimEarlier();
    return createInvoice(purchaseSelections, closest_location_external_id);
  }, false);
  const { claimPayment, isPaying, getGoods } = useClaimedPayment(invoice, describeGoods(purchaseSelections));
  const payBy: typeof holder.payBy = way => claimPayment(() => holder.payBy(way));

  const payWithReaderOrSheet = useReaderOrSheet();
  const takeCash = useCashPayment(payBy);
  const logPurchaseOnce = useLogPurchaseOnce(EPurchaseType.GiftCard);
  const showPaymentFailed = usePaymentFailedModal();
  const handleError = useErrorHandler();
  const { isBusy, run } = useOneAtATime();

  // Then the next attempt has to find out, whatever has become of the promotion.
  const [isUncertain, setIsUncertain] = useState(false);
  const isTooLate = () => !isPaid(invoice) && !isUncertain && hasExpired(purchaseSelections.promotion);
  const [isGiftCardCreationComplete, setIsGiftCardCreationComplete] = useState(false);
  const [giftCardNoEmail, setGiftCardNoEmail] = useState<GiftCardRecord>();
  const [terminalPaymentCard, setTerminalPaymentCard] = useState<PaymentCard | null>();

  const getCard = async (paid: Invoice) => {
    logPurchaseOnce(paid);
    const card = await getGoods(options => getSoldCard(purchaseSelections, paid.id, options), 'gift card');
    if (purchaseSelections.purchaseType !== EGiftCardPurchaseType.Digital || card.recipientEmail) {
      setIsGiftCardCreationComplete(true);
    } else {
      setGiftCardNoEmail(describeCardNoEmail(card, purchaseSelections));
    }
  };
  const getPaidCard = (paid: Invoice) => getCard(paid).catch(failure => handleError(failure));

  const handlePaymentError = (failure: unknown) => {
    setIsUncertain(failure instanceof PaymentUncertainError);
    handleError(failure, getPaymentMessage(failure, PAYMENT_ERROR));
  };

  const payWithSheet = () =>
    run(() =>
      claimPayment(() => payInvoice()).then(payment => {
        setIsUncertain(false);
        if (payment.status === EPaymentSheetStatus.Paid) return getPaidCard(payment.invoice);
        if (payment.status === EPaymentSheetStatus.Error) showPaymentFailed();
        return undefined;
      }, handlePaymentError),
    );

  const finishWithReader = ({ status, invoice: answered, paymentCard, ...refusal }: ReaderPaymentOutcome) =>
    run(() => {
      const paid = answered ?? invoice;
      if (status === EPaymentSheetStatus.Error) return showPaymentFailed(refusal);
      if (status !== EPaymentSheetStatus.Paid || !paid) return undefined;
      setTerminalPaymentCard(paymentCard);
      return getPaidCard(paid);
    });

  return {
    purchaseSelections,
    invoice,
    loadingInvoice: loading,
    invoiceError: error,
    refreshInvoice,
    paying: isPaying || isBusy,
    isGiftCardCreationComplete,
    /** A digital card that was made, but not e-mailed. */
    giftCardNoEmail,
    terminalPaymentCard,

    /** By card. */
    async processPayment() {
      if (!invoice) return;
      if (isTooLate()) return handleError(new Error(PROMOTION_EXPIRED));
      return payWithReaderOrSheet({
        invoice,
        handleManualPayment: payWithSheet,
        handlePaymentWithReader: finishWithReader,
        payBy,
      });
    },

    handleCashPayment: (...cash: Parameters<OnCashPayment>) =>
      run(async () => {
        if (!invoice) return undefined;
        if (isTooLate()) throw new Error(PROMOTION_EXPIRED);
        return getPaidCard(await takeCash(...cash));
      }).catch(handlePaymentError),
  };
}

const PROMOTION_EXPIRED = 'The selected promotion has expired, please select a different promotion';

/** The promotion was valid when it was offered. */
function hasExpired({ effective_from, effective_to }: Partial<GiftCardPromotion> = {}) {
  const now = Date.now();
  return (!!effective_from && Date.parse(effective_from) > now) || (!!effective_to && Date.parse(effective_to) < now);
}

function describeGoods(selections: GiftCardPurchaseSelections): Goods {
  const { purchaseType, giftCardType, recipientName, recipientEmail } = selections;
  const valueInCents = getGiftCardValue(selections);
  return { kind: 'giftCard', purchaseType, giftCardType, valueInCents, recipientName, recipientEmail };
}

function describeCardNoEmail(card: SoldGiftCard, selections: GiftCardPurchaseSelections): GiftCardRecord {
  if (!card.giftCardCode) throw new Error('Error during gift card creation');
  const value = getGiftCardValue(selections);
  return {
    id: '',
    value_in_cents: value,
    balance_in_cents: value,
    created: new Date().toISOString(),
    ...card,
    code: card.giftCardCode,
    recipient_email: selections.recipientEmail,
  };
}
