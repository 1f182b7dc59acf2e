import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Portal } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { DoubleTapShield } from '@/ui/modal/DoubleTapShield';
import { FocusTrap } from '@/ui/modal/FocusTrap';
import { useBackKey } from '@/ui/modal/useBackKey';
import { SHEET_BACKDROPS, SHEET_DEFAULTS, SheetHandle } from './sheetParts';
import { ZudBottomSheetChildInputHandler } from './ZudBottomSheetChildInputHandler';

export type ZudBottomSheetProps = PropsWithChildren<{
  ref?: Ref<BottomSheetHandle>;
  /** Called once the sheet has gone down. Its owner then takes it away. */
  onClose?: () => void;
  /** On by default. */
  enablePanDownToClose?: boolean;
  showHandle?: boolean;
  /** By default a tap beside the sheet closes it when `onClose` is given. */
  backDropPressBehavior?: 'close' | 'none';
}>;

export type BottomSheetHandle = { close: () => void };

/** A sheet of one's own, which rises when it is mounted. */
export function ZudBottomSheet({
  ref,
  onClose,
  children,
  enablePanDownToClose = true,
  showHandle = false,
  backDropPressBehavior = onClose ? 'close' : 'none',
}: ZudBottomSheetProps) {
  const { colors } = useZudTheme();
  const sheet = useRef<BottomSheet>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ close }));
  const closeAsBackdrop = () => {
    if (backDropPressBehavior === 'close') close();
  };
  const [isClosed, setIsClosed] = useState(false);
  useBackKey(closeAsBackdrop, !isClosed);
  if (isClosed) {
    return null;
  }

  return (
    <Portal>
      <BottomSheet
        {...SHEET_DEFAULTS}
        ref={sheet}
        enablePanDownToClose={enablePanDownToClose}
        handleComponent={showHandle ? SheetHandle : null}
        backdropComponent={SHEET_BACKDROPS[backDropPressBehavior]}
        backgroundStyle={{ backgroundColor: colors.white, borderRadius: 25 }}
        style={{
          borderRadius: 25,
          shadowColor: colors.black,
          shadowRadius: 8,
          shadowOpacity: 0.2,
          elevation: 24,
        }}
        onClose={() => {
          setIsClosed(true);
          onClose?.();
        }}
      >
        <BottomSheetView testID={TEST_IDS.ZudBottomSheet_BottomSheetView_Children} style={{ minHeight: 100 }}>
          <ZudBottomSheetChildInputHandler>
            <FocusTrap onEscape={closeAsBackdrop}>{children}</FocusTrap>
          </ZudBottomSheetChildInputHandler>
        </BottomSheetView>
      </BottomSheet>
      <DoubleTapShield />
    </Portal>
  );
}
