import { useNavigation } from '@react-navigation/native';
import { getRootNavigation, removeLastRoute } from './routeActions';

/** Gives the function that closes the whole wizard that the calling screen belongs to. */
export function useCloseWizard() {
  const navigation = useNavigation();
  return () => {
    const root = getRootNavigation(navigation);
    // A second press comes while the wizard is on its way out, and would take the screen below it along.
    if (root.isFocused()) {
      root.dispatch(removeLastRoute);
    }
  };
}
