import { useState } from 'react';
import type { GiftCardData } from '@/common';
import { ErrorTextWithIcon } from '@/features/checkout/code-entry/ErrorTextWithIcon';
import { useIsOpen } from '@/features/checkout/code-entry/useIsOpen';
import { ZudModal } from '@/ui';
import { EApplyGiftCardModalView } from './EApplyGiftCardModalView';
import { EnterGiftCardCode } from './EnterGiftCardCode';
import { ScanGiftCardCode } from './ScanGiftCardCode';
import { useGetGiftCardModalActions } from './useGetGiftCardModalActions';
import { useHandleApplyGiftCardToInvoice } from './useHandleApplyGiftCardToInvoice';

const { EnterGiftCard, ValidationError, ScanCode } = EApplyGiftCardModalView;

type ApplyGiftCardModalProps = {
  visible: boolean;
  /** Ends when the card is on the invoice, and fails with a message for the customer when it isn't. */
  applyGiftCardToInvoice: (card: GiftCardData) => unknown;
  onClose: () => void;
  /** Whether a code that was refused can be corrected, and needn't be typed anew. */
  cacheGiftCard?: boolean;
};

export function ApplyGiftCardModal({
  visible,
  applyGiftCardToInvoice,
  onClose,
  cacheGiftCard = true,
}: ApplyGiftCardModalProps) {
  const [view, setView] = useState(EnterGiftCard);
  const [validationMessage, setValidationMessage] = useState<string>();
  const isOpen = useIsOpen(visible);
  const { handleApplyGiftCardToInvoice, submitting, cachedGiftCardCode } = useHandleApplyGiftCardToInvoice({
    onClose,
    async applyGiftCardToInvoice(card) {
      if (isOpen()) await applyGiftCardToInvoice(card);
    },
    setView,
    setValidationMessage,
  });
  const actions = useGetGiftCardModalActions({
    view,
    onClose,
    setView,
    applyGiftCardToInvoice: handleApplyGiftCardToInvoice,
    submitting,
  });

  return (
    <ZudModal
      visible={visible}
      width="medium"
      header={{ titleText: view === ValidationError ? 'Invalid Code' : 'Apply Gift Card', onClose }}
      actionsConfig={{ actions }}
      bodyKey={view}
    >
      {view === EnterGiftCard && (
        <EnterGiftCardCode
          defaultValue={cacheGiftCard ? cachedGiftCardCode : undefined}
          onSubmitLoading={submitting}
          onScanPress={() => setView(ScanCode)}
        />
      )}
      {view === ValidationError && <ErrorTextWithIcon message={validationMessage} />}
      {view === ScanCode && <ScanGiftCardCode setView={setView} />}
    </ZudModal>
  );
}
