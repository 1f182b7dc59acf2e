import { SAMPLE_AAA_CODE } from '@sandbox/billing/promoCodes';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';

/** The motor club AAA, whose members get a discount. */
export const motorClub: Resource = [
  post(
    'user/aaa/try-add-membership',
    { aaaMembershipNumber: 'text', isWash: 'flag' },
    ({ data, user, body: { aaaMembershipNumber } }) => {
      const isActive = data.motorClubNumbers[aaaMembershipNumber];
      if (isActive === undefined) {
        throw new Refusal(EErrorId.AaaTryAddMembershipNotFound, 'AAA knows no member with this number.', 404);
      }
      if (!isActive) {
        throw new Refusal(EErrorId.AaaTryAddMembershipNotActive, 'This AAA membership is no longer active.');
      }
      const userId = user.external_id__c;
      if (!data.motorClubMemberships.some(known => known.userId === userId)) {
        data.motorClubMemberships.push({ userId, aaaMembershipNumber, stripe_subscription_id: null });
      }
      return { promoCode: SAMPLE_AAA_CODE };
    },
  ),

  post('user/aaa/get-memberships', {}, ({ data, user }) =>
    data.motorClubMemberships.filter(({ userId }) => userId === user.external_id__c),
  ),
];
