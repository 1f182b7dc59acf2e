import type { BottomSheetBackdropProps, BottomSheetProps } from '@gorhom/bottom-sheet';
import { createContext, type Ref, use, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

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
  const place = { style: StyleSheet.absoluteFill } as BottomSheetBackdropProps;

  return (
    <CloseContext value={close}>
      {Backdrop && <Backdrop {...place} />}
      {enablePanDownToClose && <Pressable aria-label="Drag the sheet down" onPress={close} />}
      <View style={styles.sheet}>{children as React.ReactNode}</View>
    </CloseContext>
  );
}

const CLOSING_MS = 300;

export const BottomSheetBackdrop = View;
export const BottomSheetHandle = View;
export const BottomSheetView = View;
export const BottomSheetTextInput = TextInput;
export const useBottomSheet = () => ({ close: use(CloseContext) });
export const useBottomSheetInternal = () => ({ animatedKeyboardState: { set: () => {} } });

const styles = StyleSheet.create({ sheet: { position: 'absolute', right: 0, bottom: 0, left: 0, maxHeight: '100%' } });

type SheetProps = BottomSheetProps & { ref?: Ref<{ close: () => void; forceClose: () => void }> };

const CloseContext = createContext<() => void>(() => {});
