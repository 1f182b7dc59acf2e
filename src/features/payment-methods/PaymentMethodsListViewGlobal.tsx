import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EAccountApproach } from '@/common';
import { TEST_IDS } from '@/core';
import { BottomSheetContext, EkChevronRight, EkPill, EkText, Icon, ZudButton, ZudLoadingIndicator } from '@/ui';
import { AddPaymentMethodButton } from './AddPaymentMethodButton';
import { PaymentMethodActions } from './PaymentMethodActions';
import { PaymentMethodItem } from './PaymentMethodItem';
import { usePaymentMethodsContext } from './PaymentMethodsContext';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

interface PaymentMethodsListViewGlobalProps {
  /** Whether cards can be added, removed and made the default one. */
  edit?: boolean;
  accountApproach?: EAccountApproach | null;
  paymentDetails?: RecurringPaymentDetails;
}

export default function PaymentMethodsListViewGlobal({
  edit = false,
  accountApproach,
  paymentDetails,
}: PaymentMethodsListViewGlobalProps) {
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const { userPaymentMethods = [], defaultPaymentMethod, isUpdatingPayment } = usePaymentMethodsContext();

  return (
    <View testID={TEST_IDS.PaymentMethodsListView_View_GpayandCCContainer} style={styles.list}>
      {userPaymentMethods.map((paymentMethod, index) => {
        const isDefault = paymentMethod.id === defaultPaymentMethod?.id;
        const canEdit = edit && !isDefault && !isUpdatingPayment;
        return (
          <PaymentMethodItem
            key={paymentMethod.id}
            paymentMethod={paymentMethod}
            isLast={index === userPaymentMethods.length - 1}
            onPress={
              canEdit
                ? () =>
                    setContentAndOpenModal(
                      <PaymentMethodActions paymentMethod={paymentMethod} accountApproach={accountApproach} />,
                    )
                : undefined
            }
            right={
              isUpdatingPayment ? (
                <Icon name="" loading size={20} />
              ) : isDefault ? (
                <EkPill textStyle={{ fontSize: 12 }}>Default</EkPill>
              ) : (
                edit && <EkChevronRight />
              )
            }
          />
        );
      })}
      {userPaymentMethods.length === 0 && <NoPaymentMethods />}
      {edit && <AddPaymentMethodButton topBorder paymentDetails={paymentDetails} />}
    </View>
  );
}

function NoPaymentMethods() {
  const { loadingUserPaymentInformation, isError, refreshUserPaymentInformation } = usePaymentMethodsContext();
  return (
    <View style={styles.none}>
      {loadingUserPaymentInformation ? (
        <ZudLoadingIndicator />
      ) : isError ? (
        <>
          <EkText style={styles.message}>We couldn't load your payment methods.</EkText>
          <ZudButton size="sm" label="Try again" onPress={refreshUserPaymentInformation} />
        </>
      ) : (
        <EkText style={styles.message}>No saved payment methods</EkText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  none: { minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 16 },
  message: { textAlign: 'center' },
});
