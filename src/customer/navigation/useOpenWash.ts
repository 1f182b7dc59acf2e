import { useUserContext } from '@/customer/user/UserContext';
import { openWashTab } from '@/customer/wash-tab/openWashTab';

/** Gives the way to the first screen of the wash tab, with what the user may wash loaded anew meanwhile. */
export function useOpenWash() {
  const { refreshZudContext } = useUserContext();

  return (disableAnimation: boolean) => {
    refreshZudContext().catch(() => {
      // Reported, and what was known before still holds.
    });
    openWashTab('Initial', { disableAnimation });
  };
}
