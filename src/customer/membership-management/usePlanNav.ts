import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PlanStackParamList } from '@/customer/routes/PlanStackParamList';

/** The navigation of the plan stack in which the calling screen stands. */
export const usePlanNav = () => useNavigation<NativeStackNavigationProp<PlanStackParamList>>();
