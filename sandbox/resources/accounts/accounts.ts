import { createAccount, type SandboxAccount } from '@sandbox/data/accounts';
import { nextId } from '@sandbox/data/nextId';
import type { Call } from '@sandbox/resources/Call';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { AutoCancelMetadata, PauseMetadata } from '@/common';
import { describeAccount, toDateText } from './describeUser';

export const accounts: Resource = [
  get('user/account-billing/user-accounts-overview', call =>
    call.data.accounts
      .filter(({ members }) => members.some(({ userId }) => userId === call.user.external_id__c))
      .map(account => describeOverview(call, account)),
  ),

  post('user/account/add-account', { accountName: 'text' }, ({ data, body, user }) => {
    const account = createAccount(nextId(data.accounts), user, body.accountName);
    data.accounts.push(account);
    return describeAccount(data, account);
  }),
];

function describeOverview({ data, user }: Call, account: SandboxAccount) {
  const { subscription, vehicles, holderId } = account;
  const isPrimary = holderId === user.external_id__c;
  const isMemberAccount = Boolean(subscription) || vehicles.some(vehicle => vehicle.subscription);
  const prices = data.products.flatMap(product => product.prices);

  return {
    external_id__c: account.external_id__c,
    name: account.name,
    isPrimary,
    primaryAccountHolderName: data.users.find(({ external_id__c }) => external_id__c === holderId)?.name ?? '',
    isMemberAccount,
    canDeleteAccount: isPrimary && !isMemberAccount,
    accountApproach: account.account_approach__c,
    priceId: account.price_id,
    tempStripePriceId: account.tempPriceId ? prices.find(({ id }) => id === account.price_id)?.stripe_price_id : null,
    cancelDate: toDateText(subscription?.cancel_at),
    subscription: subscription && {
      subscription_id: subscription.id,
      status: subscription.status,
      cancel_at: toDateText(subscription.cancel_at),
      canceled_at: toDateText(subscription.canceled_at),
      current_period_end: toDateText(subscription.current_period_end),
      pause_effective_date: PauseMetadata.parse(subscription.metadata).effectiveDate,
      pause_end_date: toDateText(subscription.pause_collection?.resumes_at),
      auto_cancel_date: AutoCancelMetadata.parse(subscription.metadata).cancelDate,
    },
  };
}
