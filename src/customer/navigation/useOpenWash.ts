import { useUserContext } from '@/customer/user/UserContext';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';

/** Gives the way to the first screen of the wash tab, with what the user may wash loaded anew meanwhile. */
export function useOpenWash() {
  const { refreshZudContext } = useUserContext();
  const navigation = useRootNavigation();

  return (disableAnimation: boolean) => {
    refreshZudContext().catch(() => {
      // Reported, and what was known before still holds.
    });
    const params = { disableAnimation, autoSelectWashService: false, washTypeId: undefined };
    navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params, pop: true } });
  };
}
