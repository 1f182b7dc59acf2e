import type { SandboxData } from '@sandbox/data/createData';
import { inDays } from '@sandbox/data/inDays';
import { nextId } from '@sandbox/data/nextId';
import { ETransactionTypeKey, EWalletTransactionCategory } from '@/common';
import type { WalletTransaction } from '@/features/wallet/WalletTransaction';

type SandboxWalletTransaction = WalletTransaction & { id: number; userId: string };

/** How Fay Milligan came by her balance, the latest last. */
export function createWalletTransactions(): SandboxWalletTransaction[] {
  return [
    {
      id: 1,
      userId: 'user-family',
      category: EWalletTransactionCategory.GiftCardRedemption,
      amount: 25,
      endingBalance: 25,
      date: inDays(-40),
    },
    {
      id: 2,
      userId: 'user-family',
      category: EWalletTransactionCategory.ApplyToInvoice,
      invoiceType: ETransactionTypeKey.OnSiteWash,
      amount: -12.5,
      endingBalance: 12.5,
      date: inDays(-28),
    },
  ];
}

export function changeWallet(
  { walletCents, walletTransactions }: Pick<SandboxData, 'walletCents' | 'walletTransactions'>,
  userId: string,
  cents: number,
  reason: Pick<WalletTransaction, 'category' | 'invoiceType'>,
) {
  const balance = (walletCents[userId] ?? 0) + cents;
  walletCents[userId] = balance;
  if (!cents) return;
  walletTransactions.push({
    ...reason,
    id: nextId(walletTransactions),
    userId,
    amount: cents / 100,
    endingBalance: balance / 100,
    date: new Date().toISOString(),
  });
}
