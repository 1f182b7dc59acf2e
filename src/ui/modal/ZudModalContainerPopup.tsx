import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Modal, Portal } from 'react-native-paper';
import { FocusTrap } from './FocusTrap';

type ZudModalContainerPopupProps = PropsWithChildren<{
  visible: boolean;
  /** Lets a tap beside the content, and the device's back key, close the popup. */
  onDismiss?: () => void;
  testID?: string;
}>;

/** Dims the screen behind what stands in its middle. */
export function ZudModalContainerPopup({ visible, onDismiss, testID, children }: ZudModalContainerPopupProps) {
  return (
    <Portal>
      <Modal
        testID={testID}
        visible={visible}
        dismissable={Boolean(onDismiss)}
        onDismiss={onDismiss}
        // The content has a box of its own; this one spans the screen and would throw a shadow across it.
        contentContainerStyle={{ alignItems: 'center', overflow: 'hidden', elevation: 0 }}
      >
        {/* It also keeps taps left and right of the content from the backdrop. */}
        <Pressable accessible={false} focusable={false} onPress={onDismiss} style={StyleSheet.absoluteFill} />
        <FocusTrap isActive={visible} onEscape={onDismiss}>
          {children}
        </FocusTrap>
      </Modal>
    </Portal>
  );
}
