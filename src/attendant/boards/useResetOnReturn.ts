import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useConfiguration, useOnChange, useToRef } from '@/core';

interface Board {
  loading: boolean;
  refresh: () => unknown;
}

/** Who comes to a board has finished with the car before: nobody is served any more, and the cars are asked for anew. */
export function useResetOnReturn({ loading, refresh }: Board) {
  const navigation = useNavigation();
  const { serveNobody } = useServed();
  const isActive = useConfiguration().app.currentState === 'active';
  const isDone = useRef(false);

  const reset = useToRef(() => {
    if (isDone.current || loading || !isActive || !navigation.isFocused()) return;
    isDone.current = true;
    serveNobody();
    refresh();
  });

  useOnChange(() => reset.current(), [loading, isActive]);
  // A hidden board isn't drawn, so it hears of its return only from the navigation.
  useFocusEffect(
    useCallback(() => {
      reset.current();
      return () => {
        isDone.current = false;
      };
    }, [reset]),
  );
}
