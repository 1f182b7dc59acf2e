import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';
import type { EmployeeRecord } from './EmployeeContext';

/** The employee record of a user, for `EmployeeContextProvider`. */
export function useEmployeeContextProvider(userExtId: string | null | undefined) {
  const { post } = useApi(EEndpointType.User, 'employee');
  const { data } = useFetchDataByKey(userExtId, id => post<EmployeeRecord>('get', { userExtId: id }), {
    followsAccount: false,
  });
  return { employee: data };
}
