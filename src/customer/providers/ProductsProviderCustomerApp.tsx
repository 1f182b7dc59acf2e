import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { useProductsContextProvider } from '@/features/products/useProductsContextProvider';

export function ProductsProviderCustomerApp({ children }: PropsWithChildren) {
  const { account, accountType, selectedSubscription } = useAccountData();
  const value = useProductsContextProvider(accountType, selectedSubscription);

  // The first account's products are on their way already.
  const loadedFor = useRef(account.id);
  const refresh = useEffectEvent(value.refresh);
  useEffect(() => {
    if (loadedFor.current === account.id) return;
    loadedFor.current = account.id;
    refresh();
  }, [account.id]);

  return <ProductsContextProvider value={value}>{children}</ProductsContextProvider>;
}
