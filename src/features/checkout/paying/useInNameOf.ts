import { use } from 'react';
import { type ApiOptions, AuthContext } from '@/core';

/** A customer whose invoice is seen to, whomever the app serves by now. */
export interface InvoiceOwner {
  userId: string;
  accountId?: string;
}

/** Makes requests speak for the customer of an earlier sale. */
export function useInNameOf() {
  const { authUser } = use(AuthContext);

  return ({ userId, accountId }: InvoiceOwner): ApiOptions => ({
    overrideImpersonateUserId: userId === authUser?.getUsername() ? null : userId,
    overrideAccountIdHeader: accountId,
  });
}
