import { useMemberContext } from '@/customer/plans/MemberContext';
import { useProductsContext } from '@/features/products/ProductsContext';

/** The price that the member pays now. */
export function useMemberPriceCustomerApp() {
  const { memberPriceId } = useMemberContext();
  const { findPriceById, refresh, loading } = useProductsContext();
  return { memberPrice: memberPriceId == null ? undefined : findPriceById(memberPriceId), refresh, loading };
}
