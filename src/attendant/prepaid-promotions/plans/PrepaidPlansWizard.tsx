import { useGetWizardSteps } from '@/attendant/prepaid-promotions/sale/useGetWizardSteps';
import { PrepaidPromotionProvider } from '@/features/prepaid-promotions/PrepaidPromotionProvider';
import { WizardProvider, withProviders } from '@/ui';
import { EPrepaidPlanSteps } from './EPrepaidPlanSteps';
import { PrepaidPlansCheckout } from './PrepaidPlansCheckout';
import { PrepaidPlansProvider } from './PrepaidPlansProvider';
import { PrepaidPlansRecipients } from './PrepaidPlansRecipients';
import { PrepaidPlansSelectPlan } from './PrepaidPlansSelectPlan';
import { PrepaidPlansSelectPromotion } from './PrepaidPlansSelectPromotion';

/** Staff sell memberships in advance, each to whomever it is meant for. */
export const PrepaidPlansWizard = withProviders(PrepaidPromotionProvider)(() => {
  const steps = useGetWizardSteps({
    [EPrepaidPlanSteps.Promotion]: <PrepaidPlansSelectPromotion />,
    [EPrepaidPlanSteps.Quantity]: <PrepaidPlansSelectPlan />,
    [EPrepaidPlanSteps.Allocation]: <PrepaidPlansRecipients />,
    [EPrepaidPlanSteps.Checkout]: <PrepaidPlansCheckout />,
  });
  return <WizardProvider initialTabs={steps} WizardController={PrepaidPlansProvider} />;
});
