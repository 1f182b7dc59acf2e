import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Modal, Portal } from 'react-native-paper';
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
    <Portal>
      <Modal
        testID={testID}
        visible={visible}
        dismissable={Boolean(onDismiss)}
        dismissableBackButton={Boolean(onBack)}
        onDismiss={onDismiss ?? onBack}
        // The content has a box of its own; this one spans the screen and would throw a shadow across it.
        contentContainerStyle={{ alignItems: 'center', overflow: 'hidden', elevation: 0 }}
      >
        {/* It also keeps taps left and right of the content from the backdrop. */}
        <Pressable accessible={false} focusable={false} onPress={onDismiss} style={StyleSheet.absoluteFill} />
        <FocusTrap isActive={visible} onEscape={onBack}>
          {children}
        </FocusTrap>
      </Modal>
      {visible && <DoubleTapShield />}
    </Portal>
  );
}
