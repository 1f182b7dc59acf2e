import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { ESelectMode } from '@/features/garage/ESelectMode';

/** Gives the way to the garage's tab, where the customer sees what has become of their plan. */
export function useOpenGarage() {
  const navigation = useRootNavigation();
  return () =>
    navigation.navigate(ERootScreens.Root, { screen: 'GarageTab', params: { selectMode: ESelectMode.Manage } });
}
