import { useState } from 'react';
import { ErrorUtility } from '@/core';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { PlanPurchase } from '@/features/plans/sign-up/ProcessPayment';
import { useOneAtATime } from '@/ui';
import { usePaymentScreenContext } from './PaymentScreenContext';

/** Buys a plan, and shows its own failures. It answers true when that is done. */
export type ProcessPaymentAction = (purchase: PlanPurchase, showSuccessModal: boolean) => Promise<boolean>;

/** Has the chosen plan paid: one attempt at a time, and none after one that succeeded. */
export function useOpenCheckout(processPaymentAction: ProcessPaymentAction | undefined, showSuccessModal: boolean) {
  const { selectedPrice, loading } = usePaymentScreenContext();
  const { promoCode, aaaMembershipNumber, referralCode } = usePlanSignup();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const { isBusy, run } = useOneAtATime();
  const [isPaid, setIsPaid] = useState(false);

  const pay =
    processPaymentAction &&
    (async () => {
      const purchase = {
        priceId: selectedPrice.id,
        promoCode,
        aaaMembershipNumber: aaaMembershipNumber ?? undefined,
        referralCode: referralCode ?? undefined,
        paymentMethodId: defaultPaymentMethod?.id,
      };
      setIsPaid(await processPaymentAction(purchase, showSuccessModal));
    });

  return {
    openCheckout: pay && (() => run(pay).catch(ErrorUtility.captureError)),
    isBusy,
    // Nobody pays a price that they haven't seen, or without the promo code that they came with.
    canPay: !isPaid && !loading,
  };
}
