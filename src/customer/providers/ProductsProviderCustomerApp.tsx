import { type PropsWithChildren, useRef } from 'react';
import { useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { useProductsContextProvider } from '@/features/products/useProductsContextProvider';

export function ProductsProviderCustomerApp({ children }: PropsWithChildren) {
  const { account, accountType, selectedSubscription } = useAccountData();
  const value = useProductsContextProvider(accountType, selectedSubscription);

  // The first account's products are on their way already.
  const loadedFor = useRef(account.id);
  useOnChange(() => {
    if (loadedFor.current === account.id) return;
    loadedFor.current = account.id;
    value.refresh();
  }, [account.id]);

  return <ProductsContextProvider value={value}>{children}</ProductsContextProvider>;
}
