import { useWatch } from 'react-hook-form';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { useFetchWhenTyped } from '@/attendant/lookup/useFetchWhenTyped';
import { useWithoutGuests } from '@/attendant/lookup/useWithoutGuests';
import { useAttendantUserLookupApi } from '@/core';

// Each looks for what stands in its fields of the form around it.

export function useLookupUserFromUserInfo() {
  const withoutGuests = useWithoutGuests();
  const search = useField('userInfo');
  const { users, ...lookup } = useLookup('lookup-users-by-user-info', search && { search });
  return { ...lookup, users: users && withoutGuests(users) };
}

export function useLookupUsersFromLicensePlate(licensePlateNumber: string, licensePlateState: string) {
  const lookup = useLookup(
    'lookup-users-by-license-plate',
    licensePlateNumber && { licensePlateState, licensePlateNumber, exactMatch: false },
  );
  return { ...lookup, getKey: getVehicleKey };
}

export function useLookupUserFromVin() {
  const vin = useField('vin');
  return { ...useLookup('lookup-users-by-vin', vin && { vin }), getKey: getVehicleKey };
}

export function useLookupUserFromRFID() {
  const rfid = useField('rfid');
  return {
    ...useLookup('lookup-users-by-rfid', rfid && { rfid }),
    getKey: ({ vehicle_rfid, vehicle_id }: UserLookupResult) => `${vehicle_rfid}_${vehicle_id}`,
  };
}

export function useField(name: string): string {
  return useWatch({ name }) ?? '';
}

const getVehicleKey = ({ vehicle_id }: UserLookupResult) => String(vehicle_id);

function useLookup(operation: string, body: object | '') {
  const { post } = useAttendantUserLookupApi();
  const { data, loading, isError, retry } = useFetchWhenTyped(body && JSON.stringify(body), () =>
    post<UserLookupResult[]>(operation, body),
  );
  return { users: data ?? undefined, loading, isError, retry };
}
