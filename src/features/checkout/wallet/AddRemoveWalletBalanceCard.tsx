import type { Invoice } from '@/common';
import { useWalletContext } from '@/features/wallet/WalletContext';
import { AddRemoveWalletBalanceButton } from './AddRemoveWalletBalanceButton';

type AddRemoveWalletBalanceCardProps = {
  invoice?: Pick<Invoice, 'amount_due' | 'status'> | null;
  /** While the invoice loads or changes. */
  loading: boolean;
  /** In cents; below 0 for what the wallet pays. */
  invoiceAppliedCredits: number;
  /** In cents. */
  amountDue: number;
};

/** Shown to customers who have something in their wallet and may choose when to spend it. */
export function AddRemoveWalletBalanceCard({
  invoice,
  loading,
  invoiceAppliedCredits,
  amountDue,
}: AddRemoveWalletBalanceCardProps) {
  const { canManageWallet, creditAvailable } = useWalletContext();
  const hasUse = amountDue > 0 || invoiceAppliedCredits < 0;
  return (
    invoice &&
    canManageWallet &&
    creditAvailable &&
    hasUse && (
      <AddRemoveWalletBalanceButton
        soloButton
        loading={loading}
        appliedCredits={invoiceAppliedCredits}
        amountDue={invoice.amount_due ?? 0}
        invoiceStatus={invoice.status ?? null}
      />
    )
  );
}
