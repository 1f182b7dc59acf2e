import type { PropsWithChildren } from 'react';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useOnAppLoad } from '@/customer/popups/useOnAppLoad';
import type { Goods } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { UnclaimedPurchasesContextProvider } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClaimPurchases } from '@/features/checkout/unclaimed/useClaimPurchases';
import { useHandOver } from '@/features/unclaimed-purchases/useHandOver';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

/** Whoever has paid for something and closed the app gets it when they open it again. */
export function UnclaimedPurchasesProviderCustomerApp({ children }: PropsWithChildren) {
  const { getWashWalletBalance } = useWashWalletContext();
  const { refreshContext } = useAccountsContext();
  const handOver = useHandOver();
  const purchases = useClaimPurchases(async (purchase, asBuyer) => {
    const notice = await handOver(purchase, asBuyer);
    if (notice && WALLET_GOODS.includes(purchase.goods.kind)) getWashWalletBalance();
    if (purchase.goods.kind === 'prepaidTerm') refreshContext(false);
    return notice;
  });
  useOnAppLoad(purchases.claimEarlier);

  return <UnclaimedPurchasesContextProvider value={purchases}>{children}</UnclaimedPurchasesContextProvider>;
}

/** What ends in the wash wallet. */
const WALLET_GOODS: Goods['kind'][] = ['washBook', 'ownWash'];
