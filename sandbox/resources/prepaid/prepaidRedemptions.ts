import { loadPrepaid } from '@sandbox/billing/prepaidPurchases';
import type { SandboxData } from '@sandbox/data/createData';
import type { Call } from '@sandbox/resources/Call';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { listWalletWashes } from '@sandbox/washes/walletWashes';
import { EStripeIntervalId } from '@/common';

const RESEND = {
  recipientDetailId: 'number',
  newRecipient: { email: 'text', firstName: 'text', lastName: 'text' },
} as const;

/** What becomes of wash books and prepaid plans once they are sold. */
export const prepaidRedemptions: Resource = [
  post('user/prepaid-redemption/redeem', { code: 'text' }, ({ data, user, body: { code } }) => {
    const { purchase, recipient } = findRecipient(data, candidate => candidate.code === code) ?? {};
    if (!purchase || !recipient) return { success: false };
    if (recipient.redeemed_on) return { success: false, message: 'This code has already been redeemed.' };

    loadPrepaid(data, user.external_id__c, purchase, recipient);
    const { content } = purchase;
    return 'washTypeId' in content
      ? { success: true, washType: data.washTypes.find(({ id }) => id === content.washTypeId) }
      : { success: true, product: data.products.find(({ id }) => id === content.productId) };
  }),

  post('user/unredeemed-prepaid-promotion/get', { 'accountId?': 'text' }, ({ data, user }) => {
    const washes = listWalletWashes(data, user.external_id__c).filter(({ storedWashId }) => storedWashId);
    const plans = data.prepaidPlans.filter(({ userId }) => userId === user.external_id__c);
    return {
      unredeemedPromotions: [
        ...plans.map(({ id, purchased, plan }) => ({
          // How the platform calls the kinds is not known. The app tells them apart by their data.
          type: 'PREPAID_PLAN',
          id,
          purchaseDate: purchased,
          expirationDate: null,
          data: {
            ...plan,
            planName: data.products.find(product => product.id === plan.productId)?.name,
            durationInMonths: plan.intervalCount * (plan.stripeIntervalId === EStripeIntervalId.Year ? 12 : 1),
          },
        })),
        ...washes.map(({ storedWashId, created, expiration_date, washTypeId, washTypeName }) => ({
          type: 'PREPAID_WASH',
          id: storedWashId,
          purchaseDate: created,
          expirationDate: expiration_date,
          data: { washTypeId, washTypeName },
        })),
      ],
    };
  }),

  post('user/prepaid-wash-promotions/resend', RESEND, resend),
  post('user/prepaid-plan-redemption/resend', RESEND, resend),
];

function resend({ data, body }: Call<{ recipientDetailId: number; newRecipient: { email: string } }>) {
  const id = body.recipientDetailId;
  const { recipient } = found(
    findRecipient(data, candidate => candidate.id === id && !candidate.redeemed_on),
    'NOT_FOUND',
    `Recipient ${id} has nothing to redeem.`,
  );
  recipient.email = body.newRecipient.email;
}

type Recipient = SandboxData['prepaidPurchases'][number]['recipients'][number];

function findRecipient({ prepaidPurchases }: SandboxData, isWanted: (recipient: Recipient) => boolean) {
  for (const purchase of prepaidPurchases) {
    const recipient = purchase.recipients.find(isWanted);
    if (recipient) return { purchase, recipient };
  }
  return undefined;
}
