import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isPaid } from '@/common';
import { useCaptureCard } from '@/features/card-reader/useCaptureCard';
import { PaymentMethodCard } from '@/features/checkout/paying/PaymentMethodCard';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { CheckoutButtons } from '@/features/plans/checkout/CheckoutButtons';
import type { PlanCompletion } from '@/features/plans/completion/PlanCompletion';
import { ZudPage } from '@/ui';
import { PrepaidSubscriptionPaymentDisplay } from './PrepaidSubscriptionPaymentDisplay';
import {
  type PrepaidSubscriptionBuyer,
  usePrepaidSubscriptionInvoiceGlobal,
} from './usePrepaidSubscriptionInvoiceGlobal';

interface PrepaidSubscriptionCheckoutProps {
  buyer: Omit<PrepaidSubscriptionBuyer, 'paymentMethodId'>;
  completion: Pick<PlanCompletion, 'loading' | 'completePaymentScreenStep'>;
  goToUpdateCard: () => void;
  onCancel?: () => void;
}

/** The last look at a plan whose whole term is paid at once. */
export function PrepaidSubscriptionCheckout({
  buyer,
  completion,
  goToUpdateCard,
  onCancel,
}: PrepaidSubscriptionCheckoutProps) {
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const captureCard = useCaptureCard();
  const [isComplete, setIsComplete] = useState(false);

  const purchase = usePrepaidSubscriptionInvoiceGlobal({ ...buyer, paymentMethodId: defaultPaymentMethod?.id });
  const { invoice, loadingInvoice, invoiceError } = purchase;
  const hasPaid = !!invoice && isPaid(invoice);
  const isPayable = !!invoice && !loadingInvoice && !invoiceError && !!defaultPaymentMethod;

  return (
    <ZudPage
      footer={{
        children: (
          <CheckoutButtons
            onCancel={hasPaid ? undefined : onCancel}
            confirmText={hasPaid ? 'Finish Purchase' : undefined}
            onConfirm={async () => setIsComplete(await completion.completePaymentScreenStep())}
            isBusy={completion.loading}
            disabled={isComplete || !isPayable}
          />
        ),
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          <PrepaidSubscriptionPaymentDisplay
            {...purchase}
            paymentMethodContent={
              <PaymentMethodCard
                paymentMethod={defaultPaymentMethod}
                goToUpdateCard={goToUpdateCard}
                addCardAction={captureCard}
              />
            }
          />
        </View>
      </ScrollView>
    </ZudPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  cards: { width: '100%', maxWidth: 600, alignSelf: 'center' },
});
