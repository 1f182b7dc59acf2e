import { useState } from 'react';
import { ZudButton } from '@/ui';
import { ForgotPinModal } from './ForgotPinModal';

export function ForgotPinButtonWithModal({ loading = false }: { loading?: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ZudButton
        buttonType="text"
        colorType="primary"
        label="Forgot PIN?"
        disabled={loading}
        onPress={() => setIsOpen(true)}
      />
      <ForgotPinModal visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
