import { use } from 'react';
import { useUserImpersonation } from '@/core';
import { BottomSheetContext, useAction } from '@/ui';
import { CardCaptureContext } from './CardCaptureContext';
import { ESetupIntentStrategy } from './ESetupIntentStrategy';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { SETUP_FAILED, useSetupIntents } from './useSetupIntents';

interface AddPaymentMethodOptions {
  paymentDetails?: RecurringPaymentDetails;
  /** Where staff have captured the customer's card. */
  onSuccessfulCapture?: () => void;
}

/** What "Add new payment method" does: customers type their card into the payment sheet, staff capture it. */
export function useAddPaymentMethod({ paymentDetails, onSuccessfulCapture }: AddPaymentMethodOptions) {
  const { impersonatingUserId } = useUserImpersonation();
  const CardCapture = use(CardCaptureContext);
  const { replaceModalContentIfOpen } = use(BottomSheetContext);
  const { loadingSetupIntentSheet, openSetupIntentPaymentSheet } = useSetupIntents();

  const add = useAction(async () => {
    if (impersonatingUserId && CardCapture) {
      replaceModalContentIfOpen(<CardCapture onSuccessfulCapture={onSuccessfulCapture} />);
    } else {
      await openSetupIntentPaymentSheet({ strategy: ESetupIntentStrategy.Stripe, showSuccess: true, paymentDetails });
    }
  }, SETUP_FAILED);

  return { isPreparing: loadingSetupIntentSheet, add: () => add.run() };
}
