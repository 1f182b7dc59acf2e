import { openWashTab } from '@/customer/routes/openWashTab';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

/** Leaves the wizard. What the customer came for is done, and their wallet may hold another number of washes. */
export function useGoBackToWashTab() {
  const { getWashWalletBalance } = useWashWalletContext();

  /** What is still on its way may change the wallet too. */
  return async (pending?: Promise<unknown>) => {
    openWashTab('Initial');
    await pending;
    await getWashWalletBalance();
  };
}
