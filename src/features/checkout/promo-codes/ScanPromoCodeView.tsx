import { ScanCodeView } from '@/features/checkout/code-entry/ScanCodeView';
import { EPromotionCodeModalView } from './EPromotionCodeModalView';
import { type PromoCodeSubmission, submitPromoCode } from './submitPromoCode';

type ScanPromoCodeViewProps = PromoCodeSubmission & { isFocused: boolean };

/** Submits what it reads, one code at a time. */
export function ScanPromoCodeView({ isFocused, ...submission }: ScanPromoCodeViewProps) {
  return (
    <ScanCodeView
      isFocused={isFocused}
      onScan={code => submitPromoCode(code, submission)}
      header="Center promo code in green box and scan"
      exit={{
        label: 'Enter Code Manually',
        onPress: () => submission.setView(EPromotionCodeModalView.EnterManually),
      }}
    />
  );
}
