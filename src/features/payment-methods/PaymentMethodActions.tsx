import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { EAccountApproach, ERemovePaymentMethodStatus } from '@/common';
import { TEST_IDS, useModal } from '@/core';
import { BottomSheetContext, EkSeparator, EkText, SheetScrollView, ZudButtonWide } from '@/ui';
import { type PaymentMethod, usePaymentMethodsContext } from './PaymentMethodsContext';
import { useGetPaymentMethodDetails } from './useGetPaymentMethodDetails';

interface PaymentMethodActionsProps {
  paymentMethod: PaymentMethod;
  accountApproach?: EAccountApproach | null;
}

/** What can be done with a saved card that isn't the default one. */
export function PaymentMethodActions({ paymentMethod, accountApproach }: PaymentMethodActionsProps) {
  const { confirm, showError } = useModal();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { changeDefaultPaymentMethod, removePaymentMethod } = usePaymentMethodsContext();
  const { CardImage, cardBrand, cardLast4, cardExpiryDate } = useGetPaymentMethodDetails(paymentMethod, CARD_SIZE);

  const handleUpdateDefaultPaymentMethod = () => {
    closeBottomSheetModal();
    const change = (updateAllSubscriptions: boolean) =>
      changeDefaultPaymentMethod(paymentMethod.id, updateAllSubscriptions);

    if (!accountApproach || !HAS_SEVERAL_SUBSCRIPTIONS.has(accountApproach)) {
      change(true);
      return;
    }
    confirm({
      headerText: 'Update all subscriptions?',
      message:
        'We will make this your default payment method for in app purchases. Would you also like to update the payment method on your susbcriptions?',
      confirmText: 'Yes',
      onConfirm: () => change(true),
      denyText: 'No',
      onDeny: () => change(false),
    });
  };

  const deletePaymentMethod = async () => {
    closeBottomSheetModal();
    const { status, message } = await removePaymentMethod(paymentMethod.id);
    if (status === ERemovePaymentMethodStatus.Failed && message) showError(message, 'Cannot remove payment method');
  };

  return (
    <SheetScrollView testID={TEST_IDS.PaymentMethodActions_View_Ancestor} contentContainerStyle={styles.sheet}>
      <View style={styles.card}>
        {CardImage}
        <View style={styles.text}>
          <EkText.Bold testID={TEST_IDS.PaymentMethodActions_EkText_CCLast4} role="heading" size={18}>
            {`${cardBrand} ending in ${cardLast4 ?? ''}`}
          </EkText.Bold>
          {cardExpiryDate && (
            <EkText testID={TEST_IDS.PaymentMethodActions_EkText_Expires}>{`Expires ${cardExpiryDate}`}</EkText>
          )}
        </View>
      </View>
      <EkSeparator style={{ width: '100%' }} />
      <ZudButtonWide
        testID={TEST_IDS.PaymentMethodActions_EkButton_UpdateDefault}
        buttonType="filled"
        colorType="accent"
        label="Set as Default"
        onPress={handleUpdateDefaultPaymentMethod}
      />
      <ZudButtonWide
        testID={TEST_IDS.PaymentMethodActions_EkButton_DeleteCard}
        buttonType="outlined"
        colorType="error"
        label="Remove Payment Method"
        onPress={() =>
          confirm({ message: `Delete card ending in ${cardLast4 ?? ''}?`, onConfirm: deletePaymentMethod })
        }
      />
    </SheetScrollView>
  );
}

const CARD_SIZE = { width: 62, height: 40 };

/** With others the one card pays for all that the account has. */
const HAS_SEVERAL_SUBSCRIPTIONS = new Set([EAccountApproach.ChargePerVehicleMulti, EAccountApproach.ChargePerWash]);

const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, paddingBottom: 32, gap: 16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
