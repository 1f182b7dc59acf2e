import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
  BottomSheetView,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import type { PropsWithChildren, Ref } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { DoubleTapShield } from '@/ui/modal/DoubleTapShield';
import { FocusTrap } from '@/ui/modal/FocusTrap';
import { useDialogProps } from '@/ui/modal/useDialogProps';
import { useBackKey } from '@/ui/navigation/useBackKey';

type SheetProps = PropsWithChildren<
  Omit<BottomSheetProps, 'children' | 'handleComponent' | 'backdropComponent'> & {
    ref?: Ref<BottomSheet>;
    /** For screen readers. */
    name?: string;
    /** Until it begins to go down. */
    isOpen?: boolean;
    showHandle?: boolean;
    /** What a tap beside the sheet does. */
    pressBehavior?: keyof typeof BACKDROPS;
    /** What the device's back key and Escape do. */
    onBack: () => void;
    contentProps?: ViewProps;
  }
>;

/** What all sheets of the app have in common. */
export function Sheet({
  name,
  isOpen = true,
  showHandle = true,
  pressBehavior = 'close',
  onBack,
  contentProps,
  children,
  ...sheet
}: SheetProps) {
  useBackKey(onBack);
  const dialog = useDialogProps(name, isOpen);
  return (
    <>
      <BottomSheet
        {...NO_CONTROL}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        backgroundComponent={Background}
        handleComponent={showHandle ? Handle : null}
        backdropComponent={BACKDROPS[pressBehavior]}
        {...sheet}
      >
        <BottomSheetView accessibilityViewIsModal onAccessibilityEscape={onBack} {...contentProps}>
          <FocusTrap isActive={isOpen} onEscape={onBack}>
            <View {...dialog}>{children}</View>
          </FocusTrap>
        </BottomSheetView>
      </BottomSheet>
      <DoubleTapShield />
    </>
  );
}

// By itself the sheet calls itself, and its handle, a slider, and hides its controls from screen readers.
const NO_CONTROL = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

function Background({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return <View pointerEvents={pointerEvents} style={[{ backgroundColor: 'white', borderRadius: 15 }, style]} />;
}

function Handle(props: BottomSheetHandleProps) {
  return <BottomSheetHandle {...props} {...NO_CONTROL} />;
}

/** What dims the screen behind a sheet, in step with how far the sheet has risen. */
const BACKDROPS = { close: createBackdrop(true), none: createBackdrop(false) };

function createBackdrop(isClosing: boolean) {
  return (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop {...props} {...NO_CONTROL} disappearsOnIndex={-1} appearsOnIndex={1} pressBehavior="none">
      {isClosing && <CloseArea />}
    </BottomSheetBackdrop>
  );
}

function CloseArea() {
  const { close } = useBottomSheet();
  const press = () => close();
  return (
    <Pressable
      role="button"
      aria-label="Dismiss"
      onPress={press}
      // Else VoiceOver taps the middle of the area, where a high sheet has its own buttons.
      onAccessibilityTap={press}
      style={StyleSheet.absoluteFill}
    />
  );
}
