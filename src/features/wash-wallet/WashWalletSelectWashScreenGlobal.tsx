import { useState } from 'react';
import { useFetchDataByKey } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useWashWalletEndpoints, type WalletWash } from './useWashWalletEndpoints';
import { useWashWalletContext } from './WashWalletContext';
import { WashWalletSelectWash } from './WashWalletSelectWash';

export interface WashWalletSelectWashScreenProps {
  washTypeId?: string;
  selectWashWalletWash: (wash: WalletWash) => unknown;
  goToBalanceScreen: () => void;
}

/** The washes of one type that a customer has yet to redeem. */
export function WashWalletSelectWashScreenGlobal({
  washTypeId,
  selectWashWalletWash,
  goToBalanceScreen,
}: WashWalletSelectWashScreenProps) {
  const { getWalletWashesByWashType } = useWashWalletEndpoints();
  const { data, loading, isError, retry } = useFetchDataByKey(washTypeId, getWalletWashesByWashType);
  const { getWashWalletBalance } = useWashWalletContext();
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    await retry();
    setRefreshing(false);
  };

  /** A wash that was refused may have been used on another phone. */
  const select = async (wash: WalletWash) => {
    await selectWashWalletWash(wash);
    retry({ setLoading: false });
    getWashWalletBalance({ setLoading: false });
  };

  // Nobody is to believe that their washes are gone.
  if (isError && !data) return <SomethingWentWrongScreen goBack={goToBalanceScreen} retry={retry} />;
  return (
    <WashWalletSelectWash
      walletWashesByWashType={data}
      loading={loading && !refreshing}
      refreshing={refreshing}
      refresh={refresh}
      selectWalletWash={select}
      goToBalanceScreen={goToBalanceScreen}
    />
  );
}
