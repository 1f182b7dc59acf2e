import { type RouteProp, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useHeldPlanPrices } from '@/customer/plans/useHeldPlanPrices';
import { useCalculatePricesWithTieredAmountApp } from '@/customer/products/usePricesWithTieredAmountApp';
import type { PlanStackParamList } from '@/customer/routes/PlanStackParamList';
import { EPlanPickerImageType } from '@/features/plans/picker/EPlanPickerImageType';
import { PlanPicker } from '@/features/plans/picker/PlanPicker';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkText } from '@/ui';

type PlanWizardPlanPickerProps = PropsWithChildren<{ products?: Product[]; header: string }>;

/** Plans to choose from. The wizard goes on by itself when another one is chosen. */
export function PlanWizardPlanPicker({ products, header, children }: PlanWizardPlanPickerProps) {
  const { params } = useRoute<RouteProp<PlanStackParamList, 'Plan Sign Up'>>();
  const { memberPriceId } = useHeldPlanPrices();
  const { selectedProduct, setSelectedProduct } = usePlanSignup();
  const calculatePrices = useCalculatePricesWithTieredAmountApp();
  if (!products?.length) {
    return (
      <View style={styles.step}>
        {children}
        <SomethingWentWrongScreen customText="There are no plans available. Please contact support." />
      </View>
    );
  }

  return (
    <PlanPicker
      products={products}
      selectedProductId={selectedProduct?.id}
      currentPriceId={memberPriceId}
      calculatePricesWithTieredAmount={calculatePrices}
      imageType={EPlanPickerImageType.EndUser}
      contentBottomPadding={120}
      // Whoever presses the chosen plan again keeps its term and promo code.
      onPressCard={product => product.id !== selectedProduct?.id && setSelectedProduct(product)}
    >
      <View testID={TEST_IDS.MembershipPlanTab_View_Header} style={styles.header}>
        <EkText.Bold testID={TEST_IDS.MembershipPlanTab_EkText_PlanLevel} role="heading" size={20} style={styles.text}>
          {header}
        </EkText.Bold>
        {!!params?.dealCode && (
          <EkText testID={TEST_IDS.MembershipPlanTab_EkText_CouponsAppliedAtCheckoutMsg} style={styles.text}>
            *Any coupons for order will be applied at checkout
          </EkText>
        )}
      </View>
      {children}
    </PlanPicker>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  header: { paddingTop: 24, paddingHorizontal: 24, gap: 8 },
  text: { textAlign: 'center' },
});
