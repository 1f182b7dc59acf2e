import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { goBackToPreviousStack } from '@/ui';

/** For the screens of the option navigator. */
export function useVehicleFormNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<Record<EVehicleFormRouteName, undefined>>>();
  return {
    navigation,
    /** Leaves out the second press while the screen is on its way out, then goes back to the form. */
    leaveWith: (choose: () => void) => {
      if (!navigation.isFocused()) return;
      choose();
      goBackToPreviousStack(navigation);
    },
  };
}
