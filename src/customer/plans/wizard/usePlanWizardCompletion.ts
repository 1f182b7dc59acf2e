import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAcceptRetentionOffer } from '@/customer/plans/useAcceptRetentionOffer';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useWizardContext } from '@/ui';

/** What the wizard does around a purchase, whatever kind of plan is bought. */
export function usePlanWizardCompletion(onSkip?: () => void) {
  const { refreshContext } = useAccountsContext();
  const { goForwardAndComplete } = useWizardContext();
  const navigation = useRootNavigation();
  const { selectedProduct } = usePlanSignup();
  const acceptRetentionOffer = useAcceptRetentionOffer();

  const openWash = () => {
    const params = { autoSelectWashService: true, washTypeId: undefined };
    navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params, pop: true } });
  };

  return {
    refresh: () => refreshContext(false),
    goToAcknowledgement: goForwardAndComplete,
    handleOnCompleteNav() {
      acceptRetentionOffer(`Downsell to plan: ${selectedProduct?.name || 'Selected Plan'}`);
      (onSkip ?? openWash)();
    },
  };
}
