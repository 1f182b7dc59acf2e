import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { assertStatus, findInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorId, EStoredWashSource } from '@/common';

const INVOICE = { invoiceID: 'text' } as const;

/** What may change on a wash's invoice before it is finalized. */
export const invoiceAdjustments: Resource = [
  post(
    'user/wash-wizard/apply-promo-code-to-invoice',
    { ...INVOICE, promoCodeID: 'text', 'aaaMembershipNumber?': 'text' },
    call =>
      change(call, invoice => {
        const { promoCodeID } = call.body;
        const code = call.data.promoCodes.find(({ stripe_promotion_code_id: id }) => id === promoCodeID);
        invoice.promoCode = found(code, EErrorId.PromoCodeNotFound, `There is no promotion code ${promoCodeID}.`);
      }),
  ),
  post('user/wash-wizard/remove-promo-code-from-invoice', INVOICE, call =>
    change(call, invoice => {
      invoice.promoCode = null;
    }),
  ),

  post(
    'user/wash-wizard/apply-stored-wash-to-invoice',
    { ...INVOICE, storedWashId: 'anything', washTypeId: 'text', action: 'text' },
    call =>
      change(call, invoice => {
        const { action, storedWashId, washTypeId } = call.body;
        const washType = call.data.tables.washTypes?.find(({ external_id__c }) => external_id__c === washTypeId);
        if (!washType) throw new Refusal(EErrorId.InvalidInvoiceMetadata, `There is no wash type ${washTypeId}.`);
        invoice.storedWash =
          action === 'add'
            ? { id: String(storedWashId), washTypeId: Number(washType.id), source: EStoredWashSource.PrepaidWash }
            : null;
      }),
  ),

  post('user/wash-wizard/apply-tip-to-invoice', { ...INVOICE, 'tipAmount?': 'number', action: 'text' }, call =>
    change(call, invoice => {
      invoice.tip = call.body.action === 'add' ? (call.body.tipAmount ?? 0) : 0;
    }),
  ),
];

function change(call: Call<{ invoiceID: string }>, apply: (invoice: SandboxInvoice) => void) {
  const invoice = findInvoice(call.data, call.user.external_id__c, call.body.invoiceID);
  assertStatus(invoice, 'draft');
  apply(invoice);
  return describeInvoice(call.data, invoice);
}
