import { useEffect, useEffectEvent, useRef } from 'react';
import { type Invoice, isPaid } from '@/common';
import { useOnChange, useOwnedState } from '@/core';
import { describeMissing } from '@/features/checkout/invoices/describeMissing';
import { isOutdated } from '@/features/checkout/invoices/isOutdated';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';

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
export function usePrepaidSubscriptionInvoice(owner: unknown, selectedPriceId: number | undefined) {
  const { cleanUpInvoice } = useDiscardInvoice();
  const { getInvoiceById } = useInvoiceEndpoints();
  const held = useRef<HeldInvoice>(undefined);
  const [invoice, setInvoice] = useOwnedState<Invoice | undefined>(owner, undefined);

  /** An invoice that is still on its way goes when it is there. */
  const giveUp = (request: HeldInvoice) => getMade(request).then(request.cleanUp);

  const release = () => {
    if (held.current) giveUp(held.current);
    held.current = undefined;
    setInvoice(undefined);
  };

  const setPrepaidSubscriptionInvoice = (changed: Invoice) => {
    // Another invoice may have taken this one's place while it was being changed.
    if (held.current?.invoiceId !== changed.id) return;
    held.current.invoice = Promise.resolve(changed);
    setInvoice(changed);
  };

  /** Whoever has moved on after paying, or while they pay, keeps what they have paid. */
  const replace = async (before: HeldInvoice, create: () => Promise<Invoice>) => {
    const present = await getMade(before);
    const outcome = present && (await invoicePayments.findOutcome(present, getInvoiceById));
    // Hours later it may be paid without a word.
    const latest =
      outcome && isOutdated(before.madeAt)
        ? await getInvoiceById(outcome.id, { handleError: describeMissing })
        : outcome;
    if (latest && isPaid(latest)) return latest;

    const made = await create();
    giveUp(before);
    return made;
  };

  const requestPrepaidSubscriptionInvoice = (purchase: PrepaidPurchase, create: () => Promise<Invoice>) => {
    const before = held.current;
    const isSamePlan = before && describePlan(before.purchase) === describePlan(purchase);
    const isSamePlace = before && describePlace(before.purchase) === describePlace(purchase);
    if (isSamePlan && isSamePlace && !isOutdated(before.madeAt)) return before.invoice;

    if (!isSamePlan) release();
    const sale = { purchase, madeAt: Date.now(), owner, cleanUp: cleanUpInvoice };
    const request: HeldInvoice = isSamePlan
      ? { ...sale, invoice: replace(before, create), replaces: before }
      : { ...sale, invoice: create() };
    held.current = request;
    request.invoice.then(
      made => {
        request.invoiceId = made.id;
        if (held.current === request) setInvoice(made);
      },
      () => {
        // Whoever asked for the invoice knows that it failed. The next request begins with what there was.
        if (held.current === request) held.current = request.replaces;
      },
    );
    return request.invoice;
  };

  const leave = useEffectEvent(release);
  useEffect(() => () => leave(), []);

  // The step that comes with another price may have asked for its invoice already.
  useOnChange(() => {
    const { current } = held;
    if (current && (current.purchase.priceId !== selectedPriceId || !Object.is(current.owner, owner))) release();
  }, [selectedPriceId, owner]);

  return { prepaidSubscriptionInvoice: invoice, setPrepaidSubscriptionInvoice, requestPrepaidSubscriptionInvoice };
}

interface HeldInvoice {
  owner: unknown;
  /** In the name of whom the invoice was made for: by then the app may serve somebody else. */
  cleanUp: ReturnType<typeof useDiscardInvoice>['cleanUpInvoice'];
  purchase: PrepaidPurchase;
  /** In milliseconds since the epoch. */
  madeAt: number;
  /** There, or on its way. */
  invoice: Promise<Invoice>;
  /** Missing until the invoice is there. */
  invoiceId?: string;
  /** The invoice before: still there where this one couldn't be made. */
  replaces?: HeldInvoice;
}

const getMade = ({ invoice, replaces }: HeldInvoice): Promise<Invoice | undefined> =>
  invoice.catch(() => replaces && getMade(replaces));

const describePlan = ({ accountId, priceId, vehicleId }: PrepaidPurchase) => [accountId, priceId, vehicleId].join();

/** The place decides about the tax. */
const describePlace = ({ locationId, purchaserZipCode }: PrepaidPurchase) => [locationId, purchaserZipCode].join();
