import { type PropsWithChildren, useRef } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { Modal } from 'react-native-paper';
import { useKeyboardOverlap } from '@/ui/keyboard/useKeyboardOverlap';
import { DialogPortal } from './DialogHost';
import { DoubleTapShield } from './DoubleTapShield';
import { FocusTrap } from './FocusTrap';

type ZudModalContainerPopupProps = PropsWithChildren<{
  visible: boolean;
  /** Lets a tap beside the content close the popup. */
  onDismiss?: () => void;
  /** What the device's back key and Escape do. By default the same. */
  onBack?: () => void;
  testID?: string;
}>;

/** Dims the screen behind what stands in its middle. */
export function ZudModalContainerPopup({
  visible,
  onDismiss,
  onBack = onDismiss,
  testID,
  children,
}: ZudModalContainerPopupProps) {
  return (
    <DialogPortal isOpen={visible}>
      <Modal
        testID={testID}
        visible={visible}
        dismissable={Boolean(onDismiss)}
        dismissableBackButton={Boolean(onBack)}
        onDismiss={onDismiss ?? onBack}
        // The content has a box of its own; this one spans the screen and would throw a shadow across it.
        contentContainerStyle={{ height: '100%', overflow: 'hidden', elevation: 0 }}
      >
        <Room onPressBeside={onDismiss}>
          <FocusTrap isActive={visible} onEscape={onBack}>
            {children}
          </FocusTrap>
        </Room>
      </Modal>
      {visible && <DoubleTapShield />}
    </DialogPortal>
  );
}

/** What the keyboard leaves. Its content stands in the middle, and may shrink to fit. */
function Room({ onPressBeside, children }: PropsWithChildren<{ onPressBeside?: () => void }>) {
  const room = useRef<View>(null);
  const { keyboardOverlap, measure } = useKeyboardOverlap(() => room.current);
  // On Android the window moves by itself.
  const covered = Platform.OS === 'ios' ? keyboardOverlap : 0;

  return (
    <View ref={room} onLayout={measure} style={[styles.room, { paddingBottom: MARGIN + covered }]}>
      <Pressable accessible={false} focusable={false} onPress={onPressBeside} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

/** Above and below the content, in points. */
const MARGIN = 16;

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: MARGIN },
});
