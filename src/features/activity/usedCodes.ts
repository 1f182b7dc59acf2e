import { KeptList } from '@/core';

/** A code that the customer has called used. */
export interface UsedCode {
  id: string;
  /** The call that tells the server. */
  path: string;
}

/** As long as the server may not have heard of it. It would give them to the customer as unused ones. */
export const usedCodes = new KeptList<UsedCode>('USED_CODES', ({ id }) => id);
