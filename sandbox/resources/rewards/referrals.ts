import { get, post, type Resource } from '@sandbox/resources/Resource';

/** Customers who bring others get something for it. */
export const referrals: Resource = [
  post('user/billing/validate-referral-code', { referralCode: 'text' }, ({ data, body }) => {
    const referrer = data.users.find(({ referral_code__c }) => referral_code__c === body.referralCode);
    // An empty answer for a code that nobody has.
    return referrer && { referral_code__c: referrer.referral_code__c };
  }),

  get('user/billing/current-user-referral-activity', ({ data, user }) =>
    data.referrals
      .filter(({ referrerId }) => referrerId === user.external_id__c)
      .map(({ referrerId: _, ...referral }) => referral),
  ),
];
