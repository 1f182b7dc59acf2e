import { useGetWizardSteps } from '@/attendant/prepaid-promotions/sale/useGetWizardSteps';
import { PrepaidPromotionProvider } from '@/features/prepaid-promotions/PrepaidPromotionProvider';
import { WizardProvider, withProviders } from '@/ui';
import { EWashBookSteps } from './EWashBookSteps';
import { WashBooksAllocation } from './WashBooksAllocation';
import { WashBooksCheckout } from './WashBooksCheckout';
import { WashBooksProviderAttendantApp } from './WashBooksProviderAttendantApp';
import { WashBooksSelectPromotion } from './WashBooksSelectPromotion';
import { WashBooksSelectQuantity } from './WashBooksSelectQuantity';

/** Staff sell washes in advance, loaded onto cards. */
export const WashBookWizardAttendantApp = withProviders(PrepaidPromotionProvider)(() => {
  const steps = useGetWizardSteps({
    [EWashBookSteps.Promotion]: <WashBooksSelectPromotion />,
    [EWashBookSteps.Quantity]: <WashBooksSelectQuantity />,
    [EWashBookSteps.Allocation]: <WashBooksAllocation />,
    [EWashBookSteps.Checkout]: <WashBooksCheckout />,
  });
  return <WizardProvider initialTabs={steps} WizardController={WashBooksProviderAttendantApp} />;
});
