import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { usePricesWithTieredAmountApp } from '@/customer/products/usePricesWithTieredAmountApp';
import { PriceList } from '@/features/plans/picker/PriceList';
import { usePriceCards } from '@/features/plans/picker/usePriceCards';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { ProductPrice } from '@/features/products/Product';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkText, useWizardContext } from '@/ui';

/** How often the chosen plan is to be paid. Children stand between its name and the terms. */
export function MembershipTermsTab({ children }: PropsWithChildren) {
  const text = useConfigurableText();
  const { goForwardAndComplete } = useWizardContext();
  const { selectedProduct, selectedPrice, setSelectedPrice } = usePlanSignup();
  const prices = usePricesWithTieredAmountApp(selectedProduct?.prices);
  const cards = usePriceCards(prices, selectedPrice?.id, selectedProduct);
  if (!selectedProduct) return <SomethingWentWrongScreen />;

  const select = (price: ProductPrice) => {
    setSelectedPrice(price);
    goForwardAndComplete();
  };

  return (
    <ScrollView testID={TEST_IDS.MembershipTermsTab_ScrollView_Ancestor} contentContainerStyle={styles.step}>
      <View testID={TEST_IDS.MembershipTermsTab_View_Header}>
        <EkText.Bold
          testID={TEST_IDS.MembershipTermsTab_EkTextBold_MainHeading}
          role="heading"
          size={24}
          style={styles.heading}
        >
          {selectedProduct.name}
        </EkText.Bold>
      </View>
      {children}
      <View testID={TEST_IDS.MembershipTermsTab_View_List} style={styles.terms}>
        <EkText.Bold testID={TEST_IDS.MembershipTermsTab_EkTextBold_TermSelectionDyn} size={16}>
          {text(EConfigurableText.PlanSignUpTermSelection, 'How would you like to pay?', 'mayBeEmpty')}
        </EkText.Bold>
        <PriceList cards={cards} onPress={select} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  step: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 24, gap: 16 },
  heading: { textAlign: 'center' },
  terms: { gap: 16 },
});
