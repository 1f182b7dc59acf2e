import { use } from 'react';
import { ApiContext, useOwnedState } from '@/core';
import { EWashWalletScreen } from './EWashWalletScreen';
import { WashWalletBalanceScreenGlobal, type WashWalletBalanceScreenProps } from './WashWalletBalanceScreenGlobal';
import {
  WashWalletSelectWashScreenGlobal,
  type WashWalletSelectWashScreenProps,
} from './WashWalletSelectWashScreenGlobal';

type WashWalletRouterProps = Omit<WashWalletBalanceScreenProps, 'onWashTypeCardPress'> &
  Pick<WashWalletSelectWashScreenProps, 'selectWashWalletWash'>;

/** The washes that a customer has yet to redeem: how many of each type, and then those of one type. */
export function WashWalletRouter({ selectWashWalletWash, ...balance }: WashWalletRouterProps) {
  const { userKey, accountIdHeader } = use(ApiContext);
  // Each customer begins with their own balance.
  const [{ screen, washTypeId }, setPage] = useOwnedState<Page>([userKey, accountIdHeader].join(), BALANCE);

  switch (screen) {
    case EWashWalletScreen.WashWalletBalance:
      return (
        <WashWalletBalanceScreenGlobal
          {...balance}
          onWashTypeCardPress={id => setPage({ screen: EWashWalletScreen.SelectWash, washTypeId: id })}
        />
      );
    case EWashWalletScreen.SelectWash:
      return (
        <WashWalletSelectWashScreenGlobal
          washTypeId={washTypeId}
          selectWashWalletWash={selectWashWalletWash}
          goToBalanceScreen={() => setPage(BALANCE)}
        />
      );
    default:
      throw new Error(`Invalid screen: ${screen}`);
  }
}

interface Page {
  screen: EWashWalletScreen;
  washTypeId?: string;
}

const BALANCE: Page = { screen: EWashWalletScreen.WashWalletBalance };
