import { useCounterInvoice } from '@/attendant/counter/useCounterInvoice';
import { useCounterSale } from '@/attendant/counter/useCounterSale';
import { EEndpointType, EPaymentTypeId, type Invoice } from '@/common';
import { useApi, useModal } from '@/core';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { useSaleAfterPayment } from '@/features/checkout/unclaimed/useSaleAfterPayment';
import { useClosestLocation } from '@/features/locations/useClosestLocation';

/** The products of a cart, their invoice, and the ways to pay it. The server's books hear of each sale once. */
export function useMerchandiseSale(items: { id: number; quantity: number }[], onSold: () => unknown) {
  const { post } = useApi(EEndpointType.User, 'merchandise');
  const { showError } = useModal();
  const locationId = useClosestLocation().closestLocation?.external_id__c ?? '';

  const holder = useCounterInvoice(async () =>
    items.length
      ? post<Invoice>('get-merchandise-invoice', { items, locationId, paymentType: EPaymentTypeId.Card })
      : undefined,
  );
  const sale = useSaleAfterPayment({
    invoice: holder.invoice,
    goods: { kind: 'merchandise', locationId },
    getPurchase: (invoiceId, options) =>
      post('create-merchandise-transaction-data', { invoiceId, locationId }, options),
    onSuccess: onSold,
    onError: showError,
    paymentError: PAYMENT_ERROR,
  });

  return {
    ...holder,
    ...useInvoiceGiftCards(holder),
    ...useCounterSale({ ...holder, sale, noInvoiceError: PAYMENT_ERROR, disableSavePaymentMethod: true }),
  };
}
