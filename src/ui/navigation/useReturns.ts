import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * Counts how often the screen has come to the front. Two screens down it is frozen: it hears of its return only from the
 * navigation, and what follows the count happens once it's drawn anew.
 */
export function useReturns() {
  const [returns, setReturns] = useState(0);
  useFocusEffect(useCallback(() => setReturns(count => count + 1), []));
  return returns;
}
