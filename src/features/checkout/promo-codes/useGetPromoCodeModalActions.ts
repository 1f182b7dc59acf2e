import type { ZudAction, ZudActionsConfig } from '@/ui';
import { EPromotionCodeModalView } from './EPromotionCodeModalView';

type PromoCodeModalActions = {
  view: EPromotionCodeModalView;
  onClose: () => void;
  handleSubmitPromoCode: (code: string) => unknown;
  setView: (view: EPromotionCodeModalView) => void;
  /** Whether there are codes to pick from, or may be once they are loaded. */
  showPromoCodePicker: boolean;
  showScanCodeButton: boolean;
  isTablet: boolean;
  onScanCodePress: () => void;
  submitting: boolean;
};

/** The buttons below each view of the modal. */
export function useGetPromoCodeModalActions({
  view,
  onClose,
  handleSubmitPromoCode,
  setView,
  showPromoCodePicker,
  showScanCodeButton,
  isTablet,
  onScanCodePress,
  submitting,
}: PromoCodeModalActions): ZudActionsConfig {
  const { PromoCodePicker, EnterManually, ScanCode, ValidationError } = EPromotionCodeModalView;
  const secondary = { mode: 'secondary-action-outlined', disabled: submitting } as const;
  const scan: ZudAction = { ...secondary, label: 'Scan Code', onPress: onScanCodePress };
  const cancel: ZudAction = { ...secondary, label: 'Cancel', onPress: onClose };

  const withOthers = (first: ZudAction): ZudActionsConfig => {
    if (!showScanCodeButton) return { actions: [first, cancel] };
    return isTablet ? { actionRows: [[first, scan], [cancel]] } : { actions: [first, scan, cancel] };
  };

  switch (view) {
    case PromoCodePicker:
      return withOthers({
        ...secondary,
        label: 'Enter code manually',
        loading: submitting,
        onPress: () => setView(EnterManually),
      });
    case EnterManually:
      return withOthers({
        label: 'Apply Code',
        mode: 'principal-action',
        disabled: submitting,
        loading: submitting,
        submitButtonConfig: { submitFormAction: ({ promoCode }) => handleSubmitPromoCode(promoCode) },
      });
    case ValidationError:
      return {
        actions: [
          {
            label: 'Go Back',
            mode: 'principal-action',
            disabled: submitting,
            onPress: () => setView(showPromoCodePicker ? PromoCodePicker : EnterManually),
          },
        ],
      };
    case ScanCode:
      return {};
  }
}
