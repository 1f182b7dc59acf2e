import type { BottomSheetBackdropProps, BottomSheetProps } from '@gorhom/bottom-sheet';
import { createContext, type Ref, use, useImperativeHandle } from 'react';
import { Pressable, TextInput, View } from 'react-native';

/**
 * Stands in for `@gorhom/bottom-sheet` in tests, which has no real layout there. Its sheet rises at once and takes a
 * moment to go down.
 */
export default function BottomSheet({
  ref,
  onClose,
  enablePanDownToClose,
  backdropComponent: Backdrop,
  children,
}: SheetProps) {
  const close = () => void setTimeout(() => onClose?.(), CLOSING_MS);
  useImperativeHandle(ref, () => ({ close, forceClose: close }));
  const place = {} as BottomSheetBackdropProps;

  return (
    <CloseContext value={close}>
      {Backdrop && <Backdrop {...place} />}
      {enablePanDownToClose && <Pressable aria-label="Drag the sheet down" onPress={close} />}
      <View>{children as React.ReactNode}</View>
    </CloseContext>
  );
}

const CLOSING_MS = 300;

export function BottomSheetBackdrop({ pressBehavior }: { pressBehavior: 'close' | 'none' }) {
  const close = use(CloseContext);
  return <Pressable aria-label="Bottom sheet backdrop" disabled={pressBehavior === 'none'} onPress={close} />;
}

export const BottomSheetHandle = View;
export const BottomSheetView = View;
export const BottomSheetTextInput = TextInput;
export const useBottomSheetInternal = () => ({ animatedKeyboardState: { set: () => {} } });

type SheetProps = BottomSheetProps & { ref?: Ref<{ close: () => void; forceClose: () => void }> };

const CloseContext = createContext<() => void>(() => {});
