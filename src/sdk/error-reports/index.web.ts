import type { ErrorReports } from './ErrorReports';

let reportsUrl: string | undefined;

/** Posts reports where developers and tests can read them. The console has them already. */
export const errorReports: ErrorReports = {
  start({ browserReportsUrl }) {
    reportsUrl = browserReportsUrl;
  },

  capture({ error, ...report }) {
    if (!reportsUrl) return;
    const message = error instanceof Error ? error.message : JSON.stringify(error);
    fetch(reportsUrl, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ message, ...report }),
    }).catch(failure => console.warn('An error report could not be sent', failure));
  },

  wrap: root => root,
};
