import { openWashTab } from '@/customer/routes/openWashTab';
import { useUserContext } from '@/customer/user/UserContext';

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
