import type { ReactElement } from 'react';
import { ZudModal } from '@/ui';
import { TextReceipt, type TextReceiptProps } from './TextReceipt';

type TextReceiptModalProps = Omit<TextReceiptProps, 'receiptUrl' | 'skipButtonConfig'> & {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** In place of a title with a way back. */
  customHeader?: ReactElement;
  cancelLabel?: string;
  /** The customer wants no receipt. */
  onCancel?: () => void;
};

export function TextReceiptModal({
  visible,
  setVisible,
  customHeader,
  cancelLabel,
  onCancel,
  onReceiptSent,
  ...receipt
}: TextReceiptModalProps) {
  return (
    <ZudModal
      visible={visible}
      width="large"
      onDismiss={onCancel}
      customHeader={customHeader}
      header={customHeader ? undefined : { titleText: 'Text Receipt', onGoBack: onCancel }}
      padding={4}
    >
      <TextReceipt
        {...receipt}
        skipButtonConfig={{
          label: cancelLabel,
          onPress() {
            setVisible(false);
            onCancel?.();
          },
        }}
        onReceiptSent={() => {
          setVisible(false);
          onReceiptSent?.();
        }}
      />
    </ZudModal>
  );
}
