import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { type AccountVehicle, initializeContext } from '@/core';
import type { AccountOverview } from '@/features/accounts/AccountOverview';

interface CorrectCustomerContextValue {
  /** To whom the car's visit will belong. */
  selectedUser?: UserLookupResult;
  setSelectedUser: (user: UserLookupResult, options: { hideGuestVehicle: boolean }) => void;
  /** The cars of the selected user. The one by which staff found them comes first. Missing until they are loaded. */
  accountVehicles?: AccountVehicle[];
  vehiclesLoading: boolean;
  hideGuestVehicle: boolean;
  accounts?: AccountOverview[];
  /** The account that gets a new vehicle: one of their own, if they have any. Fails where the accounts can't be loaded. */
  findAccountId: () => Promise<string | undefined>;
}

export const [CorrectCustomerContext, useCorrectCustomerContext, CorrectCustomerContextProvider] =
  initializeContext<CorrectCustomerContextValue>('Select User Vehicle');
