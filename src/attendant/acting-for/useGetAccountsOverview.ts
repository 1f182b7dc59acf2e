import { useAccountOverviews } from '@/features/accounts/useAccountOverviews';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';

/** The list of accounts of the customer who is served. */
export function useGetAccountsOverview() {
  const { served } = useServed();
  const { impersontationHeadersReady } = useUserContextAttendantApp();
  return useAccountOverviews(impersontationHeadersReady ? served.customer?.userId : undefined);
}
