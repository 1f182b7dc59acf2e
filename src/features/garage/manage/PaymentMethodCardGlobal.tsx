import { StyleSheet } from 'react-native';
import { calculateIsPastDue } from '@/common';
import { type StripeSubscription, TEST_IDS, useZudTheme } from '@/core';
import { GarageEditCard } from '@/features/garage/GarageEditCard';
import { useGetPaymentMethodDetails } from '@/features/payment-methods/useGetPaymentMethodDetails';
import { useSubscriptionPaymentMethod } from '@/features/payment-methods/useSubscriptionPaymentMethod';
import { EkText, Icon } from '@/ui';
import { CardTextButton } from './CardTextButton';

interface PaymentMethodCardGlobalProps {
  selectedSubscription: StripeSubscription;
  openPaymentSelector: () => void;
}

/** The card that pays for a membership. */
export function PaymentMethodCardGlobal({ selectedSubscription, openPaymentSelector }: PaymentMethodCardGlobalProps) {
  const { colors } = useZudTheme();
  const paymentMethod = useSubscriptionPaymentMethod(selectedSubscription);
  const { CardImage, cardBrand, cardLast4 } = useGetPaymentMethodDetails(paymentMethod, CARD_SIZE);
  if (!paymentMethod) return null;

  return (
    <GarageEditCard
      header="Payment Method"
      headerAdditionalContent={
        calculateIsPastDue(selectedSubscription) && (
          <Icon
            testID={TEST_IDS.GarageEditPlanAndPayment_MaterialCommunityIcons_AlertCircleOverdue}
            name="alert-circle"
            size={20}
            iconColor={colors.error}
            accessibilityLabel="Payment failed"
          />
        )
      }
    >
      {CardImage}
      <EkText testID={TEST_IDS.GarageEditPlanAndPayment_EkText_CardBrandLastFour} size={16} style={styles.text}>
        {`${cardBrand} ending in ${cardLast4 ?? ''}`}
      </EkText>
      <CardTextButton
        testID={TEST_IDS.GarageEditPlanAndPayment_Pressable_OpenPaymentSelector}
        label="Change"
        onPress={openPaymentSelector}
      />
    </GarageEditCard>
  );
}

const CARD_SIZE = { width: 40, height: 26 };

const styles = StyleSheet.create({ text: { flex: 1 } });
