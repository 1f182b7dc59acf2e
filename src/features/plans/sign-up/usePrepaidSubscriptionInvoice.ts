import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Invoice } from '@/common';
import { useOnChange } from '@/core';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';

/** All that the invoice of a term that is paid at once depends on. */
export interface PrepaidPurchase {
  accountId: string;
  priceId: number;
  /** The site's external id. */
  locationId: string;
  purchaserZipCode: string;
  vehicleId?: number;
}

/** Holds one invoice at a time, and gives up each that is no longer needed: nobody else does. */
export function usePrepaidSubscriptionInvoice(selectedPriceId: number | undefined) {
  const { cleanUpInvoice } = useDiscardInvoice();
  const held = useRef<HeldInvoice>(undefined);
  const [invoice, setInvoice] = useState<Invoice>();

  const release = () => {
    // One that is still on its way goes when it is there.
    held.current?.invoice.then(cleanUpInvoice, () => {
      // Whoever asked for it knows.
    });
    held.current = undefined;
    setInvoice(undefined);
  };

  const setPrepaidSubscriptionInvoice = (changed: Invoice) => {
    // Another one may have taken its place while it was being changed.
    if (held.current?.invoiceId !== changed.id) return;
    held.current.invoice = Promise.resolve(changed);
    setInvoice(changed);
  };

  const requestPrepaidSubscriptionInvoice = (
    { accountId, priceId, locationId, purchaserZipCode, vehicleId }: PrepaidPurchase,
    create: () => Promise<Invoice>,
  ) => {
    const madeFor = [accountId, priceId, locationId, purchaserZipCode, vehicleId].join();
    if (held.current?.madeFor === madeFor) return held.current.invoice;

    release();
    const request: HeldInvoice = { madeFor, priceId, invoice: create() };
    held.current = request;
    request.invoice.then(
      made => {
        request.invoiceId = made.id;
        if (held.current === request) setInvoice(made);
      },
      () => held.current === request && release(),
    );
    return request.invoice;
  };

  const leave = useEffectEvent(release);
  useEffect(() => () => leave(), []);

  // The step that comes with another price may have asked for its invoice already.
  useOnChange(() => {
    if (held.current && held.current.priceId !== selectedPriceId) release();
  }, [selectedPriceId]);

  return { prepaidSubscriptionInvoice: invoice, setPrepaidSubscriptionInvoice, requestPrepaidSubscriptionInvoice };
}

interface HeldInvoice {
  madeFor: string;
  priceId: number;
  /** There, or on its way. */
  invoice: Promise<Invoice>;
  invoiceId?: string;
}
