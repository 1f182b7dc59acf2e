import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateIsPastDue, ELottieAnimations, EStripeSubscriptionStatus } from '@/common';
import { type StripeSubscription, TEST_IDS, useModal, useMountedRef } from '@/core';
import { BottomSheetContext, EkPill, Icon, useOneAtATime, ZudButtonWide, ZudLoadingIndicator } from '@/ui';
import { AddPaymentMethodButton } from './AddPaymentMethodButton';
import { PaymentMethodItem } from './PaymentMethodItem';
import { usePaymentMethodsContext } from './PaymentMethodsContext';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { useSubscriptionPaymentMethod } from './useSubscriptionPaymentMethod';

interface PaymentMethodSelectionProps {
  selectedSubscription?: Pick<StripeSubscription, 'id' | 'status' | 'default_payment_method'> | null;
  isPayingInvoice: boolean;
  paymentDetails?: RecurringPaymentDetails;
  /** Pays what is overdue. Answers the subscription's new status, or nothing after a failure that it has shown. */
  handlePayOpenInvoice: () => Promise<string | undefined>;
  /** Brings the choice back after staff have captured a card in its place. */
  openPaymentSelector: () => void;
}

/** Chooses the card of one membership, and pays with it what is overdue. */
export default function PaymentMethodSelection({
  selectedSubscription,
  isPayingInvoice,
  paymentDetails,
  handlePayOpenInvoice,
  openPaymentSelector,
}: PaymentMethodSelectionProps) {
  const { lottieAnimation } = useModal();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const {
    userPaymentMethodsReadOnly = [],
    isUpdatingPayment,
    loadingUserPaymentInformation,
    updateSubscriptionPaymentMethod,
  } = usePaymentMethodsContext();
  const current = useSubscriptionPaymentMethod(selectedSubscription);
  const [pickedId, setPickedId] = useState<string>();
  const update = useOneAtATime();
  const isMounted = useMountedRef();

  const chosenId = pickedId ?? current?.id;
  const isChanged = chosenId !== current?.id;
  const isPastDue = calculateIsPastDue(selectedSubscription);
  const isBusy = isUpdatingPayment || isPayingInvoice || update.isBusy;

  const updatePaymentMethod = async () => {
    if (selectedSubscription && chosenId && isChanged) {
      const isUpdated = await updateSubscriptionPaymentMethod(selectedSubscription.id, chosenId, !isPastDue);
      // Nothing is paid with a card that the customer has just turned away from.
      if (!isUpdated) return;
    }
    if (isPastDue && (await handlePayOpenInvoice()) === EStripeSubscriptionStatus.Active) {
      lottieAnimation({
        animation: ELottieAnimations.PaymentSuccessful,
        loop: false,
        animationHeight: 250,
        message: 'Your overdue plan has been paid!',
        closeText: 'Got it',
        timeout: 2500,
      });
    }
    // Whoever has left meanwhile may have another sheet open: staff read the next customer's card in it.
    if (isMounted.current) closeBottomSheetModal();
  };

  return (
    <View testID={TEST_IDS.PaymentMethodSelection_View_Ancestor} style={styles.selection}>
      {loadingUserPaymentInformation && !isUpdatingPayment ? (
        <View style={styles.loading}>
          <ZudLoadingIndicator />
        </View>
      ) : (
        <View role="radiogroup" aria-label="Payment method">
          {userPaymentMethodsReadOnly.map((paymentMethod, index) => {
            const { id } = paymentMethod;
            const isChosen = id === chosenId;
            return (
              <PaymentMethodItem
                key={id}
                paymentMethod={paymentMethod}
                isChosen={isChosen}
                isLast={index === userPaymentMethodsReadOnly.length - 1}
                onPress={isBusy ? undefined : () => setPickedId(id)}
                right={
                  isBusy ? (
                    isChosen && <Icon name="" loading size={20} />
                  ) : (
                    <>
                      {id === current?.id && <EkPill textStyle={{ fontSize: 12 }}>Active</EkPill>}
                      <Icon name={isChosen ? 'radiobox-marked' : 'radiobox-blank'} />
                    </>
                  )
                }
              />
            );
          })}
        </View>
      )}
      <AddPaymentMethodButton
        topBorder
        disabled={isBusy}
        paymentDetails={paymentDetails}
        onSuccessfulCapture={openPaymentSelector}
      />
      <ZudButtonWide
        testID={TEST_IDS.PaymentMethodSelection_EkButton_SetRetryOrSet}
        buttonType="filled"
        colorType="accent"
        label={isPastDue ? (isChanged ? ' Set & Retry Payment' : 'Retry Payment') : 'Set Payment Method'}
        disabled={isBusy || (!isChanged && !isPastDue)}
        loading={isBusy}
        onPress={() => update.run(updatePaymentMethod)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  selection: { gap: 16 },
  loading: { minHeight: 64 },
});
