import { renderHook } from '@testing-library/react-native';
import { environment } from '@/core';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { tracking } from '@/sdk/tracking';
import { useTrackingPermissions } from './useTrackingPermissions';

const { checkPermissions } = renderHook(useTrackingPermissions).result.current;

test.each([
  ['granted before', 'granted', undefined, { asked: false, logged: false, allowed: true }],
  ['refused before', 'denied', undefined, { asked: false, logged: false, allowed: false }],
  ['granted now', 'undetermined', 'granted', { asked: true, logged: true, allowed: true }],
  ['refused now', 'undetermined', 'denied', { asked: true, logged: false, allowed: false }],
])('tracking that was %s', async (_, permission, answer = '', { asked, logged, allowed }) => {
  jest.clearAllMocks();
  jest.spyOn(tracking, 'getPermission').mockResolvedValue(permission);
  const request = jest.spyOn(tracking, 'requestPermission').mockResolvedValue(answer);
  const allowAdvertising = jest.spyOn(tracking, 'allowAdvertising');

  await checkPermissions();
  expect(request).toHaveBeenCalledTimes(Number(asked));
  expect(logAnalyticsEvent).toHaveBeenCalledTimes(Number(logged));
  expect(allowAdvertising.mock.calls).toEqual([[allowed]]);
});

test('without advertising nobody is asked', async () => {
  const advertising = jest.replaceProperty(environment, 'advertises', false);
  const getPermission = jest.spyOn(tracking, 'getPermission').mockClear();
  await checkPermissions();
  expect(getPermission).not.toHaveBeenCalled();
  advertising.restore();
});

test('a failure disturbs nobody', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(tracking, 'getPermission').mockRejectedValue(new Error('No such service'));
  await checkPermissions();
  expect(report).toHaveBeenCalled();
});
