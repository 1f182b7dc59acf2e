import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { AttendantWizardParamList, WizardHomeParams } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';

type HomeRoute = RouteProp<
  AttendantWizardParamList,
  EAttendantWizardScreens.Home | EAttendantWizardScreens.InteriorHome
>;

/** What a home screen was told when it was opened. Each request is forgotten once it has been met. */
export function useWizardHomeRoute() {
  const navigation = useNavigation();
  return {
    params: useRoute<HomeRoute>().params ?? {},
    forget: (name: keyof WizardHomeParams) => navigation.setParams({ [name]: undefined } as never),
  };
}
