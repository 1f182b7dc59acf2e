import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useOnChange } from '@/core';
import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useLocationContext } from '@/features/locations/LocationContext';

/** Whoever has paid for a wash at the site sees its code first when the app starts again. Other codes wait in the wash tab. */
export function useShowPaidCodeAtStart() {
  const { isKnown, isPaid, isHere, comesByItself, show } = useUnusedCode();
  const { loadingClosestLocationByGeoLocation: isLocating } = useLocationContext();
  const navigation = useNavigation();
  const isOver = useRef(false);

  const isSettled = isKnown && !isLocating;
  useOnChange(() => {
    if (!isSettled || isOver.current) return;
    isOver.current = true;
    // Nobody is taken away from another screen.
    if (comesByItself && isPaid && isHere && navigation.isFocused()) show?.();
  }, [isSettled]);
}
