import { Pressable, StyleSheet, View } from 'react-native';
import { TEST_IDS, useOnChange, useZudTheme } from '@/core';
import { CheckoutScreenCard } from '@/features/checkout/items/CheckoutScreenCard';
import { ESetupIntentStrategy } from '@/features/payment-methods/ESetupIntentStrategy';
import { type PaymentMethod, usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import type { RecurringPaymentDetails } from '@/features/payment-methods/RecurringPaymentDetails';
import { useGetPaymentMethodDetails } from '@/features/payment-methods/useGetPaymentMethodDetails';
import { SETUP_FAILED, useSetupIntents } from '@/features/payment-methods/useSetupIntents';
import { EkText, Icon, useAction } from '@/ui';

interface PaymentMethodCardProps {
  /** The card to charge. Without one the customer is asked for it as soon as that is sure. */
  paymentMethod?: PaymentMethod;
  goToUpdateCard: (paymentDetails?: RecurringPaymentDetails) => void;
  /** In place of the payment sheet. */
  addCardAction?: (paymentDetails?: RecurringPaymentDetails) => void;
  paymentDetails?: RecurringPaymentDetails;
  disabled?: boolean;
}

/** The part of a checkout that says which card pays. */
export function PaymentMethodCard({
  paymentMethod,
  goToUpdateCard,
  addCardAction,
  paymentDetails,
  disabled = false,
}: PaymentMethodCardProps) {
  const { loadingUserPaymentInformation, isError, refreshUserPaymentInformation } = usePaymentMethodsContext();
  const { loadingSetupIntentSheet, openSetupIntentPaymentSheet } = useSetupIntents();
  const isMissing = !paymentMethod && !isError;

  const press = useAction(async () => {
    if (paymentMethod) goToUpdateCard(paymentDetails);
    else if (isError) await refreshUserPaymentInformation();
    else if (addCardAction) addCardAction(paymentDetails);
    else await openSetupIntentPaymentSheet({ strategy: ESetupIntentStrategy.Stripe, paymentDetails });
  }, SETUP_FAILED);

  // Whoever has declined isn't asked at every change.
  useOnChange(() => {
    if (isMissing && !loadingUserPaymentInformation && !disabled) press.run();
  }, [loadingUserPaymentInformation, disabled]);

  return (
    <Pressable
      testID={TEST_IDS.PaymentMethodCard_Pressable}
      role="button"
      disabled={disabled}
      onPress={() => press.run()}
      style={({ pressed }) => (disabled || pressed) && styles.dimmed}
    >
      <CheckoutScreenCard
        testID={TEST_IDS.PaymentMethodCard_CheckoutScreenCard}
        loading={loadingSetupIntentSheet || loadingUserPaymentInformation}
      >
        <EkText.Bold testID={TEST_IDS.PaymentMethodCard_EkText_PaymentMethod} size={16}>
          Payment Method
        </EkText.Bold>
        {paymentMethod ? <SavedCard paymentMethod={paymentMethod} /> : <NoCard hasFailed={isError} />}
      </CheckoutScreenCard>
    </Pressable>
  );
}

function SavedCard({ paymentMethod }: { paymentMethod: PaymentMethod }) {
  const { CardImage, cardName } = useGetPaymentMethodDetails(paymentMethod);
  return (
    <View style={styles.row}>
      {CardImage}
      <EkText testID={TEST_IDS.PaymentMethodCard_EkText_BrandLastFour} size={16} style={styles.text}>
        {cardName}
      </EkText>
      <CardLink>Change</CardLink>
    </View>
  );
}

function NoCard({ hasFailed }: { hasFailed: boolean }) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.PaymentMethodCard_View_NoneSaved} style={styles.row}>
      <Icon name="alert-circle-outline" iconColor={colors.error} />
      <EkText testID={TEST_IDS.PaymentMethodCard_EkText_NoSavedPayMeds} size={16} style={styles.text}>
        {hasFailed ? "We couldn't load your payment methods." : 'No saved payment methods'}
      </EkText>
      <CardLink>{hasFailed ? 'Try again' : 'Add'}</CardLink>
    </View>
  );
}

function CardLink({ children }: { children: string }) {
  const { colors } = useZudTheme();
  return (
    <EkText.Bold testID={TEST_IDS.PaymentMethodCard_EkText_ChangeLink} size={16} style={{ color: colors.accentText }}>
      {children}
    </EkText.Bold>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 33 },
  text: { flex: 1 },
  dimmed: { opacity: 0.6 },
});
