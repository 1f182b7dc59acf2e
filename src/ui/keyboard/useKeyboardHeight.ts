import { Platform } from 'react-native';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { useKeyboardTop } from './useKeyboardTop';

/** How much of the window's height the keyboard takes. Android moves its window instead. */
export function useKeyboardHeight() {
  const { height } = useGetDeviceType();
  const top = useKeyboardTop();
  return Platform.OS === 'ios' ? Math.max(0, height - top) : 0;
}
