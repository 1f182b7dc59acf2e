import { AccountsProvider } from '@/features/accounts/AccountsProvider';
import { AccountVehicleManagerProvider } from '@/features/garage/AccountVehicleManagerProvider';
import { AccountUserManagerProvider } from '@/features/memberships/AccountUserManagerProvider';
import { combineComponentsWithPerformanceLogging } from '@/ui';

/** The accounts of the signed-in customer, and what can be done with their vehicles and users. */
export const AccountProvider = combineComponentsWithPerformanceLogging(
  AccountsProvider,
  AccountVehicleManagerProvider,
  AccountUserManagerProvider,
);
