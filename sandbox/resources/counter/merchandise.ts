import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, getPaidInvoice } from '@sandbox/billing/invoices';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EProductCategory } from '@/common';

/** What staff sell beside washes. */
export const merchandise: Resource = [
  post('user/merchandise/get-merchandise', { locationId: 'text' }, ({ data, body: { locationId } }) =>
    data.merchandise.filter(({ soldAt }) => soldAt.includes(locationId)).map(({ soldAt: _, ...product }) => product),
  ),

  post(
    'user/merchandise/get-merchandise-invoice',
    { items: [{ id: 'number', quantity: 'number' }], locationId: 'text', paymentType: 'number' },
    ({ data, user, body: { items, locationId } }) => {
      const sold = items.map(({ id, quantity }) => {
        const product = data.merchandise.find(
          candidate => candidate.id === id && candidate.soldAt.includes(locationId),
        );
        const { name, price_in_cents } = found(product, 'NOT_FOUND', `Product ${id} isn't sold at ${locationId}.`);
        const label = `${quantity} x ${name}`;
        return { type: EProductCategory.Merchandise, label, amount: quantity * price_in_cents };
      });
      return describeInvoice(data, createInvoice(data, user.external_id__c, sold, { usesWallet: false }));
    },
  ),

  post(
    'user/merchandise/create-merchandise-transaction-data',
    { invoiceId: 'text', locationId: 'text' },
    ({ data, user, body: { invoiceId } }) => {
      getPaidInvoice(data, user.external_id__c, invoiceId);
      if (!data.merchandiseSales.includes(invoiceId)) data.merchandiseSales.push(invoiceId);
    },
  ),
];
