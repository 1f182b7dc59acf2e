import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS } from '@/core';
import { EkModal, type EkModalProps } from '@/ui/modal/EkModal';
import { useKeyboardTop } from './useKeyboardTop';

type EkKeyboardAwareModalProps = Omit<EkModalProps, 'ref' | 'onLayout'>;

/** The older modal for forms: it moves up when the keyboard would cover it. */
export function EkKeyboardAwareModal({
  testID = TEST_IDS.KeyboardAwareModal_EkModal,
  modalStyles,
  ...props
}: EkKeyboardAwareModalProps) {
  const box = useRef<View>(null);
  const [place, setPlace] = useState({ top: 0, height: 0 });
  const insets = useSafeAreaInsets();
  const covered = place.top + place.height + DISTANCE - useKeyboardTop();
  const lift = Math.max(0, Math.min(covered, place.top - insets.top));

  return (
    <EkModal
      {...props}
      ref={box}
      testID={testID}
      modalStyles={[modalStyles, { transform: [{ translateY: -lift }] }]}
      onLayout={() => {
        box.current?.measureInWindow((_x, y, _width, height) => setPlace({ top: y + lift, height }));
      }}
    />
  );
}

/** Between the modal and the keyboard, in points. */
const DISTANCE = 16;
