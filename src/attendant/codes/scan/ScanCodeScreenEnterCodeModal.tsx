import { useState } from 'react';
import { useOnChange } from '@/core';
import { ZudModal, ZudTextInput } from '@/ui';

interface EnterCodeModalProps {
  visible: boolean;
  onClose: () => void;
  onApplyCode: (code: string) => unknown;
}

/** For a code that the camera can't read. */
export function ScanCodeScreenEnterCodeModal({ visible, onClose, onApplyCode }: EnterCodeModalProps) {
  const [text, setText] = useState('');
  const code = text.trim();
  useOnChange(() => {
    if (visible) setText('');
  }, [visible]);

  return (
    <ZudModal
      visible={visible}
      width="medium"
      padding={4}
      onDismiss={onClose}
      header={{ titleText: 'Enter Code Manually', onClose }}
      actionsConfig={{
        actions: [
          { label: 'Cancel', mode: 'text', onPress: onClose },
          {
            label: 'Apply Code',
            mode: 'principal-action',
            disabled: !code,
            onPress() {
              onClose();
              onApplyCode(code);
            },
          },
        ],
      }}
    >
      <ZudTextInput
        label="Enter Code"
        placeholder="Enter Code Here"
        autoCapitalize="characters"
        autoFocus={visible}
        value={text}
        onChangeText={setText}
      />
    </ZudModal>
  );
}
