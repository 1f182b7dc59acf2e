import { use, useState } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, delayRestart, ErrorUtility, useApi, useModal } from '@/core';
import { isCardSaved, type PaymentSheetError, preparePaymentSheet } from '@/sdk/payments';
import { EPaymentSheetStatus } from './EPaymentSheetStatus';
import type { ESetupIntentStrategy } from './ESetupIntentStrategy';
import { usePaymentMethodsContext } from './PaymentMethodsContext';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { useApplePayRecurringPayment } from './useApplePayRecurringPayment';
import { useMerchantDisplayName } from './useMerchantDisplayName';
import { useOfferedWallets } from './useOfferedWallets';

interface SetupIntentOptions {
  strategy: ESetupIntentStrategy;
  /** What the card will pay. */
  paymentDetails?: RecurringPaymentDetails;
  /** Off by default. */
  showSuccess?: boolean;
  /** On by default: the answer waits until the customer's cards are loaded again. */
  immediateRefresh?: boolean;
}

/** Lets the customer save a card. Nothing is charged. */
export function useSetupIntents() {
  const { userKey = '' } = use(ApiContext);
  const { post } = useApi(EEndpointType.User, 'payment');
  const { showError, actionComplete, close } = useModal();
  const { refreshUserPaymentInformation } = usePaymentMethodsContext();
  const merchantDisplayName = useMerchantDisplayName();
  const { getApplePayRecurringPaymentParams } = useApplePayRecurringPayment(merchantDisplayName);
  const { offersApplePay, googlePay } = useOfferedWallets();
  const [loadingSetupIntentSheet, setLoadingSetupIntentSheet] = useState(false);

  /** Gives the reason where no card was saved. */
  const saveCard = async (paymentDetails?: RecurringPaymentDetails): Promise<PaymentSheetError | undefined> => {
    const earlier = unanswered.get(userKey);
    if (earlier && (await isCardSaved(earlier))) return undefined;

    const { customer, setupIntent } = await post<SetupIntentKeys>('setup-intent-payment-sheet');
    if (!setupIntent) return { code: 'No set up intent' };
    const sheet = await preparePaymentSheet({
      merchantDisplayName,
      clientSecret: { setup: setupIntent },
      customer: customer ? { id: customer } : undefined,
      applePay: offersApplePay ? getApplePayRecurringPaymentParams(paymentDetails) : undefined,
      googlePay,
    });
    setLoadingSetupIntentSheet(false);
    const error = sheet.error ?? (await sheet.present());
    if (!error || error.code === 'Canceled' || error.isRefusal) return error;

    unanswered.set(userKey, setupIntent);
    return (await isCardSaved(setupIntent).catch(() => false)) ? undefined : error;
  };

  const openSheet = async ({ paymentDetails, showSuccess, immediateRefresh = true }: SetupIntentOptions) => {
    setLoadingSetupIntentSheet(true);
    const error = await saveCard(paymentDetails).finally(() => setLoadingSetupIntentSheet(false));

    if (error?.code === 'Canceled') return { status: EPaymentSheetStatus.Canceled };
    if (error) {
      ErrorUtility.captureError(new Error(`No card was saved: ${error.message ?? error.code}`));
      showError(SETUP_FAILED);
      return { status: EPaymentSheetStatus.Error };
    }

    unanswered.delete(userKey);
    if (showSuccess) {
      actionComplete({
        successTextTitle: 'Your new payment method has been added',
        successTextButton: 'Close',
        successAction: close,
      });
    }
    const refreshed = refreshUserPaymentInformation();
    if (immediateRefresh) await refreshed;
    return { status: EPaymentSheetStatus.Paid };
  };

  return {
    /** While the sheet is being prepared. */
    loadingSetupIntentSheet,
    openSetupIntentPaymentSheet: (options: SetupIntentOptions) => delayRestart(openSheet(options)),
  };
}

export const SETUP_FAILED = 'Oops, something went wrong. Please try again. If this issue persists, contact support.';

/** The client secret of the card that each customer may have saved last, though the answer never came. */
const unanswered = new Map<string, string>();

/** Made by the server for one card. */
interface SetupIntentKeys {
  customer?: string | null;
  /** The client secret. */
  setupIntent?: string | null;
}
