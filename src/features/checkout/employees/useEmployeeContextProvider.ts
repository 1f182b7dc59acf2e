import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';
import type { EmployeeRecord } from './EmployeeContext';

/** The employee record of a user, for `EmployeeContextProvider`. */
export function useEmployeeContextProvider(userExtId: string | null | undefined) {
  const { post } = useApi(EEndpointType.User, 'employee');
  const loader = useFetchDataByKey(userExtId, id => post<EmployeeRecord>('get', { userExtId: id }), {
    followsAccount: false,
  });
  // Without it an employee gets no wash.
  useRetryWhileMissing(loader);
  return { employee: loader.data };
}
