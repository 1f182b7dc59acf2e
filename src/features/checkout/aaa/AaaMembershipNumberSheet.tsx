import { useState } from 'react';
import type { StripePromotionCode } from '@/common';
import { useMountedRef } from '@/core';
import type { PromoCodeValidationResult } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import { BottomSheetWithTextInput } from '@/ui';
import type { AaaMembershipAnswer } from './useAaaApi';
import { useAaaTryAddMembershipNumber } from './useAaaTryAddMembershipNumber';

export type AaaMembershipNumberSheetProps = {
  /** Called once the number has brought a promo code that is valid for the purchase. */
  onAddMembershipNumber: (
    aaaMembershipNumber: string,
    answer: AaaMembershipAnswer,
    promoCode: StripePromotionCode,
  ) => unknown;
  validatePromoCode: (code: string) => Promise<PromoCodeValidationResult | null | undefined>;
  isWash: boolean;
};

/** Turns the number of a motor club member into a promo code. */
export function AaaMembershipNumberSheet({
  onAddMembershipNumber,
  validatePromoCode,
  isWash,
}: AaaMembershipNumberSheetProps) {
  const { tryAddMembershipNumber } = useAaaTryAddMembershipNumber();
  const [text, setText] = useState('');
  const [errorMessage, setErrorMessage] = useState<string>();
  const [loading, setLoading] = useState(false);
  const isMounted = useMountedRef();

  const findPromoCode = async (aaaMembershipNumber: string): Promise<FoundPromoCode | { refusal: string }> => {
    if (!/^[0-9]{16}$/.test(aaaMembershipNumber)) return { refusal: 'AAA membership number must be 16 digits.' };

    const added = await tryAddMembershipNumber(aaaMembershipNumber, isWash).catch(nothing);
    if (!added?.data) return { refusal: added?.error?.known?.message || 'AAA membership could not be found.' };

    const result = await validatePromoCode(added.data.promoCode).catch(nothing);
    if (result?.valid && result.promoCode) return { answer: added.data, promoCode: result.promoCode };
    return { refusal: result?.rejectionMessage || 'An error occurred while validating the promo code' };
  };

  const submit = async (aaaMembershipNumber: string) => {
    setLoading(true);
    setErrorMessage(undefined);
    const outcome = await findPromoCode(aaaMembershipNumber);
    if ('refusal' in outcome) setErrorMessage(outcome.refusal);
    // Whoever has dragged the sheet away meanwhile doesn't want the discount any more.
    else if (isMounted.current) await onAddMembershipNumber(aaaMembershipNumber, outcome.answer, outcome.promoCode);
    setLoading(false);
  };

  return (
    <BottomSheetWithTextInput
      title="Enter AAA Membership Number"
      placeholderText="Enter AAA Membership Number"
      keyboardType="number-pad"
      value={text}
      setValue={setText}
      errorMessage={errorMessage}
      loading={loading}
      handleSubmit={submit}
    />
  );
}

type FoundPromoCode = { answer: AaaMembershipAnswer; promoCode: StripePromotionCode };

/** The request has reported its failure already; the sheet tells of it in its own words. */
const nothing = () => undefined;
