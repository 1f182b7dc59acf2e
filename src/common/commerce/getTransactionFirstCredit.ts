/** The transaction that first put value on a gift card, whatever the order of the list. */
export function getTransactionFirstCredit<T extends { amount_in_cents: number; created: string }>(
  transactions: readonly T[],
): T | undefined {
  return transactions
    .filter(transaction => transaction.amount_in_cents > 0)
    .sort((a, b) => Date.parse(a.created) - Date.parse(b.created))[0];
}
