import { ScrollView, StyleSheet, View } from 'react-native';
import { useZudTheme } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useOpenPaymentSelectorCustomerApp } from '@/customer/garage/actions/useOpenPaymentSelectorCustomerApp';
import { usePayOpenInvoiceCustomerApp } from '@/customer/garage/actions/usePayOpenInvoiceCustomerApp';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import PaymentMethodsListViewGlobal from '@/features/payment-methods/PaymentMethodsListViewGlobal';
import { EkText, EkTouchablePrimary, Icon, ZudLoadingIndicator } from '@/ui';

/** The saved cards. What is overdue can be paid here. */
export function UsPaymentInfo() {
  const { defaultPaymentMethod, isUpdatingPayment } = usePaymentMethodsContext();
  const { billingStatus } = useMemberContext();
  const { openPaymentSelector } = useOpenPaymentSelectorCustomerApp({});
  const navigation = useRootNavigation();
  // The membership keeps its card when another one is added, and that may be the one which the bank has replaced.
  const { isPayingInvoice, handlePayOpenInvoice } = usePayOpenInvoiceCustomerApp(
    () => navigation.isFocused() && openPaymentSelector(),
  );
  const { isPrimaryAccountHolder, canUpdatePaymentInfo, accountApproach } = useAccountData();
  const canRetry = billingStatus === EBillingStatus.Overdue && isPrimaryAccountHolder;

  if (isPayingInvoice || (isUpdatingPayment && !defaultPaymentMethod)) {
    return (
      <View style={styles.waiting}>
        <ZudLoadingIndicator />
      </View>
    );
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      {defaultPaymentMethod && canRetry && <RetryPayment onPress={handlePayOpenInvoice} />}
      <PaymentMethodsListViewGlobal
        accountApproach={accountApproach}
        // Whoever has none can always add one.
        edit={canUpdatePaymentInfo || !defaultPaymentMethod}
      />
    </ScrollView>
  );
}

function RetryPayment({ onPress }: { onPress: () => unknown }) {
  const { colors } = useZudTheme();
  return (
    <EkTouchablePrimary onPress={onPress}>
      <View style={styles.retry}>
        <Icon name="alert" size={24} iconColor={colors.error} />
        <EkText.Bold style={{ flex: 1, color: colors.errorText }}>Payment failed. Tap to retry.</EkText.Bold>
      </View>
    </EkTouchablePrimary>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  page: { backgroundColor: 'white' },
  column: { width: '100%', maxWidth: 600, padding: 20 },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
});
