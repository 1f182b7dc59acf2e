import { useState } from 'react';
import { EProductCategory, type Invoice, type StripePromotionCode } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { useCouponValidator } from './useCouponValidator';
import { EValidateCouponType } from './usePromoCodeValidationApi';

/** The promotion code of a wash's invoice. */
export function usePayPerWashPromoCode(
  { invoice, modifyInvoice }: Pick<InvoiceHolder, 'invoice' | 'modifyInvoice'>,
  appliedGiftCardStates: AppliedGiftCardState[],
) {
  const { applyPromoCodeToInvoice, removePromoCodeFromInvoice } = useInvoiceEndpoints();
  const { wizardLocation } = useGetWashContext();
  const { closest_location_external_id: closestId = null } = useClosestLocation();
  const validate = useCouponValidator();
  const [applied, setApplied] = useState<{ invoiceId: string; promoCode: StripePromotionCode | null }>();

  /** `countsWashType` is off while a stored wash pays for the wash: the code is then judged by the add-ons. */
  const validatePromoCodeCallback = (
    invoice: Invoice,
    countsWashType: boolean,
    vehicleId: number | null,
    tunnelSessionId: number | string | null,
  ) => {
    const paidByGiftCards = appliedGiftCardStates.reduce((sum, { amount }) => sum + amount, 0);
    const purchase = {
      type: EValidateCouponType.PayPerWash,
      washTypeId: countsWashType ? getWashTypeId(invoice) : null,
      addOnIds: getAddOnIds(invoice),
      // A gift card doesn't make a purchase smaller.
      subtotal: invoice.subtotal + paidByGiftCards,
      locationId: wizardLocation?.external_id__c ?? closestId,
      vehicleId,
      tunnelSessionId,
    } as const;
    return (codeName: string) => validate({ ...purchase, codeName });
  };

  /** Puts a code on the invoice; without one takes it off. */
  const addOrRemovePromoCode = async (promoCode: StripePromotionCode | null, aaaMembershipNumber?: string) => {
    if (!invoice) return;
    const { id: invoiceID } = invoice;
    await modifyInvoice(() =>
      promoCode
        ? applyPromoCodeToInvoice({
            invoiceID,
            promoCodeID: promoCode.stripe_promotion_code_id,
            aaaMembershipNumber,
          })
        : removePromoCodeFromInvoice(invoiceID),
    );
    // Also where the answer was lost, and the invoice itself tells of the change.
    setApplied({ invoiceId: invoiceID, promoCode });
  };

  const appliedPromoCode = applied && applied.invoiceId === invoice?.id ? applied.promoCode : null;
  return { validatePromoCodeCallback, addOrRemovePromoCode, appliedPromoCode };
}

/** Nothing for a wash that costs nothing, such as a member's. */
function getWashTypeId({ lines }: Invoice) {
  const line = lines.data.find(({ metadata }) => metadata.Type === EProductCategory.WashType);
  return line && line.amount > 0 && line.metadata.Id ? Number(line.metadata.Id) : null;
}

function getAddOnIds({ lines }: Invoice) {
  return lines.data.flatMap(({ metadata }) =>
    metadata.Type === EProductCategory.AddOn && metadata.Id ? [Number(metadata.Id)] : [],
  );
}
