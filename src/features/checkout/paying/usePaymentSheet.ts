import { use } from 'react';
import { EEndpointType, type Invoice } from '@/common';
import { ErrorUtility, useApi, useImpersonationModeHelpers, useUserImpersonation } from '@/core';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useMerchantDisplayName } from '@/features/payment-methods/useMerchantDisplayName';
import { useMinutesToUseSavedPaymentMethod } from '@/features/payment-methods/useMinutesToUseSavedPaymentMethod';
import { useOfferedWallets } from '@/features/payment-methods/useOfferedWallets';
import { type ApplePaySettings, preparePaymentSheet } from '@/sdk/payments';
import { AnswerLostError } from './AnswerLostError';
import type { PaymentSheetParams } from './PaymentSheetParams';

/** Lets the customer pay a finalized invoice by card or wallet. */
export function usePaymentSheet() {
  const { post } = useApi(EEndpointType.User, 'payment');
  const { isGuestMode } = useImpersonationModeHelpers();
  const { impersonatingUserId } = useUserImpersonation();
  // Where the tenant has no guest, staff sell in their own name. Their cards and wallets aren't the customer's.
  const isInNameOfStaff = use(CounterContext).isStaffed && !impersonatingUserId;
  const { refreshUserPaymentInformation } = usePaymentMethodsContext();
  const minutesToUseSavedCards = useMinutesToUseSavedPaymentMethod();
  const merchantDisplayName = useMerchantDisplayName();
  const { offersApplePay, googlePay } = useOfferedWallets();

  return async (
    invoice: Invoice,
    { disableSavePaymentMethod, allowSavedPaymentMethodsOverride, onReadyToPresent }: PaymentSheetParams = {},
  ): Promise<EPaymentSheetStatus> => {
    const paymentIntentId = getPaymentIntentId(invoice);
    if (!paymentIntentId || invoice.amount_due <= 0) return EPaymentSheetStatus.Error;

    const { customer, ephemeralKey, paymentIntent } = await post<PaymentSheetKeys>('payment-intent-payment-sheet', {
      paymentIntentId,
    });
    if (!paymentIntent) return EPaymentSheetStatus.Error;

    const offersSavedCards =
      !disableSavePaymentMethod &&
      !isGuestMode &&
      !isInNameOfStaff &&
      (!minutesToUseSavedCards || allowSavedPaymentMethodsOverride);
    const sheet = await preparePaymentSheet({
      merchantDisplayName,
      clientSecret: { payment: paymentIntent },
      customer: offersSavedCards && customer ? { id: customer, ephemeralKey } : undefined,
      applePay: offersApplePay && !isInNameOfStaff ? getApplePaySettings(invoice, merchantDisplayName) : undefined,
      googlePay: isInNameOfStaff ? undefined : googlePay,
    });
    if (sheet.error) {
      ErrorUtility.captureError(new Error(`The payment sheet could not be prepared: ${sheet.error.message}`));
      return EPaymentSheetStatus.Error;
    }

    onReadyToPresent?.();
    const error = await sheet.present();
    if (error?.code === 'Canceled') return EPaymentSheetStatus.Canceled;
    if (error?.isRefusal) return EPaymentSheetStatus.Error;
    if (error) throw new AnswerLostError(error.message);

    // The card may have been saved.
    refreshUserPaymentInformation();
    return EPaymentSheetStatus.Paid;
  };
}

/** Made by the server for one payment. */
interface PaymentSheetKeys {
  customer?: string;
  ephemeralKey?: string;
  /** The client secret. */
  paymentIntent?: string;
}

function getPaymentIntentId({ payment_intent }: Invoice) {
  return typeof payment_intent === 'string' ? payment_intent : payment_intent?.id;
}

function getApplePaySettings({ lines, amount_due }: Invoice, merchantDisplayName: string): ApplePaySettings {
  const items = lines.data.map(({ metadata, amount, currency }) => ({
    label: metadata.label ?? '',
    amount: String(amount / 100),
    currency: currency ?? undefined,
    paymentType: 'Immediate' as const,
  }));
  // The customer confirms the last one. What their wallet pays, or is owed, is no part of the total.
  const sum = { label: merchantDisplayName, amount: String(amount_due / 100), paymentType: 'Immediate' as const };
  return { merchantCountryCode: 'US', cartItems: [...items, sum] };
}
