import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/** What the back key of Android devices does while the component is there, in place of leaving the screen. */
export function useBackKey(onBack: () => void, isActive = true) {
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    if (Platform.OS !== 'android' || !isActive) {
      return;
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
