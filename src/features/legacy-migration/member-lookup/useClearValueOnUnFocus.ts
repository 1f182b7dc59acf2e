import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import type { SetFormValue } from './SetFormValue';

/** Empties the field when its input goes and when another screen opens over it, if it stands on a screen. */
export function useClearValueOnUnFocus(onChange: SetFormValue, inputName: string) {
  const navigation = use(NavigationContext);
  const clear = useEffectEvent(() => onChange(inputName, ''));

  useEffect(() => {
    const stop = navigation?.addListener('blur', () => clear());
    return () => {
      stop?.();
      clear();
    };
  }, [navigation]);
}
