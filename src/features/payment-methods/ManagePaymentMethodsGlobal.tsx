import { StyleSheet, View } from 'react-native';
import { type EAccountApproach, EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { EkKeyboardAwareScrollView, EkText } from '@/ui';
import PaymentMethodsListViewGlobal from './PaymentMethodsListViewGlobal';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

interface ManagePaymentMethodsGlobalProps {
  accountApproach?: EAccountApproach | null;
  paymentDetails?: RecurringPaymentDetails;
}

export function ManagePaymentMethodsGlobal(props: ManagePaymentMethodsGlobalProps) {
  const info = useConfigurableText()(EConfigurableText.CcAddEditFormText);
  return (
    <EkKeyboardAwareScrollView>
      <View style={styles.screen}>
        <EkText.Bold testID={TEST_IDS.AddEditCreditCard_EkText_PaymentMethods} role="heading" size={22}>
          Your Payment Methods
        </EkText.Bold>
        {!!info && <EkText size={16}>{info}</EkText>}
        <PaymentMethodsListViewGlobal edit {...props} />
      </View>
    </EkKeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ screen: { width: '100%', maxWidth: 600, padding: 20, gap: 12 } });
