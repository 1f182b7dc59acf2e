import { type PropsWithChildren, use, useEffect } from 'react';
import {
  AuthContext,
  USE_DEFAULT_ACCOUNT_HEADER,
  useFetchDataByKey,
  useNeedsAssistanceContext,
  useOwnedState,
  useRetryWhileMissing,
  useUserImpersonation,
} from '@/core';
import { setReportedUser } from '@/sdk/error-reports/setReportedUser';
import { AttendantContextProvider } from './AttendantContext';
import { useGetMe } from './useGetMe';

/** The staff member, asked for as nobody else: whomever they serve, their own name, chat and employee record stay. */
export function AttendantProvider({ children }: PropsWithChildren) {
  const { authUser } = use(AuthContext);
  const { impersonatingUserId } = useUserImpersonation();
  const { setNeedsAssistanceUser } = useNeedsAssistanceContext();
  const getMe = useGetMe();
  const loader = useFetchDataByKey(
    authUser?.getUsername(),
    () => getMe({ overrideImpersonateUserId: null, overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER }),
    { followsAccount: false },
  );
  // All day long what staff do is noted under their name.
  useRetryWhileMissing(loader);
  const [paymentMethodUpdatedAt, setPaymentMethodUpdatedAt] = useOwnedState<Date | undefined>(
    impersonatingUserId,
    undefined,
  );

  const mobileUser = loader.data?.mobileUser;
  useEffect(() => {
    setNeedsAssistanceUser(mobileUser);
    return () => setNeedsAssistanceUser(undefined);
  }, [mobileUser, setNeedsAssistanceUser]);
  // Whoever came with a PIN has passed no other place that names them.
  useEffect(() => setReportedUser(mobileUser?.email__c), [mobileUser?.email__c]);

  return (
    <AttendantContextProvider
      value={{
        attendantZudContext: loader.data ?? undefined,
        refreshAttendantContext: () => loader.retry(),
        paymentMethodUpdatedAt,
        setPaymentMethodUpdatedAt,
      }}
    >
      {children}
    </AttendantContextProvider>
  );
}
