import { describeInvoice } from '@sandbox/billing/describeInvoice';
import type { SandboxInvoice } from '@sandbox/billing/invoices';
import {
  assertPaid,
  billAddedUsers,
  billNewPlan,
  billOverdue,
  billPlanChange,
  chargeSavedCard,
  MONTH,
} from '@sandbox/billing/planInvoices';
import { isChargedByUser } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { findBilledPlan } from '@sandbox/resources/accounts/changeAccount';
import { toDateText } from '@sandbox/resources/accounts/describeUser';
import type { Call } from '@sandbox/resources/Call';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { calculateIsPastDue, EErrorId } from '@/common';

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
      const plan = { priceId: addPriceData.id, promoCodeId };
      return preview(call, start + MONTH, data => billNewPlan(data, call.user.external_id__c, call.account, plan));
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
      const { account, body } = call;
      const { vehicleId, addPriceData, removePriceData, prorationBehavior } = body;
      const plan = findBilledPlan(account, vehicleId);
      const end = plan.subscription?.current_period_end ?? now() + MONTH;

      if (!removePriceData && isChargedByUser(account)) {
        return preview(call, end, data => billAddedUsers(data, account, addPriceData.id, addPriceData.quantity), true);
      }
      const change = { from: removePriceData?.id, to: addPriceData.id, isBilledNow: prorationBehavior !== 'none' };
      return preview(call, end, data => billPlanChange(data, account, plan, change));
    },
  ),

  post('user/invoice/get-past-due-invoice-date', { subscriptionId: 'text' }, ({ data, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    return subscription && calculateIsPastDue(subscription) ? toDateText(subscription.current_period_start) : undefined;
  }),

  post('user/invoice/pay-open-subscription-invoice', { subscriptionId: 'text' }, ({ data, user, body }) => {
    const subscription = findSubscription(data, body.subscriptionId);
    if (!subscription || !calculateIsPastDue(subscription))
      throw new Refusal(EErrorId.InvoiceNotFound, 'Nothing is overdue.');
    const invoice = billOverdue(data, user.external_id__c, subscription.latest_invoice.amount_paid);
    chargeSavedCard(data, invoice, subscription.default_payment_method);
    assertPaid(invoice);
    subscription.status = 'active';
    return { subscription };
  }),
];

/** Leaves nothing behind. */
function preview({ data }: Call, periodEnd: number, bill: (data: SandboxData) => SandboxInvoice, isRest = false) {
  const draft = bill({ ...data, invoices: [] });
  const invoice = describeInvoice(data, draft);
  const isProrated = isRest || draft.items.length > 1;
  const lines = invoice.lines.data.map(line => ({
    ...line,
    period: { end: periodEnd },
    proration: isProrated,
    proration_details: isProrated && line.amount < 0 ? { credited_items: {} } : null,
  }));
  return { invoice: { ...invoice, lines: { data: lines }, subscription_proration_date: isProrated ? now() : null } };
}

const now = () => Math.floor(Date.now() / 1000);

function findSubscription({ accounts }: SandboxData, id: string) {
  return accounts
    .flatMap(({ subscription, vehicles }) => [subscription, ...vehicles.map(vehicle => vehicle.subscription)])
    .find(subscription => subscription?.id === id);
}
