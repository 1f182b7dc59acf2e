import type { PropsWithChildren } from 'react';
import { useGetDeviceType } from './useGetDeviceType';

/** Leaves its content out where the window is low. */
export function EkShowForTallPhone({
  minWindowHeight = 600,
  children,
}: PropsWithChildren<{ minWindowHeight?: number }>) {
  const { height } = useGetDeviceType();
  return height >= minWindowHeight ? children : null;
}
