import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import type { EmployeeRecord } from './EmployeeContext';

/** The employee record of a user, for `EmployeeContextProvider`. Most customers have none, and don't miss it. */
export function useEmployeeContextProvider(userExtId: string | null | undefined, isEmployee = true) {
  const { post } = useApi(EEndpointType.User, 'employee');
  const loader = useFetchDataByKey(userExtId, id => post<EmployeeRecord>('get', { userExtId: id }), {
    followsAccount: false,
  });
  // Without it an employee gets no wash.
  useRetryWhileMissing({ ...loader, error: isEmployee && loader.error });
  return { employee: loader.data };
}
