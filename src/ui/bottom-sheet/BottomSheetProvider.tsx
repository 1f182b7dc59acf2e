import type BottomSheet from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useMountedRef } from '@/core';
import { DialogHost } from '@/ui/modal/DialogHost';
import { Layer } from '@/ui/modal/Layer';
import { BottomSheetContext, type BottomSheetContextValue } from './BottomSheetContext';
import { Sheet } from './Sheet';
import { clearSheet, closeSheet, NO_SHEET, openSheet, removeSheet } from './sheetState';
import { useGetIsReducedMotionEnabled } from './useGetIsReducedMotionEnabled';

/** Holds the sheet that all screens of an app share. Their other overlays stand above them and below it. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [{ sheet }, setState] = useState(NO_SHEET);
  const dismissed = useRef<() => void>(undefined);
  const { isReduceMotionEnabled } = useGetIsReducedMotionEnabled();

  const operations: BottomSheetContextValue = {
    showBottomSheetModal: () => setState(state => openSheet(state)),
    closeBottomSheetModal: () => setState(closeSheet),
    setContentAndOpenModal: (content, delay = 0, onDismiss) => {
      dismissed.current = undefined;
      setState(clearSheet);
      setTimeout(() => {
        dismissed.current = onDismiss;
        setState(state => openSheet(state, content));
      }, delay);
    },
    replaceModalContentIfOpen: (content, onDismiss) => {
      dismissed.current?.();
      dismissed.current = onDismiss;
      setState(state => openSheet(state, content));
    },
  };

  const handleClosed = (id: number) => {
    setState(state => removeSheet(state, id));
    dismissed.current?.();
  };

  return (
    <BottomSheetContext value={operations}>
      <View testID={TEST_IDS.BottomSheetProvider_View_Ancestor} style={{ flex: 1 }}>
        <Layer isCovered={Boolean(sheet?.isOpen)}>
          <DialogHost>{children}</DialogHost>
        </Layer>
        {sheet && (
          <AppSheet
            key={sheet.id}
            isOpen={sheet.isOpen}
            animateOnMount={!isReduceMotionEnabled}
            onClose={() => setState(closeSheet)}
            onClosed={() => handleClosed(sheet.id)}
          >
            {sheet.content}
          </AppSheet>
        )}
      </View>
    </BottomSheetContext>
  );
}

type AppSheetProps = PropsWithChildren<{
  isOpen: boolean;
  animateOnMount: boolean;
  onClose: () => void;
  onClosed: () => void;
}>;

function AppSheet({ isOpen, animateOnMount, onClose, onClosed, children }: AppSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const { top } = useSafeAreaInsets();
  const isMounted = useMountedRef();

  useEffect(() => {
    if (isOpen) {
      return;
    }
    sheet.current?.forceClose();
    // The sheet doesn't answer when it is told to close before it has risen. Its content must go in any case: a card
    // reader would go on taking a payment that nobody sees.
    const timer = setTimeout(onClosed, LONGEST_CLOSING_MS);
    return () => clearTimeout(timer);
  }, [isOpen, onClosed]);

  return (
    <Sheet
      ref={sheet}
      isOpen={isOpen}
      animateOnMount={animateOnMount}
      animationConfigs={SPRING}
      topInset={top}
      enablePanDownToClose
      handleIndicatorStyle={{ display: 'none' }}
      onBack={onClose}
      // A sheet that has made room for the next one still answers.
      onClose={() => isMounted.current && onClosed()}
      contentProps={{ testID: TEST_IDS.BottomSheetProvider_BottomSheetView }}
    >
      {children}
    </Sheet>
  );
}

const LONGEST_CLOSING_MS = 1000;

// The spring ends when the sheet is two points from its place.
const SPRING = { mass: 1, damping: 80, stiffness: 500, overshootClamping: true, energyThreshold: 1e-5 };
