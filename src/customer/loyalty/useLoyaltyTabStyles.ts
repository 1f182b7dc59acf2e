import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What the scrolling pages of the tabs have in common. There is room below the last row, so that it can be scrolled up. */
export function useLoyaltyTabStyles() {
  const [height, setHeight] = useState<number>();
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    style: { flex: 1, backgroundColor: 'white' },
    contentContainerStyle: {
      flexGrow: 1,
      width: '100%',
      maxWidth: 640,
      alignSelf: 'center',
      paddingHorizontal: 16,
      paddingTop: 24,
      paddingBottom: height === undefined ? 500 : height * 0.6,
    },
  } as const;
}
