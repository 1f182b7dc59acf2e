import { useState } from 'react';
import type { PromoCodeValidationResult } from './PromoCodeValidationResult';

type Validator = (code: string) => Promise<PromoCodeValidationResult | null | undefined>;

/** Tells while a code is being validated. Without a validator nothing is. */
export function useValidatePromoCode(validator: Validator | null | undefined) {
  const [validatingPromoCode, setValidatingPromoCode] = useState(false);

  const validatePromoCode = async (code: string): Promise<PromoCodeValidationResult | null> => {
    if (!validator) return null;
    setValidatingPromoCode(true);
    const result = await validator(code).finally(() => setValidatingPromoCode(false));
    return result ?? null;
  };

  return { validatePromoCode, validatingPromoCode };
}
