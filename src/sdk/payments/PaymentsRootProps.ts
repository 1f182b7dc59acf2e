import type { PropsWithChildren } from 'react';

export type PaymentsRootProps = PropsWithChildren<{
  /** Empty as long as it isn't known. Nothing can be paid then. */
  publishableKey: string;
  /** The operator's own account with the payment provider. */
  accountId?: string | null;
  /** For Apple Pay. */
  merchantIdentifier: string;
}>;
