import { useWindowDimensions } from 'react-native';

/** How much room a screen has for pictures above its form. */
export function useScreenSize() {
  const { height } = useWindowDimensions();
  return {
    isSmallScreen: height < 800,
    isMediumScreen: height >= 800 && height <= 1000,
    isLargeScreen: height > 1000,
  };
}
