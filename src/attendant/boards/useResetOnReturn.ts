import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useConfiguration, useOnChange, useToRef } from '@/core';

interface Board {
  /** Whether its first load is under way. Missing until the cars are looked for. */
  loading: boolean | undefined;
  refresh: () => unknown;
}

/** Who comes to a board has finished with the car before: nobody is served any more, and the cars are asked for anew. */
export function useResetOnReturn({ loading, refresh }: Board) {
  const navigation = useNavigation();
  const { serveNobody } = useServed();
  const isActive = useConfiguration().app.currentState === 'active';
  const done = useRef(NOTHING);

  const reset = useToRef(() => {
    if (!isActive || !navigation.isFocused()) return;
    const { hasEndedSale, hasRefreshed } = done.current;
    done.current = { hasEndedSale: true, hasRefreshed: hasRefreshed || loading !== undefined };
    // Not only once the cars are there: they would be drawn twice.
    if (!hasEndedSale) serveNobody();
    if (!hasRefreshed && loading === false) refresh();
  });

  useOnChange(() => reset.current(), [loading, isActive]);
  // Two screens down a board is frozen: it hears of its return only from the navigation.
  useFocusEffect(
    useCallback(() => {
      reset.current();
      return () => {
        done.current = NOTHING;
      };
    }, [reset]),
  );
}

const NOTHING = { hasEndedSale: false, hasRefreshed: false };
