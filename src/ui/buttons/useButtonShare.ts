import { useWindowDimensions } from 'react-native';

/** The layout of a button in a row of equal ones. With large text a row that wraps holds fewer of them. */
export function useButtonShare() {
  const { fontScale } = useWindowDimensions();
  return { flexGrow: 1, flexShrink: 1, flexBasis: 88 * fontScale } as const;
}
