import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { BackHandler } from 'react-native';
import { useIsFocusedEffect } from '@/ui';

/**
 * Nobody loses a code to the back key or to a swipe. The buttons of its screen lead on. `isOnlyHere` is off for a code
 * that stays where the customer has come from.
 */
export function useKeepCode(isOnlyHere = true) {
  const navigation = useNavigation();

  // While another screen lies over the code, key and swipe are that screen's.
  useIsFocusedEffect(() => {
    if (!isOnlyHere) return;
    const lock = BackHandler.addEventListener('hardwareBackPress', () => true);
    // The wizard lies in a stack of its own, which a swipe would take away as a whole.
    const wizard = navigation.getParent<NativeStackNavigationProp<ParamListBase>>();
    wizard?.setOptions({ gestureEnabled: false });
    return () => {
      lock.remove();
      wizard?.setOptions({ gestureEnabled: true });
    };
  }, [isOnlyHere]);
}
