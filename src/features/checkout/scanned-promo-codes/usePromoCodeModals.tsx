import { type ReactElement, useState } from 'react';
import { type IneligibleWashType, PromoCodeIneligibleWashTypeModal } from './PromoCodeIneligibleWashTypeModal';
import { type InvalidPromoCode, PromoCodeInvalidModal } from './PromoCodeInvalidModal';
import { PromoCodeValidModal, type ValidPromoCode } from './PromoCodeValidModal';

/**
 * Tells how a scanned promo code fared, one modal at a time. Its button closes the modal before the handler runs, which
 * may thus show the next one; dismissing it calls no handler.
 */
export function usePromoCodeModals() {
  /** To be placed in the screen's tree. */
  const [promoCodeModals, setModal] = useState<ReactElement | null>(null);
  const closeModal = () => setModal(null);
  const shown = { visible: true, onClose: closeModal };
  const closeThen = (handler: () => void) => () => {
    closeModal();
    handler();
  };

  return {
    promoCodeModals,
    closeModal,
    showValidModal: ({ onContinue, onCancel, ...code }: ValidPromoCode) =>
      setModal(
        <PromoCodeValidModal {...shown} {...code} onContinue={closeThen(onContinue)} onCancel={closeThen(onCancel)} />,
      ),
    showInvalidModal: ({ onTryAnother, onCancel, ...code }: InvalidPromoCode) =>
      setModal(
        <PromoCodeInvalidModal
          {...shown}
          {...code}
          onTryAnother={closeThen(onTryAnother)}
          onCancel={closeThen(onCancel)}
        />,
      ),
    showIneligibleWashTypeModal: ({ onGoBack, onContinueAtFullPrice, ...code }: IneligibleWashType) =>
      setModal(
        <PromoCodeIneligibleWashTypeModal
          {...shown}
          {...code}
          onGoBack={closeThen(onGoBack)}
          onContinueAtFullPrice={closeThen(onContinueAtFullPrice)}
        />,
      ),
  };
}
