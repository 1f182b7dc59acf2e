import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { useAttendantUserLookupApi, useBrandingContext, useDebouncedEffect, useLatestRequest } from '@/core';

// Each looks for what stands in its fields of the form around it.

export function useLookupUserFromUserInfo() {
  const { info, attendantModeConfiguration } = useBrandingContext();
  const search = useField('userInfo');
  const { users, loading } = useLookup('lookup-users-by-user-info', search && { search });

  const guests = [attendantModeConfiguration?.guest_user_id, info?.kiosk_guest_user_id];
  return { users: users?.filter(({ external_id__c }) => !guests.includes(external_id__c)), loading };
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

/** Asks when nothing was typed for a moment. Only the latest search counts; one that fails leaves what is shown. */
function useLookup(operation: string, body: object | '') {
  const { post } = useAttendantUserLookupApi();
  const searches = useLatestRequest();
  const [found, setFound] = useState<UserLookupResult[]>();
  const [loading, setLoading] = useState(false);

  const search = async () => {
    const isLatest = searches.begin();
    setLoading(!!body);
    if (!body) {
      setFound(undefined);
      return;
    }
    const users = await post<UserLookupResult[]>(operation, body).catch(() => {
      // Reported by the request.
    });
    if (!isLatest()) return;
    if (users) setFound(users);
    setLoading(false);
  };
  useDebouncedEffect(search, [JSON.stringify(body)]);

  return { users: body ? found : undefined, loading: !!body && loading };
}
