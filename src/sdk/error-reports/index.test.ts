import * as Sentry from '@sentry/react-native';
import type { ErrorReports } from './ErrorReports';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));

const { errorReports } = jest.requireActual<{ errorReports: ErrorReports }>('./index');

test('the addresses that the service notes by itself are masked, those of the app and of the phone', async () => {
  errorReports.start({ dsn: '', debug: false, maskText: text => text.replace('123456', '***') });
  const options = jest.mocked(Sentry.init).mock.lastCall?.[0];
  const noted = { category: 'http', message: 'GET /123456', data: { url: '/123456', status_code: 500 } };
  const masked = { category: 'http', message: 'GET /***', data: { url: '/***', status_code: 500 } };

  expect(options?.beforeBreadcrumb?.(noted)).toEqual(masked);
  expect(await options?.beforeSend?.({ type: undefined, breadcrumbs: [noted] }, {})).toMatchObject({
    breadcrumbs: [masked],
  });
});

test('the second of two lost orders is reported, too, though it looks like the first', () => {
  errorReports.start({ dsn: '', debug: false, maskText: text => text });
  const { integrations } = jest.mocked(Sentry.init).mock.lastCall?.[0] ?? {};
  const { dedupeIntegration } = jest.requireActual('@sentry/core');
  expect(typeof integrations === 'function' && integrations([dedupeIntegration()])).toEqual([]);
});
