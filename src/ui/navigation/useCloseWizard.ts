import { useNavigation } from '@react-navigation/native';
import { getRootNavigation, removeLastRoute } from './routeActions';

/** Gives the function that closes the whole wizard that the calling screen belongs to. */
export function useCloseWizard() {
  const navigation = useNavigation();
  return () => getRootNavigation(navigation).dispatch(removeLastRoute);
}
