import { type PropsWithChildren, type SetStateAction, use, useState } from 'react';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { useGetMe } from '@/attendant/staff/useGetMe';
import {
  ApiContext,
  USE_DEFAULT_ACCOUNT_HEADER,
  useBrandingContext,
  useFetchDataByKey,
  useIsUserGuest,
  useUserImpersonation,
  type ZudUserContextRecord,
} from '@/core';
import { isSameCustomer, type ServedCustomer, type ServeOptions } from './Served';
import { useServed } from './ServedContext';
import { ServedProvider } from './ServedProvider';
import { UserContextProviderAttendantApp } from './UserContextAttendantApp';

/** Whom staff serve at the lane. */
export function UserProviderAttendantApp({ children }: PropsWithChildren) {
  return (
    <ServedProvider>
      <CustomerProvider>{children}</CustomerProvider>
    </ServedProvider>
  );
}

function CustomerProvider({ children }: PropsWithChildren) {
  const { accountIdHeader } = use(ApiContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { attendantZudContext } = useAttendantContext();
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  const isGuest = useIsUserGuest(impersonatingUserId);
  const { served, getServed, serve } = useServed();
  const { customer } = served;

  const impersontationHeadersReady =
    impersonatingUserId === customer?.userId && accountIdHeader === (customer?.accountId ?? USE_DEFAULT_ACCOUNT_HEADER);

  const loader = useCustomerLoader(impersontationHeadersReady ? customer : undefined);
  const { context } = loader;

  const belongsToHeaders =
    impersonatingUserId === context?.mobileUser.external_id__c &&
    [USE_DEFAULT_ACCOUNT_HEADER, context?.accountContext.account.external_id__c].includes(accountIdHeader);

  /** The same customer keeps the sale that has begun. */
  const setImpersonateHeaders = (next: ServedCustomer | undefined, options?: ServeOptions) =>
    serve(next, { goesOn: next?.userId === getServed().customer?.userId, ...options });

  return (
    <UserContextProviderAttendantApp
      value={{
        impersonatedUserZudContext: context,
        apiUserZudContext: context ?? attendantZudContext,
        isGuest,
        hasAccount: !!customer && !isGuest,
        loading: loader.loading,
        isError: loader.isError,
        refreshUserAccountContext: loader.retry,
        impersontationHeadersReady,
        impersonationComplete: impersontationHeadersReady && belongsToHeaders,

        setImpersonateHeaders,
        selectAccount(accountId) {
          const userId = getServed().customer?.userId;
          if (!userId) throw new Error('Cannot select account without impersonating user');
          setImpersonateHeaders({ userId, accountId });
        },
        impersonateByContext(found, options) {
          const next = toCustomer(found);
          loader.hold(next, found);
          setImpersonateHeaders(next, options);
        },
        impersonateGuest(options) {
          // Where the tenant has none, the app acts for nobody.
          if (guestUserId) setImpersonateHeaders({ userId: guestUserId }, options);
          else if (getServed().customer) serve(undefined, options);
        },
        serveNextGuest: () =>
          serve(guestUserId ? { userId: guestUserId } : undefined, { vehicleId: null, sessionId: null }),
        setImpersonatedUserContext: loader.change,
      }}
    >
      {children}
    </UserContextProviderAttendantApp>
  );
}

function toCustomer({ mobileUser, accountContext }: ZudUserContextRecord): ServedCustomer {
  return { userId: mobileUser.external_id__c, accountId: accountContext.account.external_id__c };
}

/** Never gives the data of anybody else than the customer it's called with. */
function useCustomerLoader(customer?: ServedCustomer) {
  const getMe = useGetMe();
  const key = customer && [customer.userId, customer.accountId].join(' ');
  const { data, loading, isError, retry, setData } = useFetchDataByKey(key, () => getMe(), { followsAccount: false });
  const [given, setGiven] = useState<{ customer: ServedCustomer; context: ZudUserContextRecord }>();
  const givenContext = customer && isSameCustomer(given?.customer, customer) ? given?.context : undefined;

  return {
    context: data ?? givenContext,
    loading,
    isError,
    retry,
    /** Until the server's answer is there. */
    hold: (owner: ServedCustomer, context: ZudUserContextRecord) => setGiven({ customer: owner, context }),
    change: (action: SetStateAction<ZudUserContextRecord | undefined>) =>
      setData(held => {
        const present = held ?? givenContext;
        return (action instanceof Function ? action(present) : action) ?? null;
      }),
  };
}
