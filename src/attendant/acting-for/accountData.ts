import type { AccountData } from '@/features/accounts/getAccountData';
import { NO_VALUE, useAccountDataGlobal } from '@/features/accounts/useAccountDataGlobal';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useVehicleContextAttendantApp } from './VehicleContextAttendantApp';

type Nullable<Data> = { [Field in keyof Data]: Data[Field] | null };

/** The account of the customer who is served, as seen with their car. */
export function useAccountDataAttendantApp() {
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();
  return useAccountDataGlobal(
    impersonatedUserZudContext?.accountContext,
    impersonatedUserZudContext?.mobileUser,
    vehicleId,
  );
}

/** For screens that are only there for a customer. */
export function useAccountDataUnsafeIfNoContextAttendantApp() {
  const data = useAccountDataAttendantApp();
  if (data === NO_VALUE) throw new Error('No account data available');
  return data;
}

/** For screens that are there without a customer too: every field is then empty. */
export function useAccountDataNullableAttendantApp(): Nullable<AccountData> {
  const data = useAccountDataAttendantApp();
  return data === NO_VALUE ? NO_DATA : data;
}

export function getAttendantAccountDataValueSafe<Field extends keyof AccountData>(
  data: AccountData | typeof NO_VALUE,
  field: Field,
) {
  return data === NO_VALUE ? null : data[field];
}

const NO_DATA = new Proxy({} as Nullable<AccountData>, { get: () => null });
