import type { ZudAction } from '@/ui';
import { EApplyGiftCardModalView } from './EApplyGiftCardModalView';

type GiftCardModalActions = {
  view: EApplyGiftCardModalView;
  onClose: () => void;
  setView: (view: EApplyGiftCardModalView) => void;
  applyGiftCardToInvoice: (code: string) => unknown;
  submitting: boolean;
};

/** The buttons below each view of the modal. */
export function useGetGiftCardModalActions({
  view,
  onClose,
  setView,
  applyGiftCardToInvoice,
  submitting,
}: GiftCardModalActions): ZudAction[] {
  const { EnterGiftCard, ValidationError, ScanCode } = EApplyGiftCardModalView;
  const principal = { mode: 'principal-action', disabled: submitting } as const;

  switch (view) {
    case EnterGiftCard:
      return [
        {
          ...principal,
          label: 'Apply Code',
          loading: submitting,
          submitButtonConfig: { submitFormAction: ({ giftCardCode }) => applyGiftCardToInvoice(giftCardCode) },
        },
        { label: 'Cancel', mode: 'secondary-action-outlined', disabled: submitting, onPress: onClose },
      ];
    case ValidationError:
      return [{ ...principal, label: 'Go Back', onPress: () => setView(EnterGiftCard) }];
    case ScanCode:
      return [];
  }
}
