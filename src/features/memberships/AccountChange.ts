import type { AccountContextRecord } from '@/core';
import type { AccountModificationResponse } from '@/features/accounts/AccountModificationResponse';

/** A change of the selected account as screens get it: the account as it is now, and how the change ended. */
export interface AccountChange<Data = unknown> {
  accountContext?: AccountContextRecord;
  responseData?: AccountModificationResponse<Data>;
}
