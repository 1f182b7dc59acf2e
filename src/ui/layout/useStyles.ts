import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useZudTheme, type ZudTheme } from '@/core';
import { type DeviceType, useGetDeviceType } from './useGetDeviceType';

/** Styles made of the theme, the window's safe edges and the kind of device. */
export function useStyles<Styles>(
  createStyles: (theme: ZudTheme, insets: EdgeInsets, deviceType: DeviceType) => Styles,
): Styles {
  return createStyles(useZudTheme(), useSafeAreaInsets(), useGetDeviceType());
}
