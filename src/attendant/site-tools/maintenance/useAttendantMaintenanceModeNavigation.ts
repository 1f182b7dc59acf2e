import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AttendantAppParamList } from '@/attendant/routes/AttendantAppParamList';
import type { EAttendantMaintenanceModeScreens } from './EAttendantMaintenanceModeScreens';

type MaintenanceParamList = { [Screen in EAttendantMaintenanceModeScreens]: undefined };

export const useAttendantMaintenanceModeNavigation = () =>
  useNavigation<NativeStackNavigationProp<MaintenanceParamList & Omit<AttendantAppParamList, 'Maintenance'>>>();
