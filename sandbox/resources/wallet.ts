import { EBalanceType, MonetaryValue } from '@/common';
import type { Call } from './Call';
import { get, post, type Resource } from './Resource';

export const wallet: Resource = [
  get('user/wallet/balance', describeBalance),
  get('user/wallet/get-wallet-transaction-history', () => []),
  post('user/wallet/update-wallet-setting', { wallet_management_setting: 'text' }, call => {
    call.user.wallet_management_setting = call.body.wallet_management_setting === 'MANUAL' ? 'MANUAL' : 'AUTOMATIC';
    return describeBalance(call);
  }),
];

function describeBalance({ data, user }: Call) {
  const cents = data.walletCents[user.external_id__c] ?? 0;
  return {
    type: cents < 0 ? EBalanceType.Debit : EBalanceType.Credit,
    value: MonetaryValue.fromCents(Math.abs(cents)),
  };
}
