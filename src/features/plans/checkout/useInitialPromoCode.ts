import { useRoute } from '@react-navigation/native';
import { useGetEmployeePromoCode } from '@/features/checkout/employees/useGetEmployeePromoCode';
import type { ProductPrice } from '@/features/products/Product';

/** The promo code that is tried without being asked for: the one applied before, else one that comes with the occasion. */
export function useInitialPromoCode(
  appliedCode: string | null | undefined,
  overrideCode: string | null | undefined,
  selectedPrice: Pick<ProductPrice, 'promotionCode'>,
  isMigrating: boolean,
) {
  const params = useRoute().params as { dealCode?: string } | undefined;
  const getEmployeePromoCode = useGetEmployeePromoCode();

  return (
    appliedCode ||
    overrideCode ||
    params?.dealCode ||
    getEmployeePromoCode(isMigrating)?.code ||
    selectedPrice.promotionCode?.code
  );
}
