import { type RouteProp, useRoute } from '@react-navigation/native';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { EkSelectServiceScreen } from './EkSelectServiceScreen';

export function SelectServiceScreen() {
  const { location } = useRoute<RouteProp<WashTabParamList, 'SelectService'>>().params;
  return <EkSelectServiceScreen location={location} />;
}
