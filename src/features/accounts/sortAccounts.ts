import { compareTexts } from '@/common';

/** By name, in the order of character codes. Accounts without a name come last. */
export function sortAccounts<Account extends { name?: string | null }>(accounts: Account[], toKey = ignoreCase) {
  return accounts
    .map(account => ({ account, key: account.name == null ? undefined : toKey(account.name) }))
    .sort((a, b) => compare(a.key, b.key))
    .map(({ account }) => account);
}

function ignoreCase(name: string) {
  return name.trim().toLowerCase();
}

function compare(a?: string, b?: string) {
  if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
  return compareTexts(a, b);
}
