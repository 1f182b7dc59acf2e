import { applyPromoCode } from '@sandbox/billing/memberships';
import type { SandboxAccount } from '@sandbox/data/accounts';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';

const LEAVING = { cancellationReasonPicklistId: 'number', locationId: 'text', subscriptionId: 'text' } as const;

/** What members are offered who want to leave. */
export const retentionOffers: Resource = [
  post('user/retention-offers/get', LEAVING, ({ data, account, body }) => {
    findSubscription(account, body.subscriptionId);
    const reason = data.tables.picklistValue?.find(({ id }) => id === body.cancellationReasonPicklistId);
    return data.retentionOffers.find(offer => offer.reason === reason?.value);
  }),

  post(
    'user/retention-offers/respond',
    { retentionOfferId: 'number', ...LEAVING, accepted: 'flag' },
    ({ data, account, body: { retentionOfferId, subscriptionId, accepted } }) => {
      findSubscription(account, subscriptionId);
      data.retentionAnswers.push({ retentionOfferId, subscriptionId, accepted });
    },
  ),

  post(
    'user/accounts/apply-promo-code-to-subscription',
    {
      accountId: 'text',
      modification: {
        subscriptionId: 'text',
        codeName: 'text',
        'comment?': 'anything',
        'phoneNumber?': 'text',
        'subtotal?': 'number',
      },
    },
    call => {
      const { accountId, modification } = call.body;
      const subscription = findSubscription(call.accountOfUser(accountId), modification.subscriptionId);
      const promoCode = call.data.promoCodes.find(({ code }) => code === modification.codeName);
      applyPromoCode(subscription, found(promoCode, EErrorId.PromoCodeNotFound, 'There is no such promotion code.'));
      call.data.reports.comments.push(call.body);
    },
  ),
];

function findSubscription({ vehicles, subscription }: SandboxAccount, id: string) {
  const all = [subscription, ...vehicles.map(vehicle => vehicle.subscription)];
  const known = all.find(candidate => candidate?.id === id) ?? undefined;
  return found(known, EErrorId.AccountNoActiveSubscription, 'There is no such membership on this account.');
}
