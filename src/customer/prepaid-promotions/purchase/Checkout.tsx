import { View } from 'react-native';
import { isPaid } from '@/common';
import { ZudActionButtonFooter, ZudKeyboardAwareScrollView } from '@/ui';
import { PrepaidPromotionCheckoutSummary } from './PrepaidPromotionCheckoutSummary';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { usePrepaidPromotionCheckoutCustomerApp } from './usePrepaidPromotionCheckoutCustomerApp';

/** What the purchase costs, and the button that pays it. */
export function Checkout() {
  const { invoice, loadingInvoice, handleCancelCheckout } = usePrepaidPromotionPurchaseContext();
  const { isProcessingPayment, processPayment } = usePrepaidPromotionCheckoutCustomerApp();
  const hasPaid = !!invoice && isPaid(invoice);

  return (
    <View style={{ flex: 1 }}>
      <ZudKeyboardAwareScrollView keyboardDismissMode="on-drag">
        <PrepaidPromotionCheckoutSummary invoice={invoice} />
      </ZudKeyboardAwareScrollView>
      <ZudActionButtonFooter
        flexDirection="row"
        actions={[
          {
            label: 'Back',
            mode: 'secondary-action-outlined',
            hide: hasPaid,
            disabled: isProcessingPayment,
            onPress: handleCancelCheckout,
          },
          {
            // What has failed after the payment is tried again, and nothing is paid.
            label: hasPaid ? 'Finish Purchase' : 'continue',
            mode: 'principal-action',
            disabled: !invoice || loadingInvoice || isProcessingPayment,
            loading: isProcessingPayment,
            onPress: processPayment,
          },
        ]}
      />
    </View>
  );
}
