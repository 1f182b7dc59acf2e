import { environment } from '@/core/environment/environment';
import { errorReports } from '@/sdk/error-reports';
import { maskText } from './maskSecrets';

/** Called once, before anything is drawn. */
export function startErrorReports() {
  errorReports.start({ ...environment.sentry, maskText });
}
