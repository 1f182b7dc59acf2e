import { findCard } from '@sandbox/billing/cards';
import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, ERemovePaymentMethodStatus } from '@/common';

/** The saved cards of a customer. */
export const paymentMethods: Resource = [
  get('user/payment/list-payment-methods', ({ data, user }) => {
    const cards = data.cards.filter(({ userId }) => userId === user.external_id__c);
    return { paymentMethods: cards, defaultPaymentMethod: cards.find(({ isDefault }) => isDefault) ?? null };
  }),

  post(
    'user/payment/change-default-payment-method',
    { paymentMethodId: 'text', updateAllSubscriptions: 'flag' },
    ({ data, user, body }) => {
      const chosen = findCard(data, user.external_id__c, body.paymentMethodId);
      for (const card of data.cards) if (card.userId === chosen.userId) card.isDefault = card === chosen;
      if (!body.updateAllSubscriptions) return;
      for (const subscription of findSubscriptions(data, chosen.userId))
        subscription.default_payment_method = chosen.id;
    },
  ),

  post(
    'user/payment/update-subscription-payment-method',
    { subscriptionId: 'text', paymentMethodId: 'text' },
    ({ data, user, body }) => {
      const subscription = findSubscriptions(data, user.external_id__c).find(({ id }) => id === body.subscriptionId);
      const { id } = findCard(data, user.external_id__c, body.paymentMethodId);
      found(
        subscription,
        EErrorId.PaymentMethodNotUpdated,
        'The customer has no such membership.',
      ).default_payment_method = id;
    },
  ),

  post(
    'user/payment/update-payment-method-zip',
    { paymentMethodId: 'text', zipCode: 'text' },
    ({ data, user, body }) => {
      const card = findCard(data, user.external_id__c, body.paymentMethodId);
      card.billing_details = { address: { postal_code: body.zipCode } };
    },
  ),

  post('user/payment/remove-payment-method', { paymentMethodId: 'text' }, ({ data, user, body }) => {
    const card = findCard(data, user.external_id__c, body.paymentMethodId);
    if (findSubscriptions(data, card.userId).some(({ default_payment_method }) => default_payment_method === card.id)) {
      const message = 'This card pays for a membership. Please choose another card for it first.';
      return { status: ERemovePaymentMethodStatus.Failed, message };
    }
    data.cards = data.cards.filter(saved => saved !== card);
    // Only the name of the failure is confirmed.
    return { status: 'Removed' };
  }),

  post('user/payment/setup-intent-payment-sheet', {}, ({ data, user }) => {
    const id = `seti_${data.setupIntents.length + 1}`;
    data.setupIntents.push({ id, userId: user.external_id__c, isOpen: true });
    // The browser's stand-in for the payment sheet finds it there.
    return { customer: user.stripe_customer_id, setupIntent: `sandbox://sandbox/payments/setups/${id}` };
  }),
];

function findSubscriptions({ accounts }: SandboxData, userId: string) {
  return accounts
    .filter(({ holderId }) => holderId === userId)
    .flatMap(({ subscription, vehicles }) => [subscription, ...vehicles.map(vehicle => vehicle.subscription)])
    .filter(subscription => subscription !== null);
}
