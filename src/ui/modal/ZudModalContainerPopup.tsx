import type { PropsWithChildren } from 'react';
import { Modal, Portal } from 'react-native-paper';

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
        {children}
      </Modal>
    </Portal>
  );
}
