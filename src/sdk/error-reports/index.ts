import * as Sentry from '@sentry/react-native';
import type { ErrorReports } from './ErrorReports';

export const errorReports: ErrorReports = {
  start({ dsn, debug, maskText }) {
    const mask = ({ message, data, ...breadcrumb }: Sentry.Breadcrumb): Sentry.Breadcrumb => ({
      ...breadcrumb,
      message: message && maskText(message),
      data: typeof data?.url === 'string' ? { ...data, url: maskText(data.url) } : data,
    });
    Sentry.init({
      dsn,
      debug,
      // It leaves out a report that looks like the last one, also that of the next lost order.
      integrations: defaults => defaults.filter(({ name }) => name !== 'Dedupe'),
      beforeBreadcrumb: mask,
      // By now the phone's own notes on requests have joined those of the app.
      beforeSend: event => ({ ...event, breadcrumbs: event.breadcrumbs?.map(mask) }),
    });
  },

  capture({ error, fingerprint, extra, tags }) {
    Sentry.withScope(scope => {
      if (fingerprint.length) scope.setFingerprint(fingerprint);
      if (extra) scope.setExtras(extra);
      if (tags) scope.setTags(tags);
      Sentry.captureException(error);
    });
  },

  wrap: Sentry.wrap,
};
