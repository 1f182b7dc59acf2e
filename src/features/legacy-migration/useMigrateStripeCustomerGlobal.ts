import { ApiUtility, EEndpointType, ErrorUtility, useApi } from '@/core';

/**
 * Gives the step that hands the cards, which a member has saved in the earlier system, to their user on the platform.
 * It never fails: whoever has no card afterwards saves one with the payment.
 */
export function useMigrateStripeCustomerGlobal(refresh: () => Promise<unknown>) {
  const { post } = useApi(EEndpointType.User, 'migrate-stripe-customer');

  return async (posPlanImportId: number) => {
    try {
      // A refusal is an answer too.
      await post('migrate', { posPlanImportId }, { handleError: ApiUtility.createHandleError() });
      await refresh();
    } catch (error) {
      ErrorUtility.captureError(error);
    }
  };
}
