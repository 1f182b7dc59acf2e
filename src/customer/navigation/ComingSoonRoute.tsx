import { useNavigation } from '@react-navigation/native';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';

export function ComingSoonRoute() {
  const navigation = useNavigation();
  return <ComingSoonScreen goBack={navigation.goBack} />;
}
