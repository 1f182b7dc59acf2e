import { describeInvoice } from '@sandbox/billing/describeInvoice';
import type { SaleItem } from '@sandbox/billing/invoices';
import {
  assertPaid,
  chargeSavedCard,
  createPlanInvoice,
  getAddedUsersItem,
  getPlanItem,
  getUpgradeItems,
  isChargedByUser,
  MONTH,
} from '@sandbox/billing/planInvoices';
import type { SandboxData } from '@sandbox/data/createData';
import { toDateText } from '@sandbox/resources/accounts/describeUser';
import type { Call } from '@sandbox/resources/Call';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, EProductCategory } from '@/common';

const PRICE = { id: 'number', quantity: 'number' } as const;

/** What a membership costs before it is bought or changed, and what is overdue on one. */
export const subscriptionInvoices: Resource = [
  post(
    'user/invoice/preview-subscription-invoice',
    {
      addPriceData: PRICE,
      'promoCodeId?': 'text',
      'billingCycleAnchor?': 'number',
      'prorationBehavior?': 'text',
      'locationId?': 'text',
    },
    call => {
      const { addPriceData, promoCodeId, billingCycleAnchor } = call.body;
      const start = billingCycleAnchor ? billingCycleAnchor / 1000 : now();
      return preview(call, [getPlanItem(call.data, call.account, addPriceData.id)], start + MONTH, promoCodeId);
    },
  ),

  post(
    'user/invoice/preview-existing-subscription-invoice',
    {
      'vehicleId?': 'number',
      'billingCycleAnchor?': 'number',
      addPriceData: PRICE,
      prorationBehavior: 'text',
      'removePriceData?': PRICE,
    },
    call => {
      const { vehicleId, addPriceData, removePriceData, prorationBehavior } = call.body;
      const plan = call.account.vehicles.find(vehicle => vehicle.vehicleId === vehicleId) ?? call.account;
      const end = plan.subscription?.current_period_end ?? now() + MONTH;

      if (!removePriceData && isChargedByUser(call.account)) {
        return preview(call, [getAddedUsersItem(call.data, call.account, addPriceData.id, addPriceData.quantity)], end);
      }
      const getItem = ({ id, quantity }: { id: number; quantity: number }) => {
        const item = getPlanItem(call.data, call.account, id, vehicleId);
        return { ...item, amount: item.amount * quantity };
      };
      const added = getItem(addPriceData);
      const isUpgrade = removePriceData && prorationBehavior !== 'none';
      return preview(call, isUpgrade ? getUpgradeItems(getItem(removePriceData), added, end) : [added], end);
    },
  ),

  post('user/invoice/get-past-due-invoice-date', { subscriptionId: 'text' }, ({ data, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    return subscription?.status === 'past_due' ? toDateText(subscription.current_period_start) : undefined;
  }),

  post('user/invoice/pay-open-subscription-invoice', { subscriptionId: 'text' }, ({ data, user, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    if (subscription?.status !== 'past_due') throw new Refusal(EErrorId.InvoiceNotFound, 'Nothing is overdue.');
    const overdue = {
      type: EProductCategory.Subscription,
      label: 'Membership',
      amount: subscription.latest_invoice.amount_paid,
    };
    const invoice = createPlanInvoice(data, user.external_id__c, [overdue]);
    chargeSavedCard(data, invoice, subscription.default_payment_method);
    assertPaid(invoice);
    subscription.status = 'active';
    return { subscription };
  }),
];

/** Leaves nothing behind. */
function preview({ data, user }: Call, items: SaleItem[], periodEnd: number, promoCodeId?: string | null) {
  const invoice = describeInvoice(
    data,
    createPlanInvoice({ ...data, invoices: [] }, user.external_id__c, items, promoCodeId),
  );

  const isProrated = items.length > 1;
  const lines = invoice.lines.data.map(line => ({
    ...line,
    period: { end: periodEnd },
    proration: isProrated,
    proration_details: isProrated && line.amount < 0 ? { credited_items: {} } : null,
  }));
  return { invoice: { ...invoice, lines: { data: lines }, subscription_proration_date: now() } };
}

const now = () => Math.floor(Date.now() / 1000);

function findSubscription({ accounts }: SandboxData, id: string) {
  return accounts
    .flatMap(({ subscription, vehicles }) => [subscription, ...vehicles.map(vehicle => vehicle.subscription)])
    .find(subscription => subscription?.id === id);
}
