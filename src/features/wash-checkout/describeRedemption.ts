import type { Invoice } from '@/common';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { PaymentWay } from '@/features/checkout/paying/PaymentWay';
import type { GetWashContextValue } from '@/features/checkout/wash-selection/GetWashContext';
import type { RedemptionRequest } from '@/features/checkout/wash-selection/RedemptionRequest';
import { getPurchasedWashes } from './getPurchasedWashes';
import { getOfferIds } from './useCheckoutApi';

/** A wash on its way from the order to the payment. */
export interface WashSale {
  checkoutId: number;
  /** Whether the selected wash from the customer's wallet is on the invoice. */
  storedWashApplied: boolean;
  vehicleId?: number | null;
  tunnelSessionId?: number | string | null;
  interiorLaneId?: string | null;
}

export interface WashPayment {
  invoice: Invoice;
  paymentIntentId?: string | null;
  paidBy?: PaymentWay['by'];
  terminalPaymentCard?: PaymentCard | null;
}

/** How a wash is asked for that is paid, or about to be. */
export function describeRedemption(
  wash: GetWashContextValue,
  { checkoutId, storedWashApplied, vehicleId, tunnelSessionId, interiorLaneId }: WashSale,
  { invoice, paymentIntentId, paidBy }: WashPayment,
): RedemptionRequest {
  const { interiorWashType, interiorAddOns, detailWashType, detailAddOns } = getPurchasedWashes(wash) ?? {};
  return {
    checkoutId,
    locationExtId: wash.wizardLocation?.external_id__c ?? '',
    vehicleId,
    storedWashId: storedWashApplied ? wash.washSelections.storedWashId : undefined,
    paymentIntentId,
    invoiceId: invoice.id,
    isRemoteWash: wash.isRemoteWash,
    tunnelSessionId,
    interiorLaneId,
    hasAttachments: wash.washSelections.hasAttachments,
    isCashPayment: paidBy === 'cash',
    interiorWashTypeId: interiorWashType?.id,
    interiorWashTypeAddOnAvailableIds: interiorWashType ? getOfferIds(interiorAddOns) : undefined,
    detailWashTypeId: detailWashType?.id,
    detailWashTypeAddOnAvailableIds: detailWashType ? getOfferIds(detailAddOns) : undefined,
  };
}
