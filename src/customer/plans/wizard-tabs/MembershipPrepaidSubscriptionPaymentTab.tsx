import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EAppIdId, isPaid } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useCompletePrepaidSubscriptionWithPlanWizard } from '@/customer/plans/wizard/useCompletePrepaidSubscriptionWithPlanWizard';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { PaymentMethodCard } from '@/features/checkout/paying/PaymentMethodCard';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { CheckoutButtons } from '@/features/plans/checkout/CheckoutButtons';
import { PrepaidSubscriptionPaymentDisplay } from '@/features/plans/wizard-tabs/PrepaidSubscriptionPaymentDisplay';
import { usePrepaidSubscriptionInvoiceGlobal } from '@/features/plans/wizard-tabs/usePrepaidSubscriptionInvoiceGlobal';
import { ZudPage } from '@/ui';
import { useCaptureCard } from './useCaptureCard';

export function MembershipPrepaidSubscriptionPaymentTab({ handleSkip }: { handleSkip?: () => void }) {
  const { currentMobileUser } = useUserContext();
  const { account, isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const navigation = useRootNavigation();
  const captureCard = useCaptureCard();
  const { loading, completePaymentScreenStep } = useCompletePrepaidSubscriptionWithPlanWizard(handleSkip);
  const [isComplete, setIsComplete] = useState(false);

  const purchase = usePrepaidSubscriptionInvoiceGlobal({
    user: currentMobileUser,
    // A vehicle that was just added may still be on its way into the garage.
    accountId: isChargePerVehicleMulti && !selectedVehicle ? undefined : account.external_id__c,
    appId: EAppIdId.APP,
    paymentMethodId: defaultPaymentMethod?.id,
    vehicleId: selectedVehicle?.id,
  });
  const { invoice, loadingInvoice, invoiceError } = purchase;
  const hasPaid = !!invoice && isPaid(invoice);
  const isPayable = !!invoice && !loadingInvoice && !invoiceError && !!defaultPaymentMethod;

  return (
    <ZudPage
      footer={{
        children: (
          <CheckoutButtons
            onCancel={hasPaid ? undefined : handleSkip}
            confirmText={hasPaid ? 'Finish Purchase' : undefined}
            onConfirm={async () => setIsComplete(await completePaymentScreenStep())}
            isBusy={loading}
            disabled={isComplete || !isPayable}
          />
        ),
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.cards}>
          <PrepaidSubscriptionPaymentDisplay
            {...purchase}
            paymentMethodContent={
              <PaymentMethodCard
                paymentMethod={defaultPaymentMethod}
                goToUpdateCard={() => navigation.navigate(ERootScreens.UpdateCreditCard)}
                addCardAction={captureCard}
              />
            }
          />
        </View>
      </ScrollView>
    </ZudPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  cards: { width: '100%', maxWidth: 600, alignSelf: 'center' },
});
