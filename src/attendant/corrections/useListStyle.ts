import { useGetDeviceType } from '@/ui';

/** A correction's dialog keeps its height while a list fills, and gives it what title and buttons leave. */
export function useListStyle() {
  return { height: 0.6 * useGetDeviceType().height, flexShrink: 1 };
}
