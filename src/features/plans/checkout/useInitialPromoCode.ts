import { useRoute } from '@react-navigation/native';
import { useGetEmployeePromoCode } from '@/features/checkout/employees/useGetEmployeePromoCode';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { ProductPrice } from '@/features/products/Product';

/**
 * The promo code that is tried without being asked for: the one applied before, else one that comes with the occasion, and
 * that nobody has removed.
 */
export function useInitialPromoCode(
  overrideCode: string | null | undefined,
  selectedPrice: Pick<ProductPrice, 'promotionCode'>,
  isMigrating: boolean,
) {
  const { promoCode, removedPromoCodes } = usePlanSignup();
  const params = useRoute().params as { dealCode?: string } | undefined;
  const getEmployeePromoCode = useGetEmployeePromoCode();

  const codes = [
    overrideCode,
    params?.dealCode,
    getEmployeePromoCode(isMigrating)?.code,
    selectedPrice.promotionCode?.code,
  ];
  return promoCode?.code ?? codes.find(code => code && !removedPromoCodes.includes(code.toUpperCase()));
}
