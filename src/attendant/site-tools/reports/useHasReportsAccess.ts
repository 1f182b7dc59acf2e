import { EDynamicQueryType, useDynamicApi, useFetchDataByKey, useUserPermissionsAuthIds } from '@/core';
import { describeReports } from './describeReports';

/** Whether there is any report that the staff member may see. */
export function useHasReportsAccess() {
  const { dynamic } = useDynamicApi();
  const permissionIds = useUserPermissionsAuthIds();
  const { data, loading } = useFetchDataByKey(
    permissionIds.join(),
    () => dynamic('reports', describeReports(permissionIds), EDynamicQueryType.Count),
    { followsAccount: false },
  );
  return { hasAccess: !!data, loading };
}
