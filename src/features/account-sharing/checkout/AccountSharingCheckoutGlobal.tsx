import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { type AccountUser, assertLog, delayRestart, TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { AcountSharingWizardSteps } from '@/features/account-sharing/adding/AcountSharingWizardSteps';
import type { UserToAdd } from '@/features/account-sharing/adding/UserToAdd';
import { goOn } from '@/features/checkout/paying/goOn';
import { PaymentMethodCard } from '@/features/checkout/paying/PaymentMethodCard';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { PAST_DUE_ERROR } from '@/features/checkout/paying/paymentErrors';
import type { AddUsersModification } from '@/features/memberships/useAccountManagerUserEndpointsGlobal';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import type { ProductPrice } from '@/features/products/Product';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { InformationModal, useAction, ZudButtonWide, ZudFooter, ZudLoadingIndicator } from '@/ui';
import { AccountSharingItemsCard } from './AccountSharingItemsCard';
import { AccountSharingTotalCard } from './AccountSharingTotalCard';
import type { InvoicePreview } from './useAccountSharingInvoiceGlobal';

interface AccountSharingCheckoutGlobalProps {
  linkedAccountsToAdd: UserToAdd[];
  /** All who share the account, its holder among them. */
  accountUsers: AccountUser[];
  memberPrice: ProductPrice | undefined;
  loadingProducts: boolean;
  refreshProductPrices: () => unknown;
  preview: InvoicePreview;
  noInvoice: boolean;
  refreshPreview: () => unknown;
  isChargePerUser: boolean;
  isOverDue: boolean;
  handleAddUsers: (modification: AddUsersModification) => Promise<unknown>;
  /** After the users were added. */
  onComplete?: () => unknown;
  goToUpdateCard: () => void;
  closeWizard: () => void;
  /** Where whoever doesn't pay goes elsewhere. */
  cancel?: () => void;
  successModalTextBody: string;
}

/** Shows what more users cost, and adds them. */
export function AccountSharingCheckoutGlobal(props: AccountSharingCheckoutGlobalProps) {
  const { linkedAccountsToAdd, memberPrice, loadingProducts, noInvoice } = props;
  const { colors } = useZudTheme();
  assertLog(linkedAccountsToAdd.length, 'Should have at least 1 linked account to add');

  const renderContent = () => {
    if (!memberPrice && loadingProducts) {
      return (
        <View testID={TEST_IDS.AccountSharingCheckout_ActivityIndicator} style={styles.screen}>
          <AcountSharingWizardSteps step={2} />
          <ZudLoadingIndicator size="lg" />
        </View>
      );
    }
    if (!memberPrice?.metadata.Tiers?.length || noInvoice) {
      return (
        <SomethingWentWrongScreen
          testID={TEST_IDS.AccountSharingCheckout_SomethingWentWrongScreen}
          customText="We could not add linked accounts to your current subscription. Please Contact support"
          retry={() => Promise.all([props.refreshProductPrices(), props.refreshPreview()])}
        />
      );
    }
    return <Checkout {...props} memberPrice={memberPrice} />;
  };

  return (
    <View
      testID={TEST_IDS.AccountSharingCheckout_View_Ancestor}
      style={[styles.screen, { backgroundColor: colors.surface }]}
    >
      {renderContent()}
    </View>
  );
}

function Checkout({
  linkedAccountsToAdd,
  accountUsers,
  memberPrice,
  preview,
  isChargePerUser,
  isOverDue,
  handleAddUsers,
  onComplete,
  goToUpdateCard,
  closeWizard,
  cancel = closeWizard,
  successModalTextBody,
}: AccountSharingCheckoutGlobalProps & { memberPrice: ProductPrice }) {
  const { defaultPaymentMethod, loadingUserPaymentInformation } = usePaymentMethodsContext();
  const { uri } = useZudThemeContext().images[EBrandingImage.Generic];
  const [isAdded, setIsAdded] = useState(false);

  const addUsers = useAction(async () => {
    if (isOverDue) throw new Error(PAST_DUE_ERROR);
    const users = linkedAccountsToAdd.map(({ name, email }) => ({ name, email, priceId: memberPrice.id }));
    await delayRestart(handleAddUsers({ prorationDate: preview.prorationDate, users })).catch(explainFailure);
    setIsAdded(true);
    goOn(onComplete);
  });
  // Whoever left now would not learn whether they have paid.
  usePreventRemove(addUsers.isBusy, () => {});

  // Once these users were added, the account knows them too.
  const addresses = linkedAccountsToAdd.map(({ email }) => email.toLowerCase());
  const otherUsers = accountUsers.filter(({ mobileUser }) => !addresses.includes(mobileUser.email__c?.toLowerCase()));
  const members = { price: memberPrice, isChargePerUser };
  const lacksCard = (preview.invoice?.amount_due ?? 0) > 0 && !defaultPaymentMethod;
  const isDone = addUsers.isBusy || isAdded;

  return (
    <>
      <ScrollView testID={TEST_IDS.AccountSharingCheckout_ScrollView} contentContainerStyle={styles.content}>
        <AcountSharingWizardSteps step={2} />
        <View testID={TEST_IDS.AccountSharingCheckout_AccountSharingItemsCard}>
          <AccountSharingItemsCard
            {...members}
            numberOfUsersToAdd={linkedAccountsToAdd.length}
            accountUsers={otherUsers}
          />
        </View>
        <AccountSharingTotalCard
          {...members}
          invoiceState={preview}
          numberOfUsers={otherUsers.length + linkedAccountsToAdd.length}
        />
        <PaymentMethodCard
          paymentMethod={defaultPaymentMethod}
          disabled={preview.loading || isDone}
          goToUpdateCard={goToUpdateCard}
        />
      </ScrollView>
      <ZudFooter>
        <View testID={TEST_IDS.AccountSharingCheckout_View_Btns} style={styles.footer}>
          <View testID={TEST_IDS.AccountSharingCheckout_View_Btns2} style={styles.buttons}>
            <View style={styles.button}>
              <ZudButtonWide
                testID={TEST_IDS.AccountSharingCheckout_EkButton_CloseWizard}
                buttonType="outlined"
                colorType="primary"
                label="Cancel"
                disabled={isDone}
                onPress={cancel}
              />
            </View>
            <View style={styles.button}>
              <ZudButtonWide
                testID={TEST_IDS.AccountSharingCheckout_EkButton_Pay}
                label="Complete"
                loading={preview.loading || loadingUserPaymentInformation || isDone}
                disabled={lacksCard || preview.loading || isDone}
                onPress={() => addUsers.run()}
              />
            </View>
          </View>
          <NeedAssistanceComponent testID={TEST_IDS.AccountSharingCheckout_NeedAssistanceComponent} />
        </View>
      </ZudFooter>
      <InformationModal
        testID={TEST_IDS.AccountSharingCheckout_InformationModal}
        visible={isAdded}
        titleText="Success!"
        bodyText={successModalTextBody}
        image={uri ? { uri } : undefined}
        onClose={closeWizard}
      />
    </>
  );
}

function explainFailure(cause: unknown): never {
  if (cause instanceof PaymentUncertainError) throw cause;
  throw new Error(
    'There was an issue adding users to your account. Verify your payment method and try again. Please contact support if this issue persists.',
    { cause },
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, gap: 16 },
  footer: { width: '100%', maxWidth: 560, gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
