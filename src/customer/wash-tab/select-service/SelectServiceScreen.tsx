import { type RouteProp, useRoute } from '@react-navigation/native';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { useShowUnusedCode } from '@/customer/wash-tab/useShowUnusedCode';
import { EkSelectServiceScreen } from './EkSelectServiceScreen';

export function SelectServiceScreen() {
  const { location } = useRoute<RouteProp<WashTabParamList, 'SelectService'>>().params;
  useShowUnusedCode();
  return <EkSelectServiceScreen location={location} />;
}
