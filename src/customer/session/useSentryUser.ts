import { useEffect } from 'react';
import { setReportedUser } from '@/sdk/error-reports/setReportedUser';

/** Lets error reports say who met the error. */
export function useSentryUser(email?: string) {
  useEffect(() => setReportedUser(email), [email]);
}
