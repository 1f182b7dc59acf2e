import { useState } from 'react';
import { getPromoCodeAmountOffLabel } from '@/common';
import { useFetchData } from '@/core';
import { ErrorTextWithIcon } from '@/features/checkout/code-entry/ErrorTextWithIcon';
import { useIsOpen } from '@/features/checkout/code-entry/useIsOpen';
import { useGetDeviceType, ZudModal } from '@/ui';
import type { AttendantPromoCode } from './AttendantPromoCode';
import { EnterPromoCodeManually } from './EnterPromoCodeManually';
import { EPromotionCodeModalView } from './EPromotionCodeModalView';
import { PromoCodePicker } from './PromoCodePicker';
import { ScanPromoCodeView } from './ScanPromoCodeView';
import { type PromoCodeSubmission, submitPromoCode } from './submitPromoCode';
import { useGetPromoCodeModalActions } from './useGetPromoCodeModalActions';

const { PromoCodePicker: Picker, EnterManually, ScanCode, ValidationError } = EPromotionCodeModalView;

type PromotionCodeModalProps = Pick<PromoCodeSubmission, 'validatePromoCode' | 'applyPromoCode' | 'onClose'> & {
  visible: boolean;
  /** The codes that staff can pick from. Without any the code has to be typed. */
  promoCodePickerConfig?: {
    getPromotionCodes?: () => Promise<AttendantPromoCode[] | null | undefined>;
    showPromoCodePicker?: boolean;
  };
  showScanCodeAtCheckout?: boolean;
};

/** Adds a promo code to a purchase: one that is typed, picked from a list, or scanned. */
export function PromotionCodeModal({
  visible,
  promoCodePickerConfig = {},
  validatePromoCode,
  applyPromoCode,
  onClose,
  showScanCodeAtCheckout = false,
}: PromotionCodeModalProps) {
  const { getPromotionCodes, showPromoCodePicker = false } = promoCodePickerConfig;
  const { data: promoCodes, loading } = useFetchData(async () => (await getPromotionCodes?.()) ?? null);
  const canPick = showPromoCodePicker && (loading || !!promoCodes?.length);

  const [chosenView, setView] = useState(showPromoCodePicker ? Picker : EnterManually);
  const view = chosenView === Picker && !canPick ? EnterManually : chosenView;
  const [message, setMessage] = useState<string>();
  const [submitting, setSubmitting] = useState(false);
  const { isTablet } = useGetDeviceType();
  const isOpen = useIsOpen(visible);

  const setUnknownFailure = () => {
    setMessage('An error occurred while validating the promo code');
    setView(ValidationError);
  };
  const submission: PromoCodeSubmission = {
    validatePromoCode,
    async applyPromoCode(promoCode) {
      if (isOpen()) await applyPromoCode(promoCode);
    },
    onClose,
    setView,
    setPromoCodeValidationError: setMessage,
    setSubmitting,
    setUnknownFailure,
  };
  const handleSubmitPromoCode = async (code: string) => {
    // The rows of the list can still be pressed.
    if (!submitting) await submitPromoCode(code, submission);
  };

  const actionsConfig = useGetPromoCodeModalActions({
    view,
    onClose,
    handleSubmitPromoCode,
    setView,
    showPromoCodePicker: canPick,
    showScanCodeButton: showScanCodeAtCheckout,
    isTablet,
    onScanCodePress: () => setView(ScanCode),
    submitting,
  });

  return (
    <ZudModal
      visible={visible}
      width="medium"
      header={{
        titleText: TITLES[view],
        onClose,
        onGoBack: view === EnterManually && canPick && !loading ? () => setView(Picker) : undefined,
      }}
      actionsConfig={actionsConfig}
      bodyKey={view}
    >
      {view === Picker && (
        <PromoCodePicker
          items={promoCodes?.map(promoCode => ({
            id: promoCode.stripePromotionCodeId,
            label: `${promoCode.code}: ${getPromoCodeAmountOffLabel(promoCode)}`,
          }))}
          loadingItems={loading}
          onClickItem={({ id }) => {
            const picked = promoCodes?.find(({ stripePromotionCodeId }) => stripePromotionCodeId === id);
            return picked ? handleSubmitPromoCode(picked.code) : setUnknownFailure();
          }}
        />
      )}
      {view === EnterManually && <EnterPromoCodeManually onSubmitLoading={false} />}
      {view === ScanCode && <ScanPromoCodeView {...submission} isFocused={visible} />}
      {view === ValidationError && <ErrorTextWithIcon message={message} />}
    </ZudModal>
  );
}

const TITLES = {
  [Picker]: 'Add Promo Code',
  [EnterManually]: 'Add Promo Code',
  [ScanCode]: 'Scan Promo Code',
  [ValidationError]: 'Invalid Code',
};
