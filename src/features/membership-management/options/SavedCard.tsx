import { StyleSheet, View } from 'react-native';
import { type StripeSubscription, TEST_IDS, useZudTheme } from '@/core';
import { useGetPaymentMethodDetails } from '@/features/payment-methods/useGetPaymentMethodDetails';
import { useSubscriptionPaymentMethod } from '@/features/payment-methods/useSubscriptionPaymentMethod';
import { EkText, Icon } from '@/ui';

interface SavedCardProps {
  subscription: StripeSubscription | null | undefined;
  isOverdue: boolean;
}

/** The card that pays for the membership, and whether it has failed to. */
export function SavedCard({ subscription, isOverdue }: SavedCardProps) {
  const { colors } = useZudTheme();
  const { CardImage, cardLast4 } = useGetPaymentMethodDetails(useSubscriptionPaymentMethod(subscription), CARD_SIZE);

  return (
    <View testID={TEST_IDS.ManageMembershipOptions_View_SavedCard} style={styles.row}>
      {CardImage}
      {cardLast4 && <EkText testID={TEST_IDS.ManageMembershipOptions_EkText_Last4}>{`•••• ${cardLast4}`}</EkText>}
      {isOverdue && (
        <Icon
          testID={TEST_IDS.ManageMembershipOptions_MaterialCommunityIcons_AlertCircle}
          name="alert-circle"
          size={22}
          iconColor={colors.error}
          accessibilityLabel="Payment failed"
        />
      )}
    </View>
  );
}

const CARD_SIZE = { width: 40, height: 26 };

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
