import { formatCurrency } from '@/common';
import { ZudDivider } from '@/ui';
import { CashModalRow } from './CashModalRow';

/** The amounts are in dollars. */
export function CashModalCompleteContent({ total, cashReceived }: { total: number; cashReceived: number }) {
  return (
    <>
      <CashModalRow label="Total Due" value={formatCurrency(total)} />
      <CashModalRow label="Cash Received" value={formatCurrency(cashReceived)} />
      <ZudDivider />
      <CashModalRow label="Change For Customer" value={formatCurrency(cashReceived - total)} isSum />
    </>
  );
}
