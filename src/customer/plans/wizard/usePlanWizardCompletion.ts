import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { useWizardContext } from '@/ui';
import { useAcceptRetentionOffer } from './useAcceptRetentionOffer';

/** What the wizard does around a purchase, whatever kind of plan is bought. */
export function usePlanWizardCompletion(onSkip?: () => void) {
  const { refreshContext } = useAccountsContext();
  const { goForwardAndComplete } = useWizardContext();
  const navigation = useRootNavigation();
  const acceptRetentionOffer = useAcceptRetentionOffer();

  const openWash = () => {
    const params = { autoSelectWashService: true, washTypeId: undefined };
    navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params, pop: true } });
  };

  return {
    refresh: () => refreshContext(false),
    goToAcknowledgement: goForwardAndComplete,
    handleOnCompleteNav() {
      acceptRetentionOffer();
      (onSkip ?? openWash)();
    },
  };
}
