import * as system from 'expo-notifications';
import { notifications } from '@/sdk/notifications';

jest.unmock('@/sdk/notifications');
jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(),
}));

test('whoever signs in right after a sign-out gets an address that lasts', async () => {
  let data = 'old';
  jest.mocked(system.getDevicePushTokenAsync).mockImplementation(async () => ({ type: 'android', data }));
  jest.mocked(system.unregisterForNotificationsAsync).mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 10));
    data = 'new';
  });
  notifications.dropToken();
  expect(await notifications.getToken()).toBe('new');
});
