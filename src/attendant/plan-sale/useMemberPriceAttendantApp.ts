import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useProductsContext } from '@/features/products/ProductsContext';

/** What the membership of the customer at the lane costs, or that of their car. */
export function useMemberPriceAttendantApp() {
  const { memberPriceId } = useAccountDataNullableAttendantApp();
  const { findPriceById, refresh, loading } = useProductsContext();
  return { memberPrice: findPriceById(memberPriceId), refresh, loading };
}
