import { useState } from 'react';
import { EEndpointType, ELottieAnimations, ERemovePaymentMethodStatus, serverNow } from '@/common';
import { sendOnce, useApi, useErrorHandler, useFetchDataByKey, useLatestRequest, useModal } from '@/core';
import type { PaymentMethodsContextValue, RemovePaymentMethodResult } from './PaymentMethodsContext';
import { useFetchPaymentMethods } from './useFetchPaymentMethods';

/**
 * The saved cards of one customer, and what can be done with them. They go when another customer is meant. Without one
 * nothing is asked.
 */
export function usePaymentMethodsApi(
  customerId: string | null | undefined,
  refreshAccounts: () => Promise<unknown>,
  setPaymentMethodUpdatedAt?: (time: Date) => void,
) {
  const { post } = useApi(EEndpointType.User, 'payment');
  const handleError = useErrorHandler();
  const { lottieAnimation } = useModal();
  const fetchPaymentMethods = useFetchPaymentMethods();
  const { data, loading, isError, retry } = useFetchDataByKey(customerId, fetchPaymentMethods);
  const customers = useLatestRequest(customerId);
  const [updates, setUpdates] = useState(0);

  const track = <Answer>(update: Promise<Answer>) => {
    setUpdates(count => count + 1);
    return update.finally(() => setUpdates(count => count - 1));
  };

  /** Tells whether the server has made the change. The error is shown if not. */
  const change = async (path: string, body: Record<string, unknown>, failureMessage: string) => {
    const isSameCustomer = customers.join();
    try {
      await post(path, body);
    } catch (error) {
      handleError(error, failureMessage);
      return false;
    }
    if (isSameCustomer()) setPaymentMethodUpdatedAt?.(new Date(serverNow()));
    return true;
  };

  const changeDefault = async (paymentMethodId: string, updateAllSubscriptions: boolean) => {
    const body = { paymentMethodId, updateAllSubscriptions };
    if (!(await change('change-default-payment-method', body, 'Default payment method failed to update'))) return false;
    await retry();
    if (updateAllSubscriptions) await settle(refreshAccounts);
    return true;
  };

  const updateSubscription = async (subscriptionId: string, paymentMethodId: string) => {
    const body = { subscriptionId, paymentMethodId };
    const message = 'Subscription payment method could not be updated';
    if (!(await change('update-subscription-payment-method', body, message))) return false;
    await settle(refreshAccounts);
    return true;
  };

  const remove = async (paymentMethodId: string): Promise<RemovePaymentMethodResult> => {
    try {
      const result = await sendOnce<RemovePaymentMethodResult>(`remove ${paymentMethodId}`, {
        send: () => post('remove-payment-method', { paymentMethodId }),
        async find() {
          const { paymentMethods } = await fetchPaymentMethods();
          return paymentMethods.every(({ id }) => id !== paymentMethodId) && REMOVED;
        },
      });
      if (result.status !== ERemovePaymentMethodStatus.Failed) await retry();
      return result;
    } catch (error) {
      handleError(error, 'Payment method failed to be removed');
      return { status: ERemovePaymentMethodStatus.Failed };
    }
  };

  const updateSubscriptionPaymentMethod: PaymentMethodsContextValue['updateSubscriptionPaymentMethod'] = async (
    subscriptionId,
    paymentMethodId,
    showSuccess,
  ) => {
    const isUpdated = await track(updateSubscription(subscriptionId, paymentMethodId));
    if (isUpdated && showSuccess) {
      lottieAnimation({
        animation: ELottieAnimations.PaymentSuccessful,
        loop: false,
        animationHeight: 250,
        message: 'Your payment method for this plan has been updated',
        closeText: 'Got it',
        timeout: 2500,
      });
    }
    return isUpdated;
  };

  return {
    userPaymentInformation: data,
    isError,
    isUpdatingPayment: updates > 0,
    loadingUserPaymentInformation: loading || updates > 0,
    refreshUserPaymentInformation: retry,
    changeDefaultPaymentMethod: (paymentMethodId: string, updateAllSubscriptions: boolean) =>
      track(changeDefault(paymentMethodId, updateAllSubscriptions)),
    updateSubscriptionPaymentMethod,
    updatePaymentMethodBillingZip: (paymentMethodId: string, zipCode: string) =>
      change(
        'update-payment-method-zip',
        { paymentMethodId, zipCode },
        "Payment method's billing zip code failed to update",
      ),
    removePaymentMethod: (paymentMethodId: string) => track(remove(paymentMethodId)),
  };
}

const REMOVED = { status: ERemovePaymentMethodStatus.Success };

/** What follows a change doesn't undo it when it fails. */
async function settle(refresh: () => Promise<unknown>) {
  await refresh().catch(() => {
    // Reported.
  });
}
