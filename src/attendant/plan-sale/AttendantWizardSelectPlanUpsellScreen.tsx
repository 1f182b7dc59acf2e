import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { useGetPlanUpsellMappings } from '@/features/plans/picker/useGetPlanUpsellMappings';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useIsFocusedEffect, ZudButtonWide } from '@/ui';
import { PlansToSell } from './choice/PlansToSell';
import { useCompleteSelectPlanNav } from './choice/useCompleteSelectPlanNav';
import { forPlanBuyer } from './forPlanBuyer';

/** Offers the larger plans on top of the one that is chosen. */
export const AttendantWizardSelectPlanUpsellScreen = forPlanBuyer(SelectPlanUpsell);

function SelectPlanUpsell() {
  const { selectedBaseProduct, setSelectedProduct, cleaUpSellProduct } = usePlanSignup();
  const upsells = useGetPlanUpsellMappings();
  const navigation = useAttendantWizardNavigation();
  const goOn = useCompleteSelectPlanNav();
  useIsFocusedEffect(cleaUpSellProduct);

  const goOnWith = (plan: Product) => {
    if (plan.prices.length > 1) navigation.navigate(EAttendantWizardScreens.SelectPrice);
    else return goOn();
  };
  const skip = () => (selectedBaseProduct ? goOnWith(selectedBaseProduct) : navigation.goBack());

  if (!upsells?.length) {
    return (
      <SomethingWentWrongScreen
        customText="There are no plan upsells available."
        retry={skip}
        retryText="Skip this for now"
      />
    );
  }
  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardMembershipUpgradeUpsellScreenHeader}
      subheaderKey={EConfigurableText.AmWizardMembershipUpgradeUpSellScreenSubHeader}
      footerContent={<ZudButtonWide buttonType="outlined" colorType="accent" label="Skip" onPress={skip} />}
    >
      <PlansToSell
        products={upsells}
        onPress={plan => {
          setSelectedProduct(plan);
          return goOnWith(plan);
        }}
      />
    </AttendantWizardLayout>
  );
}
