import { type RouteProp, useRoute } from '@react-navigation/native';
import type { GarageParamList } from '@/attendant/routes/GarageParamList';
import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { GarageHomeAttendantApp } from './GarageHomeAttendantApp';

export function GarageHomeScreenWithNavAttendantApp() {
  const { params } = useRoute<RouteProp<GarageParamList, EGarageScreens.Initial>>();
  return <GarageHomeAttendantApp selectMode={params?.selectMode ?? ESelectMode.Manage} />;
}
