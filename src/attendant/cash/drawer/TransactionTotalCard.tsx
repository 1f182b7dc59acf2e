import { toCurrency } from '@/common';
import { ZudCard, ZudContainer, ZudDivider, ZudText } from '@/ui';
import type { DrawerTransactions } from './drawerDetails';

/** What has changed the drawer's balance since it was opened. */
export function TransactionTotalCard({ transactions }: { transactions: DrawerTransactions }) {
  return (
    <ZudCard padding={4} gap={3}>
      <ZudText.BodyLg color="text" fontWeight="bold">
        Transaction Total
      </ZudText.BodyLg>
      <TransactionRow label="Opening Balance" cents={transactions.openingBalanceInCents} />
      <TransactionRow isChange label="Cash Sales" cents={transactions.cashSalesInCents} />
      <TransactionRow isChange label="Cash Withdrawals" cents={transactions.cashWithdrawalsInCents} />
      <TransactionRow isChange label="Cash Deposits" cents={transactions.depositsInCents} />
      <TransactionRow isChange label="Petty Cash" cents={transactions.pettyCashInCents} />
      <TransactionRow isChange label="Customer Refunds" cents={transactions.refundsInCents} />
      <TransactionRow isChange label="Make Change" cents={transactions.makeChangeInCents} />
      <TransactionRow isChange label="Adjustments" cents={transactions.adjustmentsInCents} />
      <ZudDivider />
      <TransactionRow isChange label="Net Cash Change" cents={transactions.netCashChangeInCents} />
      <ZudDivider />
      <TransactionRow label="Expected Current Balance" cents={transactions.expectedCurrentBalanceInCents} />
    </ZudCard>
  );
}

interface TransactionRowProps {
  label: string;
  cents: number;
  /** Shown with its sign, in green or red. */
  isChange?: boolean;
}

function TransactionRow({ label, cents, isChange = false }: TransactionRowProps) {
  const sign = isChange && cents > 0 ? '+' : '';
  const color = !isChange || cents === 0 ? 'text' : cents > 0 ? 'successDark' : 'errorDark';
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
      <ZudText.BodyMd color="text">{label}</ZudText.BodyMd>
      <ZudText.BodyMd color={color} fontWeight="bold">
        {`${sign}${toCurrency(cents)}`}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
