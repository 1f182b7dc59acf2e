import { useBrandingContext } from '@/core';

/** Gives the name shown as an account's owner. Employees' accounts belong to the car wash, not to a person. */
export function usePrimaryAccountHolderNameGlobal(isEmployeeAccount: boolean) {
  const { info } = useBrandingContext();
  return (holderName: string) => (isEmployeeAccount ? (info?.name ?? '') : holderName);
}
