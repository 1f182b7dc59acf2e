import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudButton } from '@/ui/buttons/ZudButton';
import { EkText } from '@/ui/text/EkText';
import { EkModal } from './EkModal';

type ConfirmModalProps = {
  visible: boolean;
  onConfirm: () => unknown;
  /** Without an action, Deny and Cancel don't show. */
  onDeny?: () => unknown;
  onCancel?: () => void;
  confirmText: string;
  denyText?: string;
  cancelText?: string;
  headerText?: string;
  message?: ReactNode;
  content?: ReactNode;
  onClose?: () => void;
  loading?: boolean;
};

export function ConfirmModal({
  visible,
  onConfirm,
  onDeny,
  onCancel,
  confirmText,
  denyText,
  cancelText,
  headerText,
  message,
  content,
  onClose,
  loading = false,
}: ConfirmModalProps) {
  const button = { size: 'md', fullWidth: true, disabled: loading } as const;
  return (
    <EkModal
      visible={visible}
      onClose={onClose}
      onBack={loading ? undefined : (onCancel ?? onClose)}
      accessibilityLabel={headerText || 'Confirm'}
    >
      {!!headerText && (
        <View style={{ paddingVertical: 5 }}>
          <EkText.Bold
            testID={TEST_IDS.ConfirmModal_EkTextBold}
            size={22}
            role="heading"
            style={{ textAlign: 'center' }}
          >
            {headerText}
          </EkText.Bold>
        </View>
      )}
      {content}
      <View style={{ paddingVertical: 5 }}>
        {typeof message === 'string' ? (
          <EkText testID={TEST_IDS.ConfirmModal_EkText} size={18} style={{ textAlign: 'center' }}>
            {message}
          </EkText>
        ) : (
          message
        )}
      </View>
      <View style={{ paddingTop: 15, alignItems: 'center' }}>
        <ButtonRow>
          <ZudButton
            {...button}
            testID={TEST_IDS.ConfirmModal_EkButton_ConfirmText}
            buttonType="filled"
            colorType="accent"
            label={confirmText}
            loading={loading}
            onPress={onConfirm}
          />
        </ButtonRow>
        {onDeny && (
          <ButtonRow marginTop={onCancel ? 15 : 0}>
            <ZudButton
              {...button}
              testID={TEST_IDS.ConfirmModal_EkButton_DenyText}
              buttonType={onCancel ? 'outlined' : 'text'}
              colorType="primary"
              label={denyText}
              onPress={onDeny}
            />
          </ButtonRow>
        )}
        {onCancel && (
          <ButtonRow>
            <ZudButton
              {...button}
              testID={TEST_IDS.ConfirmModal_EkButton_CancelText}
              buttonType="text"
              colorType="primary"
              label={cancelText}
              onPress={onCancel}
            />
          </ButtonRow>
        )}
      </View>
    </EkModal>
  );
}

function ButtonRow({ marginTop = 5, children }: { marginTop?: number; children: ReactNode }) {
  return <View style={{ width: '100%', marginTop }}>{children}</View>;
}
