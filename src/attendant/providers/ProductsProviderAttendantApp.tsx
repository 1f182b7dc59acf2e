import type { PropsWithChildren } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { EAccountType } from '@/common';
import { useOnChange } from '@/core';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { useProductsContextProvider } from '@/features/products/useProductsContextProvider';

/** The plans for the customer at the lane. */
export function ProductsProviderAttendantApp({ children }: PropsWithChildren) {
  const { impersonatedUserZudContext, impersonationComplete } = useUserContextAttendantApp();
  const { accountType, selectedSubscription } = useAccountDataNullableAttendantApp();
  const value = useProductsContextProvider(accountType ?? EAccountType.Standard, selectedSubscription);

  useOnChange(() => {
    if (impersonatedUserZudContext && impersonationComplete) value.refresh();
  }, [impersonationComplete]);

  return <ProductsContextProvider value={value}>{children}</ProductsContextProvider>;
}
