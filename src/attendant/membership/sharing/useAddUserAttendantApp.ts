import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useWhileServed } from '@/attendant/membership/useWhileServed';
import {
  type AddUsersModification,
  useAccountManagerUserEndpointsGlobal,
} from '@/features/memberships/useAccountManagerUserEndpointsGlobal';

/** Shares the customer's account with more people. */
export function useAddUserAttendantApp() {
  const { account } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { refreshUserAccountContext } = useUserContextAttendantApp();
  const { addUsers } = useAccountManagerUserEndpointsGlobal();
  const whileServed = useWhileServed();

  return async (modification: AddUsersModification) => {
    await whileServed(() => addUsers(account.external_id__c, modification));
    await whileServed(refreshUserAccountContext);
  };
}
