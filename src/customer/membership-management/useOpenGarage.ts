import { ERootScreens } from '@/features/navigation/ERootScreens';
import { ESelectMode } from '@/features/navigation/ESelectMode';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';

/** Gives the way to the garage's tab, where the customer sees what has become of their plan. */
export function useOpenGarage() {
  const navigation = useRootNavigation();
  return () =>
    navigation.navigate(ERootScreens.Root, { screen: 'GarageTab', params: { selectMode: ESelectMode.Manage } });
}
