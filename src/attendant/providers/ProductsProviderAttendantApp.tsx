import type { PropsWithChildren } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useRefreshBetweenSales } from '@/attendant/acting-for/useRefreshBetweenSales';
import { EAccountType } from '@/common';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { useProductsContextProvider } from '@/features/products/useProductsContextProvider';

/** The plans for the customer at the lane. */
export function ProductsProviderAttendantApp({ children }: PropsWithChildren) {
  const { accountType, selectedSubscription } = useAccountDataNullableAttendantApp();
  const value = useProductsContextProvider(accountType ?? EAccountType.Standard, selectedSubscription);
  useRefreshBetweenSales(value.refresh);

  return <ProductsContextProvider value={value}>{children}</ProductsContextProvider>;
}
