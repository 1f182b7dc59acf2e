import { EEndpointType, EErrorId, getError, isRecord, parseJson } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';

/** Where a report's page is, for the staff member alone. */
export function useReportEmbed(reportId: number) {
  const { post } = useApi(EEndpointType.Attendant, 'sigma-reports');
  const { data, loading } = useFetchDataByKey(
    reportId,
    id =>
      post<{ embedUrl?: string | null } | undefined>(
        'get-report-embed',
        { reportId: id },
        {
          // Reports are for some roles alone. That is no failure to report.
          handleError: (_, response, raise) => (isNotAuthorized(response) ? undefined : raise()),
        },
      ),
    { followsAccount: false },
  );
  return { loading, embedUrl: data?.embedUrl ?? undefined, unauthorized: !loading && !data };
}

function isNotAuthorized(response: string) {
  const answer = parseJson(response);
  return isRecord(answer) && !!getError(answer.error, EErrorId.SigmaReportsEmbedUserNotAuthorized);
}
