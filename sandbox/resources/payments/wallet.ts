import type { Call } from '@sandbox/resources/Call';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { EBalanceType, MonetaryValue } from '@/common';
import type { WalletTransaction } from '@/features/wallet/WalletTransaction';

export const wallet: Resource = [
  get('user/wallet/balance', describeBalance),
  get('user/wallet/get-wallet-transaction-history', ({ data, user }): WalletTransaction[] =>
    data.walletTransactions
      .filter(({ userId }) => userId === user.external_id__c)
      .map(({ userId: _, ...transaction }) => transaction)
      .reverse(),
  ),
  post('user/wallet/update-wallet-setting', { wallet_management_setting: 'text' }, call => {
    call.user.wallet_management_setting = call.body.wallet_management_setting === 'MANUAL' ? 'MANUAL' : 'AUTOMATIC';
    return describeBalance(call);
  }),

  // By this token a cash machine knows whom to credit.
  post('anonymous/temporary-user/get-temporary-token', {}, ({ user }) => ({
    permissions: ['wallet-deposit'],
    expires: new Date(Date.now() + 15 * 60_000).toISOString(),
    token: `temporary-${user.external_id__c}-${Math.random().toString(36).slice(2)}`,
  })),
];

function describeBalance({ data, user }: Call) {
  const cents = data.walletCents[user.external_id__c] ?? 0;
  return {
    type: cents < 0 ? EBalanceType.Debit : EBalanceType.Credit,
    value: MonetaryValue.fromCents(Math.abs(cents)),
  };
}
