import { useWindowDimensions } from 'react-native';

/** The layout of a button in a row of equal ones. With large text a row that wraps holds fewer of them. */
export function useButtonShare() {
  const { fontScale } = useWindowDimensions();
  // A width, and no basis: a box that is as wide as its content would be too narrow for the row.
  return { flexGrow: 1, flexShrink: 1, width: 88 * fontScale } as const;
}
