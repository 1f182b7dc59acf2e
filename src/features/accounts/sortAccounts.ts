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
  if (a === b) return 0;
  if (a === undefined) return 1;
  if (b === undefined) return -1;
  return a < b ? -1 : 1;
}
