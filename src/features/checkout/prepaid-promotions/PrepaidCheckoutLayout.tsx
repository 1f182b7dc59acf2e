import { type PropsWithChildren, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { type Invoice, isPaid } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import {
  CounterContext,
  type CounterReceiptProps,
  type OnCashPayment,
} from '@/features/checkout/counter/CounterContext';
import { PaidNote } from '@/features/checkout/paying/PaidNote';
import { ZudActionButtonFooter, ZudScrollContainer } from '@/ui';

/** What a sale of prepaid washes or plans at the counter needs to be paid. */
export type PrepaidPaymentProps = {
  invoice: Invoice | null | undefined;
  /** While the invoice loads or changes. */
  loadingInvoice: boolean;
  isProcessingPayment: boolean;
  /** By card. */
  onProcessPayment: () => unknown;
  onCashPayment: OnCashPayment;
  onBack: () => unknown;
  storedCashDrawerId?: number | null;

  /** Opened once the invoice is paid. */
  sendReceiptModalVisible: boolean;
  setSendReceiptModalVisible: (visible: boolean) => void;
  /** After the receipt is sent. */
  onNavigateToHome: () => unknown;
  onCancelSendReceipt: () => unknown;
  receiptType: CounterReceiptProps['receiptType'];
  terminalPaymentCard?: CounterReceiptProps['paymentCard'];
};

/** A scrolling body with the buttons to pay below it. */
export function PrepaidCheckoutLayout({
  children,
  invoice,
  loadingInvoice,
  isProcessingPayment,
  onProcessPayment,
  onCashPayment,
  onBack,
  storedCashDrawerId,
  ...receipt
}: PropsWithChildren<PrepaidPaymentProps>) {
  const { CashEligibleCheckoutWrapper, AttendantModeTextReceiptModal } = use(CounterContext);
  if (!invoice) return <Busy style={styles.screen} />;
  const hasPaid = isPaid(invoice);

  return (
    <View style={styles.screen}>
      {/* The page stays while the invoice changes: what is being entered in it, and why a gift card was refused. */}
      <View style={styles.screen}>
        <ZudScrollContainer tabIndex={0} padding={4} gap={4}>
          {hasPaid && <PaidNote />}
          {children}
        </ZudScrollContainer>
        {loadingInvoice && <Busy style={styles.veil} />}
      </View>
      <CashEligibleCheckoutWrapper
        total={invoice.amount_due / 100}
        loading={isProcessingPayment || loadingInvoice}
        invoice={invoice}
        onCashPayment={onCashPayment}
        onCardPayment={onProcessPayment}
        preferredCashDrawerId={storedCashDrawerId}
        renderChildContent={({ handleCheckout }) => (
          <ZudActionButtonFooter
            flexDirection="row"
            actions={[
              {
                label: 'Back',
                mode: 'secondary-action-outlined',
                onPress: onBack,
                hide: hasPaid,
                disabled: isProcessingPayment,
              },
              {
                // What has failed after the payment is tried again, and nothing is paid.
                label: hasPaid ? 'Finish Purchase' : 'Purchase',
                mode: 'principal-action',
                onPress: hasPaid ? onProcessPayment : handleCheckout,
                disabled: loadingInvoice || isProcessingPayment,
                loading: isProcessingPayment,
              },
            ]}
          />
        )}
      />
      <AttendantModeTextReceiptModal
        visible={receipt.sendReceiptModalVisible}
        setVisible={receipt.setSendReceiptModalVisible}
        invoice={invoice}
        receiptType={receipt.receiptType}
        paymentCard={receipt.terminalPaymentCard}
        onReceiptSent={receipt.onNavigateToHome}
        onCancel={receipt.onCancelSendReceipt}
      />
    </View>
  );
}

function Busy({ style }: { style: ViewStyle }) {
  const { colors } = useZudTheme();
  return (
    <View style={[styles.busy, style]}>
      <ActivityIndicator
        testID={TEST_IDS.CheckoutSummary_ActivityIndicator}
        accessibilityLabel="Loading"
        size="large"
        color={colors.primary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  busy: { alignItems: 'center', justifyContent: 'center' },
  // Strong enough to hide that each card below says the same.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.8)', pointerEvents: 'none' },
});
