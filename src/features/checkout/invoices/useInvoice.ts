import { useEffect, useRef, useState } from 'react';
import { EInvoiceStatus, type Invoice } from '@/common';
import { ErrorUtility, useFetchDataWithDependencies } from '@/core';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import type { PaymentSheetParams } from '@/features/checkout/paying/PaymentSheetResult';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { usePaymentIntents } from '@/features/checkout/paying/usePaymentIntents';
import type { Site } from '@/features/locations/Site';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { InvoiceBusyError } from './InvoiceBusyError';
import type { InvoiceHolder, WalletSwitch } from './InvoiceHolder';
import { useInvoiceEndpoints } from './useInvoiceEndpoints';
import { useVoidInvoiceOnUnmount } from './useVoidInvoiceOnUnmount';

/**
 * Holds the invoice of a checkout. `loader` creates or names it. Unless told otherwise the invoice is given up when the
 * screen goes before it is paid.
 */
export function useInvoice(
  loader: () => Promise<Invoice | null | undefined>,
  usesWalletBalance = true,
  { voidInvoiceOnUnmount = true, dependencies = NO_DEPENDENCIES }: InvoiceOptions = {},
): InvoiceHolder {
  const setInvoiceToVoid = useVoidInvoiceOnUnmount();
  const loadInvoice = async () => {
    const loaded = await loader();
    if (!loaded) return null;
    // Here too, for an invoice that comes when the screen has gone.
    if (voidInvoiceOnUnmount) setInvoiceToVoid(loaded);
    return invoicePayments.latest(loaded);
  };
  // An invoice stays that of the customer it was made for. Another account must not make a second one.
  const { data, loading, error, setData, retry } = useFetchDataWithDependencies(loadInvoice, dependencies, {
    followsAccount: false,
  });
  const { applyWalletBalanceToInvoice } = useInvoiceEndpoints();
  const { payInvoiceWithPaymentSheet } = usePaymentIntents();
  const [walletSwitch, setWalletSwitch] = useState<WalletSwitch>({ useWalletBalance: usesWalletBalance });
  const [isChanging, setIsChanging] = useState(false);
  const isBusy = useRef(false);

  useEffect(() => {
    if (voidInvoiceOnUnmount) setInvoiceToVoid(data);
  }, [voidInvoiceOnUnmount, setInvoiceToVoid, data]);

  /** Unless another invoice has taken its place meanwhile. */
  const hold = (changed: Invoice) => setData(held => (held && data && held.id !== data.id ? held : changed));

  /** A change and a payment of the same invoice never run side by side. */
  const runAlone = <Result>(work: () => Promise<Result>) => {
    isBusy.current = true;
    return work().finally(() => {
      isBusy.current = false;
    });
  };

  const modifyInvoice = async (change: () => Promise<Invoice>) => {
    if (isBusy.current) throw new InvoiceBusyError();
    setIsChanging(true);
    await runAlone(async () => hold(await change())).finally(() => setIsChanging(false));
  };

  const setUseWalletBalance = async (next: WalletSwitch) => {
    if (next.useWalletBalance === walletSwitch.useWalletBalance) return;
    setWalletSwitch(next);
    if (data?.status !== EInvoiceStatus.Draft && data?.status !== EInvoiceStatus.Open) return;

    const action = next.useWalletBalance ? 'add' : 'remove';
    await modifyInvoice(() => applyWalletBalanceToInvoice({ invoiceID: data.id, action })).catch(() => {
      // The switch shows what the invoice still says.
      setWalletSwitch(walletSwitch);
    });
  };

  const payInvoice = async (paymentSheetParams?: PaymentSheetParams, overrideLocation?: Site | null) => {
    if (!data) throw new Error('Cannot call pay invoice if no invoice exists');
    if (isBusy.current) return { status: EPaymentSheetStatus.Canceled, invoice: data };

    return runAlone(() =>
      payInvoiceWithPaymentSheet({ invoice: data, paymentSheetParams, overrideLocation, onChange: hold }),
    ).catch(cause =>
      ErrorUtility.throwError(cause instanceof PaymentUncertainError ? cause : new Error(PAYMENT_ERROR, { cause })),
    );
  };

  return {
    invoice: data,
    loading: loading || isChanging,
    error,
    modifyInvoice,
    refreshInvoice: retry,
    useWalletBalance: walletSwitch,
    setUseWalletBalance,
    payInvoice,
  };
}

interface InvoiceOptions {
  voidInvoiceOnUnmount?: boolean;
  /** Each change of one loads anew. The invoice stays meanwhile. */
  dependencies?: readonly unknown[];
}

const NO_DEPENDENCIES: unknown[] = [];
