import type BottomSheet from '@gorhom/bottom-sheet';
import { type PropsWithChildren, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { TEST_IDS, useZudTheme } from '@/core';
import { DialogPortal } from '@/ui/modal/DialogHost';
import { Sheet } from './Sheet';
import { ZudBottomSheetChildInputHandler } from './ZudBottomSheetChildInputHandler';

export type ZudBottomSheetProps = PropsWithChildren<{
  ref?: Ref<BottomSheetHandle>;
  /** For screen readers. */
  name?: string;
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
  name,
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
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) {
    return null;
  }

  return (
    <DialogPortal isOpen>
      <Sheet
        ref={sheet}
        name={name}
        enablePanDownToClose={enablePanDownToClose}
        showHandle={showHandle}
        pressBehavior={backDropPressBehavior}
        onBack={() => backDropPressBehavior === 'close' && close()}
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
        contentProps={{ testID: TEST_IDS.ZudBottomSheet_BottomSheetView_Children, style: { minHeight: 100 } }}
      >
        <ZudBottomSheetChildInputHandler>{children}</ZudBottomSheetChildInputHandler>
      </Sheet>
    </DialogPortal>
  );
}
