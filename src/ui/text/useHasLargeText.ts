import { useWindowDimensions } from 'react-native';

/** Whether the device enlarges texts so much that what stands side by side on a phone no longer has room there. */
export const useHasLargeText = () => useWindowDimensions().fontScale > 1.2;
