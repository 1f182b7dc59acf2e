import { type PropsWithChildren, use } from 'react';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { CashEligibleCheckoutWrapper } from './cash/CashEligibleCheckoutWrapper';
import { AttendantModeTextReceiptModal } from './receipts/AttendantModeTextReceiptModal';

/** Gives the checkouts what staff have at the counter, beside the card reader. */
export function CounterProvider({ children }: PropsWithChildren) {
  return (
    <CounterContext
      value={{ ...use(CounterContext), isStaffed: true, CashEligibleCheckoutWrapper, AttendantModeTextReceiptModal }}
    >
      {children}
    </CounterContext>
  );
}
