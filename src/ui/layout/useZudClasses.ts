import type { ComponentType } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { ZudTheme } from '@/core';
import type { DeviceType } from './useGetDeviceType';
import { useStyles } from './useStyles';

type ClassContext = {
  theme: ZudTheme;
  safeAreas: EdgeInsets;
  deviceType: DeviceType;
  screenWidth: number;
  screenHeight: number;
};

/** Property sets for kit components, made of the theme and the window. */
export function useZudClasses<Classes>(build: (context: ClassContext, create: typeof createClass) => Classes) {
  return useStyles((theme, safeAreas, deviceType) =>
    build(
      { theme, safeAreas, deviceType, screenWidth: deviceType.width, screenHeight: deviceType.height },
      createClass,
    ),
  );
}

/** The properties as they are, checked against those of the component that they are for. */
export function createClass<Props, Class extends Partial<Props>>(_component: ComponentType<Props>, properties: Class) {
  return properties;
}
