import { StyleSheet } from 'react-native';
import { calculateIsPastDue } from '@/common';
import type { StripeSubscription } from '@/core';
import PaymentMethodSelection from '@/features/payment-methods/PaymentMethodSelection';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import { EkText, SheetScrollView } from '@/ui';
import { useIsPayingInvoice } from './overduePayments';

interface PaymentSelectorContentProps {
  selectedSubscription: StripeSubscription | null | undefined;
  handlePayOpenInvoice: () => Promise<string | undefined>;
  paymentDetails?: RecurringPaymentDetails;
  openPaymentSelector: () => void;
}

export function PaymentSelectorContent({ selectedSubscription, ...selection }: PaymentSelectorContentProps) {
  // The sheet doesn't follow the screen that has opened it.
  const isPayingInvoice = useIsPayingInvoice(selectedSubscription?.id);
  const isPastDue = calculateIsPastDue(selectedSubscription);

  return (
    <SheetScrollView contentContainerStyle={styles.sheet}>
      <EkText.Bold role="heading" size={18} style={styles.heading}>
        {isPastDue
          ? 'Your recent payment failed. \n Retry or select a new payment method.'
          : 'Select a payment method for this plan.'}
      </EkText.Bold>
      <PaymentMethodSelection
        {...selection}
        selectedSubscription={selectedSubscription}
        isPayingInvoice={isPayingInvoice}
      />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, paddingBottom: 32, gap: 12 },
  heading: { textAlign: 'center' },
});
