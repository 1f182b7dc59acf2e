import { chargeSavedCard } from '@sandbox/billing/cards';
import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, type SaleItem } from '@sandbox/billing/invoices';
import type { SandboxData } from '@sandbox/data/createData';
import { EErrorId, EProductCategory } from '@/common';
import type { Call } from './Call';
import { toDateText } from './describeUser';
import { found, Refusal } from './Refusal';
import { post, type Resource } from './Resource';

const PRICE = { id: 'number', quantity: 'number' } as const;

/** What a membership costs before it is bought or changed, and what is overdue on one. */
export const subscriptionInvoices: Resource = [
  post(
    'user/invoice/preview-subscription-invoice',
    {
      addPriceData: PRICE,
      'promoCodeId?': 'text',
      'billingCycleAnchor?': 'anything',
      'prorationBehavior?': 'text',
      'locationId?': 'text',
    },
    call => preview(call, [priceItem(call.data, call.body.addPriceData)], call.body.promoCodeId),
  ),

  post(
    'user/invoice/preview-existing-subscription-invoice',
    {
      'vehicleId?': 'number',
      'billingCycleAnchor?': 'anything',
      addPriceData: PRICE,
      prorationBehavior: 'text',
      'removePriceData?': PRICE,
    },
    call => {
      const { addPriceData, removePriceData, prorationBehavior } = call.body;
      const added = priceItem(call.data, addPriceData);
      if (!removePriceData || prorationBehavior === 'none') return preview(call, [added]);

      // As if half of the paid month were over.
      const removed = priceItem(call.data, removePriceData);
      return preview(call, [
        { ...removed, label: `Unused time on ${removed.label}`, amount: 0 - Math.round(removed.amount / 2) },
        added,
      ]);
    },
  ),

  post('user/invoice/get-past-due-invoice-date', { subscriptionId: 'text' }, ({ data, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    return subscription?.status === 'past_due' ? toDateText(subscription.current_period_start) : undefined;
  }),

  post('user/invoice/pay-open-subscription-invoice', { subscriptionId: 'text' }, ({ data, user, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    if (subscription?.status !== 'past_due') throw new Refusal(EErrorId.InvoiceNotFound, 'Nothing is overdue.');
    chargeSavedCard(data, user.external_id__c, subscription);
    subscription.status = 'active';
    return { subscription };
  }),
];

/** Leaves nothing behind. */
function preview({ data, user }: Call, items: SaleItem[], promoCodeId?: string | null) {
  const promoCode = data.promoCodes.find(({ stripe_promotion_code_id }) => stripe_promotion_code_id === promoCodeId);
  const draft = createInvoice({ ...data, invoices: [] }, user.external_id__c, items);
  const invoice = describeInvoice(data, { ...draft, promoCode: promoCode ?? null });

  const now = Math.floor(Date.now() / 1000);
  const isProrated = items.length > 1;
  const lines = invoice.lines.data.map(line => ({
    ...line,
    period: { end: now + 30 * 24 * 60 * 60 },
    proration: isProrated,
    proration_details: isProrated && line.amount < 0 ? { credited_items: {} } : null,
  }));
  return { invoice: { ...invoice, lines: { data: lines }, subscription_proration_date: now } };
}

function priceItem({ products }: SandboxData, { id, quantity }: { id: number; quantity: number }): SaleItem {
  const priced = products.flatMap(({ name, prices }) => prices.map(price => ({ name, price })));
  const sold = found(
    priced.find(({ price }) => price.id === id),
    EErrorId.PriceIdNotFound,
    `There is no price ${id}.`,
  );
  return { type: EProductCategory.Subscription, label: sold.name, amount: sold.price.amount * quantity };
}

function findSubscription({ accounts }: SandboxData, id: string) {
  return accounts
    .flatMap(({ subscription, vehicles }) => [subscription, ...vehicles.map(vehicle => vehicle.subscription)])
    .find(subscription => subscription?.id === id);
}
