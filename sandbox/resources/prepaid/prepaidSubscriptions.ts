import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, getPaidInvoice } from '@sandbox/billing/invoices';
import { findPrice } from '@sandbox/billing/planInvoices';
import { subscribe } from '@sandbox/data/accounts';
import { findBilledPlan } from '@sandbox/resources/accounts/changeAccount';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { calculateHasJoined, EErrorId, EPaymentTypeId, EProductCategory } from '@/common';

/** Plans for a whole term that is paid at once. */
export const prepaidSubscriptions: Resource = [
  post(
    'user/prepaid-subscription/create-purchase',
    {
      accountId: 'text',
      priceId: 'number',
      locationId: 'text',
      appId: 'number',
      purchaserZipCode: 'text',
      paymentTypeId: 'number',
      'paymentMethodId?': 'text',
      'vehicleId?': 'number',
    },
    call => {
      const { accountId, priceId, vehicleId, paymentTypeId } = call.body;
      const account = call.accountOfUser(accountId);
      const { subscription } = findBilledPlan(account, vehicleId);
      if (calculateHasJoined(subscription))
        throw new Refusal(EErrorId.VehicleAlreadySubscribed, 'There is a membership already.');

      const { product_id, prepaid_price_in_cents } = findPrice(call.data, priceId);
      if (prepaid_price_in_cents == null || paymentTypeId !== EPaymentTypeId.Card) {
        throw new Refusal('BAD_REQUEST', `Price ${priceId} is not paid at once, by card.`);
      }
      const invoice = createInvoice(call.data, call.user.external_id__c, [
        {
          type: EProductCategory.Subscription,
          label: call.data.products.find(({ id }) => id === product_id)?.name ?? '',
          amount: prepaid_price_in_cents,
          metadata: { accountId, priceId: String(priceId), ...(vehicleId && { vehicleId: String(vehicleId) }) },
        },
      ]);
      return describeInvoice(call.data, invoice);
    },
  ),

  post('user/prepaid-subscription/get-purchase', { invoiceId: 'text' }, call => {
    const invoice = getPaidInvoice(call.data, call.user.external_id__c, call.body.invoiceId);
    const { accountId = '', priceId, vehicleId } = invoice.items[0]?.metadata ?? {};
    const account = call.accountOfUser(accountId);
    const plan = findBilledPlan(account, Number(vehicleId));
    // Who asks again for the same payment gets no second term.
    if (!calculateHasJoined(plan.subscription))
      subscribe(plan, findPrice(call.data, Number(priceId)), { renewsInDays: 365 });
    return { invoiceId: invoice.id };
  }),
];
