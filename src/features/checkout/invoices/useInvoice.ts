import { use, useEffect, useRef, useState } from 'react';
import { EInvoiceStatus, type Invoice, isPaid } from '@/common';
import {
  askAfterFailure,
  ConnectionError,
  ErrorUtility,
  useFetchDataWithDependencies,
  useModal,
  useOnReturn,
} from '@/core';
import { findCapturedPayment } from '@/features/checkout/paying/captured/capturedPayments';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import type { IsStillWanted, PaymentResult } from '@/features/checkout/paying/PaymentWay';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { type InvoicePayment, usePaymentIntents } from '@/features/checkout/paying/usePaymentIntents';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { BottomSheetContext } from '@/ui';
import { CheckoutOutdatedError } from './CheckoutOutdatedError';
import { describeMissing } from './describeMissing';
import { InvoiceBusyError } from './InvoiceBusyError';
import type { InvoiceHolder, WalletSwitch } from './InvoiceHolder';
import { isOutdated } from './isOutdated';
import { useDiscardInvoice } from './useDiscardInvoice';
import { useInvoiceEndpoints } from './useInvoiceEndpoints';
import { useVoidInvoiceOnUnmount } from './useVoidInvoiceOnUnmount';

/**
 * Holds the invoice of a checkout. `loader` creates or names it. Unless told otherwise the invoice is given up when the
 * screen goes before it is paid.
 */
export function useInvoice(
  loader: () => Promise<Invoice | null | undefined>,
  usesWalletBalance = true,
  { voidInvoiceOnUnmount = true, dependencies = NO_DEPENDENCIES, isStillWanted, onOutdated }: InvoiceOptions = {},
): InvoiceHolder {
  const setInvoiceToVoid = useVoidInvoiceOnUnmount();
  const { cleanUpInvoice } = useDiscardInvoice();
  const loadedAt = useRef(0);
  const loadInvoice = async () => {
    const loaded = await loader();
    if (!loaded) return null;
    loadedAt.current = Date.now();
    // Here too, for an invoice that comes when the screen has gone.
    if (voidInvoiceOnUnmount) setInvoiceToVoid(loaded, cleanUpInvoice);
    return invoicePayments.latest(loaded);
  };
  // An invoice stays that of the customer it was made for. Another account must not make a second one.
  const { data, loading, error, setData, retry } = useFetchDataWithDependencies(loadInvoice, dependencies, {
    followsAccount: false,
  });
  const { applyWalletBalanceToInvoice, getInvoiceById } = useInvoiceEndpoints();
  const payments = usePaymentIntents();
  const [walletSwitch, setWalletSwitch] = useState<WalletSwitch>({ useWalletBalance: usesWalletBalance });
  const [isChanging, setIsChanging] = useState(false);
  const isBusy = useRef(false);
  const { showError } = useModal();
  const { closeBottomSheetModal } = use(BottomSheetContext);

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

  /** Only the answer may be lost, or the server late. What is shown has to be what will be charged. */
  const findMadeChange = async (failure: unknown) => {
    const find = async () => {
      const present = data && (await getInvoiceById(data.id));
      return present && describeSums(present) !== describeSums(data) && present;
    };
    // Gift cards have words of their own for it.
    const lost = [failure, (failure as Error).cause].find(error => error instanceof ConnectionError);
    const changed = await askAfterFailure(lost ?? failure, find).catch(() => undefined);
    if (changed) return changed;
    throw failure;
  };

  const modifyInvoice = async (change: () => Promise<Invoice>) => {
    if (isBusy.current) throw new InvoiceBusyError();
    setIsChanging(true);
    await runAlone(async () => {
      // The sum must stay what the card reader has taken.
      const captured = data && (await findCapturedPayment(data.id));
      if (captured) throw new PaymentUncertainError(captured.paymentIntentId);
      hold(await change().catch(findMadeChange));
    }).finally(() => setIsChanging(false));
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

  /** The invoice, unless it has lain open too long. Then it ends, or turns out to be paid. */
  const findPayable = async (held: Invoice) => {
    // What a card reader has taken is settled by the next payment.
    if (isPaid(held) || !isOutdated(loadedAt.current) || (await findCapturedPayment(held.id))) return held;
    const present = await getInvoiceById(held.id, { handleError: describeMissing });
    if (isPaid(present)) {
      hold(present);
      return present;
    }
    // A card reader's sheet would go on with this invoice.
    closeBottomSheetModal();
    if (onOutdated) onOutdated();
    else {
      await cleanUpInvoice(held);
      setData(null);
      retry();
    }
    throw new CheckoutOutdatedError();
  };

  useOnReturn(() => {
    if (!data || isBusy.current || !isOutdated(loadedAt.current)) return;
    setIsChanging(true);
    runAlone(() => findPayable(data))
      .catch(error => {
        // Without a connection, the next payment asks again.
        if (error instanceof CheckoutOutdatedError) showError(error.message);
      })
      .finally(() => setIsChanging(false));
  });

  const pay = async (start: (payment: InvoicePayment) => Promise<PaymentResult>) => {
    if (!data) throw new Error('Cannot call pay invoice if no invoice exists');
    if (isBusy.current) return { status: EPaymentSheetStatus.Canceled, invoice: data };

    return runAlone(async () => {
      const invoice = await findPayable(data);
      const payment = await start({
        invoice,
        onChange: hold,
        // A card reader may have waited for its card all night.
        isStillWanted: async () => !isOutdated(loadedAt.current) && (!isStillWanted || isStillWanted()),
      });
      if (payment.status === EPaymentSheetStatus.Canceled) await findPayable(payment.invoice);
      return payment;
    }).catch(cause => ErrorUtility.throwError(describeFailure(cause)));
  };

  return {
    invoice: data,
    loading: loading || isChanging,
    error,
    modifyInvoice,
    refreshInvoice: retry,
    useWalletBalance: walletSwitch,
    setUseWalletBalance,
    payBy: way => pay(payment => payments.payInvoice(payment, way)),
    payInvoice: (paymentSheetParams, overrideLocation) =>
      pay(payment => payments.payInvoiceWithPaymentSheet({ ...payment, paymentSheetParams, overrideLocation })),
  };
}

interface InvoiceOptions {
  voidInvoiceOnUnmount?: boolean;
  /** Each change of one loads anew. The invoice stays meanwhile. */
  dependencies?: readonly unknown[];
  /** Asked before the invoice is paid, in whichever way. */
  isStillWanted?: IsStillWanted;
  /**
   * Begins anew where the invoice has lain open too long, and gives it up. Without this it is given up, and another one
   * loaded.
   */
  onOutdated?: () => unknown;
}

const NO_DEPENDENCIES: unknown[] = [];

function describeFailure(cause: unknown) {
  if (cause instanceof PaymentNotice) return cause;
  // Nothing is wrong with the card, and whoever tries again pays.
  if (cause instanceof ConnectionError) return new PaymentNotice(cause.message, { cause });
  return new Error(PAYMENT_ERROR, { cause });
}

const describeSums = ({ total, amount_due, lines }: Invoice) =>
  [total, amount_due, ...lines.data.map(({ amount }) => amount)].join();
