import { useState } from 'react';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { EkText, useAction, ZudButtonWide, ZudModal } from '@/ui';

type DiscardWashProps = { onDiscardWash: () => unknown };

export function DiscardWashButton({ onDiscardWash }: DiscardWashProps) {
  const text = useConfigurableText();
  const [isAsking, setIsAsking] = useState(false);
  const discard = useAction(onDiscardWash, 'We could not discard your wash. Please try again.');
  return (
    <>
      <ZudButtonWide
        buttonType="outlined"
        size="sm"
        label={text(EConfigurableText.CodeScreenDiscardWashButton, 'Discard Wash')}
        loading={discard.isBusy}
        disabled={discard.isBusy}
        onPress={() => setIsAsking(true)}
      />
      <DiscardWashModal visible={isAsking} onClose={() => setIsAsking(false)} onDiscardWash={discard.run} />
    </>
  );
}

type DiscardWashModalProps = DiscardWashProps & { visible: boolean; onClose: () => void };

export function DiscardWashModal({ visible, onClose, onDiscardWash }: DiscardWashModalProps) {
  const text = useConfigurableText();
  return (
    <ZudModal
      visible={visible}
      width="large"
      padding={4}
      gap={3}
      header={{ titleText: text(EConfigurableText.DiscardWashModalHeader, 'Discard Wash', 'mayBeEmpty'), onClose }}
    >
      <EkText size={16} style={{ textAlign: 'center' }}>
        {text(
          EConfigurableText.DiscardWashModalBody,
          'You will no longer be able to redeem this wash. Are you sure you would like to discard?',
          'mayBeEmpty',
        )}
      </EkText>
      <ZudButtonWide
        label={text(EConfigurableText.DiscardWashModalConfirmButton, 'Discard Wash')}
        onPress={() => {
          onDiscardWash();
          onClose();
        }}
      />
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        label={text(EConfigurableText.DiscardWashModalCancelButton, 'Cancel')}
        onPress={onClose}
      />
    </ZudModal>
  );
}
