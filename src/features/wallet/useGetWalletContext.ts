import { MonetaryValue } from '@/common';
import { type MobileUser, useBrandingContext, useFetchDataByKey, useLatestRequest, useWalletApi } from '@/core';
import { useOneAtATime } from '@/ui';
import { useWalletDynamicText } from './useWalletDynamicText';
import { BALANCE_TYPE, NO_BALANCE, readBalance, type WalletBalance } from './WalletBalance';
import type { WalletTransaction } from './WalletTransaction';

/** The money that the platform keeps for a customer: the signed-in one, or the one whom staff serve. */
export function useGetWalletContext(mobileUser: MobileUser | undefined, refreshUser: () => Promise<unknown>) {
  const { get, post } = useWalletApi();
  const { info } = useBrandingContext();
  const walletDynamicText = useWalletDynamicText();
  const refresh = useOneAtATime();

  const userId = mobileUser?.external_id__c;
  const changes = useLatestRequest(userId);
  const { data, loading, retry, setData } = useFetchDataByKey(userId, async () => asOfNow(await get('balance')));
  const walletBalance = data?.balance ?? NO_BALANCE;
  const canManageWallet = info?.allow_manual_wallet_management === true;

  return {
    walletBalance,
    /** Missing as long as the balance isn't known. */
    balanceDate: data?.date,
    canManageWallet,
    isManualWalletManagement: canManageWallet && mobileUser?.wallet_management_setting === 'MANUAL',
    creditAvailable: walletBalance.type === BALANCE_TYPE.Credit && MonetaryValue.getCents(walletBalance.value) > 0,
    loading,
    walletDynamicText,
    refreshWalletBalance: () => refresh.run(retry),
    getWalletTransactionHistory: () => get<WalletTransaction[]>('get-wallet-transaction-history'),

    async updateWalletSetting(wallet_management_setting: 'AUTOMATIC' | 'MANUAL') {
      const isSameUser = changes.join();
      const balance = await post<WalletBalance>('update-wallet-setting', { wallet_management_setting });
      if (!isSameUser()) return;
      setData(asOfNow(balance));
      await refreshUser().catch(() => {
        // Reported, and the setting is stored all the same.
      });
    },
  };
}

function asOfNow(balance: WalletBalance) {
  return { balance: readBalance(balance), date: new Date() };
}
