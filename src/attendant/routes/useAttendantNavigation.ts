import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AttendantAppParamList } from './AttendantAppParamList';
import type { AttendantWizardParamList } from './AttendantWizardParamList';

// Each gives the navigation of the calling screen. Routes that its own stack lacks are looked for in those around it.

export const useAttendantAppNavigation = () => useNavigation<NativeStackNavigationProp<AttendantAppParamList>>();

export const useAttendantWizardNavigation = () =>
  useNavigation<NativeStackNavigationProp<AttendantWizardParamList & AttendantAppParamList>>();
