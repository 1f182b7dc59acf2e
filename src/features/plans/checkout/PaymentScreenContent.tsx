import { ScrollView, StyleSheet, View } from 'react-native';
import { getStripePaymentLabel } from '@/common';
import { TEST_IDS } from '@/core';
import { PaymentMethodCard } from '@/features/checkout/paying/PaymentMethodCard';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { PriceInfo } from '@/features/products/prices/getPriceInfo';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudPage } from '@/ui';
import { CheckoutButtons } from './CheckoutButtons';
import { usePaymentScreenContext } from './PaymentScreenContext';
import { PromoCodeNotice } from './PromoCodeNotice';
import { SelectedProductCard } from './SelectedProductCard';
import { SubscriptionCheckoutTotalCard } from './SubscriptionCheckoutTotalCard';
import { SubscriptionDiscountsCard } from './SubscriptionDiscountsCard';
import { useInitialPromoCode } from './useInitialPromoCode';
import { type ProcessPaymentAction, useOpenCheckout } from './useOpenCheckout';
import { usePlanPaymentDetails } from './usePlanPaymentDetails';

export interface PaymentScreenContentProps {
  /** Without it whoever shows the screen has the button to pay. */
  processPaymentAction?: ProcessPaymentAction;
  onCancel?: () => unknown;
  /** "Checkout" unless given. */
  confirmText?: string;
  /** On by default. */
  showSuccessModal?: boolean;
  /** What the chosen price is for this customer. */
  priceInfo: PriceInfo;
  /** A promo code to try before others. */
  initialPromoCodeOverride?: string | null;
  goToUpdateCard: (paymentDetails?: RecurringPaymentDetails) => void;
  /** In place of the payment sheet. */
  addCardAction?: (paymentDetails?: RecurringPaymentDetails) => void;
  isMigrationPayment?: boolean;
}

export function PaymentScreenContent({
  processPaymentAction,
  onCancel,
  confirmText,
  showSuccessModal = true,
  priceInfo,
  initialPromoCodeOverride,
  goToUpdateCard,
  addCardAction,
  isMigrationPayment = false,
}: PaymentScreenContentProps) {
  const { selectedProduct, selectedPrice, invoiceError, retryInvoice, loading } = usePaymentScreenContext();
  const { referralCode } = usePlanSignup();
  const { defaultPaymentMethod, defaultPaymentMethodReadOnly } = usePaymentMethodsContext();
  const initialPromoCode = useInitialPromoCode(initialPromoCodeOverride, selectedPrice, isMigrationPayment);
  const paymentDetails = usePlanPaymentDetails(priceInfo);
  const { openCheckout, isBusy, canPay } = useOpenCheckout(processPaymentAction, showSuccessModal);
  const shownCard = defaultPaymentMethod ?? (isMigrationPayment ? defaultPaymentMethodReadOnly : undefined);
  // Staff may charge only a card that was saved a short while ago. For an older one the customer shows it again.
  const askForCard = () => (addCardAction ?? goToUpdateCard)(paymentDetails);

  if (invoiceError) return <SomethingWentWrongScreen customText={NO_INVOICE} retry={retryInvoice} />;
  return (
    <ZudPage
      footer={{
        children: (
          <CheckoutButtons
            onCancel={onCancel}
            onConfirm={openCheckout && (defaultPaymentMethod ? openCheckout : askForCard)}
            confirmText={confirmText}
            isBusy={isBusy}
            disabled={!canPay || !shownCard}
          />
        ),
      }}
    >
      <ScrollView
        testID={TEST_IDS.PaymentScreen_ScrollView_Ancestor}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: 16 }}
      >
        <View testID={TEST_IDS.PaymentScreen_View_Ancestor} style={styles.cards}>
          <SelectedProductCard
            productName={selectedProduct.name || 'Unlimited Plan'}
            productPriceLabel={getStripePaymentLabel(selectedPrice.metadata, `${priceInfo.text} ${priceInfo.label}`)}
          />
          <SubscriptionDiscountsCard />
          <PromoCodeNotice />
          <SubscriptionCheckoutTotalCard initialPromoCode={initialPromoCode} initialReferralCode={referralCode} />
          <PaymentMethodCard
            paymentMethod={shownCard}
            paymentDetails={paymentDetails}
            goToUpdateCard={goToUpdateCard}
            addCardAction={addCardAction}
            disabled={loading}
          />
        </View>
      </ScrollView>
    </ZudPage>
  );
}

const NO_INVOICE =
  'We encountered an error while generating your invoice. If this issue persists, please contact support.';

const styles = StyleSheet.create({
  cards: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 16 },
});
