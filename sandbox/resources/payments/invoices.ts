import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { assertStatus, finalizeInvoice, findInvoice, payInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import { findDrawer, putIntoDrawer } from '@sandbox/cash/cashSales';
import type { Call } from '@sandbox/resources/Call';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { ERequestSourceId } from '@/common';

const INVOICE = { invoiceId: 'text' } as const;

export const invoices: Resource = [
  post('user/invoice/get-invoice-by-id', INVOICE, call => describeInvoice(call.data, getInvoice(call))),

  post('user/invoice/get-invoices', { 'limit?': 'number', 'status?': 'text' }, ({ data, user, body }) =>
    data.invoices
      .filter(({ userId, status }) => userId === user.external_id__c && status !== 'deleted')
      .filter(({ status }) => !body.status || status === body.status)
      .reverse()
      .slice(0, body.limit ?? undefined)
      .map(invoice => describeInvoice(data, invoice)),
  ),

  post('user/invoice/finalize-invoice', { ...INVOICE, 'locationCode?': 'text' }, call => {
    const invoice = getInvoice(call);
    finalizeInvoice(call.data, invoice);
    return describeInvoice(call.data, invoice);
  }),

  post(
    'user/invoice/apply-wallet-balance-to-invoice',
    { invoiceID: 'text', action: 'text' },
    ({ data, user, body }) => {
      const invoice = findInvoice(data, user.external_id__c, body.invoiceID);
      assertStatus(invoice, 'draft', 'open');
      invoice.usesWallet = body.action === 'add';
      return describeInvoice(data, invoice);
    },
  ),

  post('user/invoice/delete-draft-invoice', INVOICE, call => discard(getInvoice(call), 'draft')),
  post('user/invoice/void-invoice', INVOICE, call => discard(getInvoice(call), 'open')),
  post('user/invoice/cleanup-invoice', { ...INVOICE, requestSourceId: 'number' }, call => {
    if (call.body.requestSourceId !== ERequestSourceId.App)
      throw new Refusal('BAD_REQUEST', 'Only the app calls this.');
    discard(getInvoice(call), 'draft', 'open');
  }),

  post(
    'user/invoice/pay-invoice-externally',
    {
      ...INVOICE,
      cashData: {
        type: 'anything',
        data: { cashDrawerId: 'number', 'cashDrawerOpeningEventId?': 'number' },
        cashReceivedCents: 'number',
        changeReceivedCents: 'number',
      },
    },
    call => {
      const invoice = getInvoice(call);
      if (invoice.status === 'draft') finalizeInvoice(call.data, invoice);
      const { data, ...amounts } = call.body.cashData;
      const drawer = findDrawer(call.data, data.cashDrawerId);
      const due = describeInvoice(call.data, invoice).amount_due;
      payInvoice(call.data, invoice, 'cash').cash = amounts;
      putIntoDrawer(call.data, drawer, due, amounts);
      return describeInvoice(call.data, invoice);
    },
  ),

  // Nothing for what was paid in cash, or by a gift card alone.
  post('user/invoice/get-payment-card-for-invoice', INVOICE, call => {
    const { id } = getInvoice(call);
    return call.data.charges.find(({ invoiceId, refusal }) => invoiceId === id && !refusal)?.card ?? undefined;
  }),
];

function getInvoice({ data, user, body }: Call<{ invoiceId: string }>) {
  return findInvoice(data, user.external_id__c, body.invoiceId);
}

function discard(invoice: SandboxInvoice, ...from: SandboxInvoice['status'][]) {
  assertStatus(invoice, ...from);
  invoice.status = invoice.status === 'draft' ? 'deleted' : 'void';
}
