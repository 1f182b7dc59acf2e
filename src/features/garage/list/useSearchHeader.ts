import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether the search field stands above the list: it makes room while one scrolls down. */
export function useSearchHeader() {
  const [isShown, setIsShown] = useState(true);
  const [isClosed, setIsClosed] = useState(false);
  const lastOffset = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const below = contentSize.height - layoutMeasurement.height - y;
    const last = lastOffset.current;
    lastOffset.current = y;

    if (y <= 0) {
      setIsClosed(false);
      setIsShown(true);
    } else if (y - last > STEP) {
      // At its end the list would move up into the field's place, which would bring the field back, and so on.
      if (below > FIELD_HEIGHT) setIsShown(false);
    } else if (last - y >= STEP) {
      setIsShown(true);
    }
  };

  return {
    isSearchShown: isShown && !isClosed,
    /** A pull to the top of the list brings it back. */
    closeHeader: () => setIsClosed(true),
    onScroll,
  };
}

/** How far one must scroll between two events, in points, to mean it. */
const STEP = 30;

/** At least what the list gains without the field. */
const FIELD_HEIGHT = 100;
