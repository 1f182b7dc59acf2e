import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import { AccountVehicleManagerProvider } from '@/customer/garage/AccountVehicleManagerProvider';
import { AccountUserManagerProvider } from '@/customer/memberships/AccountUserManagerProvider';
import { combineComponentsWithPerformanceLogging } from '@/ui';

/** The accounts of the signed-in customer, and what can be done with their vehicles and users. */
export const AccountProvider = combineComponentsWithPerformanceLogging(
  AccountsProvider,
  AccountVehicleManagerProvider,
  AccountUserManagerProvider,
);
