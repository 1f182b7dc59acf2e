import { logEvent } from '@react-native-firebase/analytics';

jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: jest.fn(), logEvent: jest.fn() }));

const { logAnalyticsEvent } = jest.requireActual('./index');

test.each([
  ['screen_view', { firebase_screen: 'Garage' }, { screen_name: 'Garage' }],
  ['login', { method: 'app' }, { method: 'app' }],
])('phones get the parameters of "%s" by their own names', async (name, parameters, expected) => {
  await logAnalyticsEvent(name, parameters);
  expect(jest.mocked(logEvent).mock.lastCall?.slice(1)).toEqual([name, expected]);
});
