import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';

/** Gives the way to the customer's garage, where staff see what has become of the plan. */
export function useShowGarage() {
  const navigation = useAttendantWizardNavigation();

  return () => {
    // From the garage nobody goes back to a pause or an offer that is done with.
    navigation.navigate(EAttendantWizardScreens.ManageMembership);
    navigation.navigate(EAttendantWizardScreens.Garage, {
      screen: EGarageScreens.Initial,
      params: { selectMode: ESelectMode.Manage },
      pop: true,
    });
  };
}
