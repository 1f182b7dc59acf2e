import { type ComponentType, createContext, type ReactNode } from 'react';
import type { Invoice } from '@/common';
import { useOnChange } from '@/core';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';

/**
 * What a checkout has only at the counter of a site: cash drawers, receipts and a card reader. The attendant app hands it
 * down.
 */
export interface Counter {
  /** Staff sell here. Whoever is signed in isn't the customer, also while nobody is served. */
  isStaffed?: boolean;
  CashEligibleCheckoutWrapper: ComponentType<CashEligibleCheckoutProps>;
  AttendantModeTextReceiptModal: ComponentType<CounterReceiptProps>;
  /** Stands in the app's sheet. Where there is no reader the card is typed in. */
  PayInvoiceWithTerminalBottomSheet?: ComponentType<ReaderPaymentProps>;
}

/** Takes the customer's card with the reader, by `payBy`. */
export interface ReaderPaymentProps extends Pick<InvoiceHolder, 'payBy'> {
  invoice: Invoice;
  /** For a card that is typed in. */
  handleManualPayment: () => Promise<unknown>;
  handlePaymentWithReader: (outcome: ReaderPaymentOutcome) => unknown;
}

export interface ReaderPaymentOutcome {
  status: EPaymentSheetStatus;
  paymentIntentId?: string | null;
  /** The paid one. */
  invoice?: Invoice | null;
  paymentCard?: PaymentCard | null;
  /** Why the card was refused. */
  code?: string | null;
  declineCode?: string | null;
}

/** Lets the customer choose between cash and card where cash can be taken. */
export interface CashEligibleCheckoutProps {
  /** In dollars. */
  total: number;
  loading: boolean;
  invoice: Invoice | null | undefined;
  onCardPayment: () => unknown;
  onCashPayment: OnCashPayment;
  /** The drawer that is taken without asking while it is open. */
  preferredCashDrawerId?: number | null;
  renderChildContent: (actions: {
    handleCheckout: () => unknown;
    handleCashSelected: () => void;
    canPayWithCash: boolean;
  }) => ReactNode;
}

/** The amounts are in dollars. */
export type OnCashPayment = (
  cashReceived: number,
  change: number,
  cashDrawerId: number,
  cashDrawerOpeningEventId: number | undefined,
) => unknown;

export interface CounterReceiptProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  invoice: Invoice;
  /** What was sold, which decides the words of the message. */
  receiptType: number;
  /** The card that was read at the counter. */
  paymentCard?: PaymentCard | null;
  /** Of the customer who has bought it, where the app serves somebody else by now. */
  isGuestMode?: boolean;
  defaultPhoneNumber?: string | null;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  /** Of whoever has sold the goods, where that isn't the one who is signed in. */
  attendantFirstName?: string;
  /** Hears of the number that the receipt goes to, as it was typed. */
  setPhoneNumber?: (phoneNumber: string) => void;
  onReceiptSent: () => unknown;
  /** The customer wants none. */
  onCancel: () => unknown;
}

function CardCheckout({ invoice, onCardPayment, renderChildContent }: CashEligibleCheckoutProps) {
  return renderChildContent({
    handleCheckout: () => (invoice ? onCardPayment() : undefined),
    handleCashSelected() {},
    canPayWithCash: false,
  });
}

/** The sale goes on as if the customer wanted none. */
function NoReceipt({ visible, onCancel }: CounterReceiptProps) {
  useOnChange(() => {
    if (visible) onCancel();
  }, [visible]);
  return null;
}

export const CounterContext = createContext<Counter>({
  CashEligibleCheckoutWrapper: CardCheckout,
  AttendantModeTextReceiptModal: NoReceipt,
});
