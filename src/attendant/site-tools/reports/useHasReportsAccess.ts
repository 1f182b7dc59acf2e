import {
  EDynamicQueryType,
  useDynamicApi,
  useFetchDataByKey,
  useRetryWhileMissing,
  useUserPermissionsAuthIds,
} from '@/core';
import { describeReports } from './describeReports';

/** Whether there is any report that the staff member may see. */
export function useHasReportsAccess() {
  const { dynamic } = useDynamicApi();
  const permissionIds = useUserPermissionsAuthIds();
  const loader = useFetchDataByKey(
    permissionIds.join(),
    () => dynamic('reports', describeReports(permissionIds), EDynamicQueryType.Count),
    { followsAccount: false },
  );
  useRetryWhileMissing(loader);
  return { hasAccess: !!loader.data, loading: loader.loading };
}
