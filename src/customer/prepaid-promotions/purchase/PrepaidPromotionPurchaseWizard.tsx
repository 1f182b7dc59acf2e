import { useState } from 'react';
import { useZudTheme } from '@/core';
import { WizardProvider, type WizardTab } from '@/ui';
import { Checkout } from './Checkout';
import { EPwPurchaseSteps } from './EPwPurchaseSteps';
import { PrepaidPromotionPurchaseProvider } from './PrepaidPromotionPurchaseProvider';
import { SelectProductAndQuantity } from './SelectProductAndQuantity';
import { SelectRecipients } from './SelectRecipients';

/** What exactly, for whom, and the payment. */
export function PrepaidPromotionPurchaseWizard() {
  const { colors } = useZudTheme();
  const [steps] = useState(() => {
    const step = (key: EPwPurchaseSteps, component: WizardTab['component']): WizardTab => ({
      key,
      label: key,
      component,
      // Each step brings its own buttons.
      hideNav: true,
      backgroundColor: colors.white,
    });
    return [
      step(EPwPurchaseSteps.SelectWashAndQuantity, <SelectProductAndQuantity />),
      step(EPwPurchaseSteps.SelectRecipients, <SelectRecipients />),
      step(EPwPurchaseSteps.Checkout, <Checkout />),
    ];
  });
  return <WizardProvider initialTabs={steps} WizardController={PrepaidPromotionPurchaseProvider} />;
}
