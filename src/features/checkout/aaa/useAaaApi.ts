import { EEndpointType } from '@/common';
import { ApiUtility, type RequestFailure, useApi } from '@/core';

/** A number that the motor club knows, and what it is worth here. */
export interface AaaMembershipAnswer {
  /** The code that gives the members' discount. */
  promoCode: string;
}

/** A membership of the motor club that the user has given before. */
export interface AaaMembership {
  /** The plan that has its discount. */
  stripe_subscription_id?: string | null;
}

export function useAaaApi() {
  const { post } = useApi(EEndpointType.User, 'aaa');
  return {
    /** A refused number is an answer, no failure. */
    tryAddMembership: (aaaMembershipNumber: string, isWash: boolean) =>
      post<AaaMembershipAnswer | RequestFailure>(
        'try-add-membership',
        { aaaMembershipNumber, isWash },
        { handleError: ApiUtility.createHandleError() },
      ),
    getMemberships: () => post<AaaMembership[]>('get-memberships'),
  };
}
