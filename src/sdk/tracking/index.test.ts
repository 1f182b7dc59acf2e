import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}));
jest.mock('react-native-fbsdk-next', () => ({}));

const { tracking } = jest.requireActual<typeof import('./index')>('./index');

test('the question waits until the app is in front, where iOS shows it', async () => {
  AppState.currentState = 'inactive';
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  const answer = tracking.requestPermission();
  await null;
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();

  listen.mock.lastCall?.[1]('active');
  expect(await answer).toBe('granted');
});
