import { ScrollView } from 'react-native';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { PriceList } from '@/features/plans/picker/PriceList';
import { usePriceCards } from '@/features/plans/picker/usePriceCards';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudTabletSpacingContainer } from '@/ui';
import { useCompleteSelectPlanNav } from './choice/useCompleteSelectPlanNav';
import { useAttendantWizardPricesWithTieredAmount } from './choice/usePlanPricesAttendantApp';
import { forPlanBuyer } from './forPlanBuyer';

/** How often the plan is to be paid. */
export const AttendantWizardSelectPriceScreen = forPlanBuyer(SelectPrice);

function SelectPrice() {
  const { selectedProduct, selectedPrice, setSelectedPrice } = usePlanSignup();
  const prices = useAttendantWizardPricesWithTieredAmount(selectedProduct);
  const cards = usePriceCards(prices, selectedPrice?.id, selectedProduct);
  const goOn = useCompleteSelectPlanNav();

  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardTermSelectHeader}
      subheaderKey={EConfigurableText.AmWizardTermSelectSubHeader}
    >
      {cards?.length ? (
        <ScrollView>
          <ZudTabletSpacingContainer padding={4}>
            <PriceList
              cards={cards}
              onPress={price => {
                setSelectedPrice(price);
                return goOn();
              }}
            />
          </ZudTabletSpacingContainer>
        </ScrollView>
      ) : (
        <SomethingWentWrongScreen customText="There are no prices available at this location. Please contact support." />
      )}
    </AttendantWizardLayout>
  );
}
