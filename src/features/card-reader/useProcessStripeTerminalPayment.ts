import { use } from 'react';
import { createPaymentIntentMetadata, type Invoice } from '@/common';
import { useOnChange } from '@/core';
import { useSettlement } from '@/features/checkout/paying/captured/useSettlement';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import { LocationContext } from '@/features/locations/LocationContext';
import type { CardReaderHandle } from '@/sdk/card-reader';
import { EProcessPaymentStatus } from './EProcessPaymentStatus';
import type { ProcessPaymentResult } from './ProcessPaymentResult';
import type { ReaderPayments } from './ReaderPayments';

/** Takes payments with the reader. What an earlier sale has left unsettled is settled at the start and after each. */
export function useProcessStripeTerminalPayment(reader: CardReaderHandle, payments: ReaderPayments) {
  const { owner, settle, settleAbandoned } = useSettlement();
  const site = use(LocationContext)?.currentLocation;

  useOnChange(() => settleAbandoned(), []);

  return async (
    metadata: Invoice['metadata'],
    invoice?: Invoice | null,
    isStillWanted?: IsStillWanted,
  ): Promise<ProcessPaymentResult> => {
    if (!invoice) return { status: EProcessPaymentStatus.Failed };
    const result = await payments.pay(invoice, {
      reader,
      metadata: site ? createPaymentIntentMetadata(metadata, invoice.id, site.location_code ?? '') : undefined,
      owner,
      settle,
      isStillWanted,
    });
    settleAbandoned(invoice.id);
    return result;
  };
}
