import { inspect } from 'node:util';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, render, waitFor } from '@testing-library/react-native';
import { MessagesProvider } from '@/customer/messages/MessagesProvider';
import { updateDeviceKey } from '@/features/notifications/deviceKeys';
import { IntercomPushService } from '@/features/support-chat/IntercomPushService';
import { errorReports } from '@/sdk/error-reports';
import { notifications } from '@/sdk/notifications';
import { PushNotificationProvider } from './PushNotificationProvider';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/sdk/device', () => ({ isEmulator: false }));
jest.mock('@/sdk/notifications', () => jest.createMockFromModule('@/sdk/notifications/index.web'));

const REGISTRATION = 'expo-push-token/create-or-update-token';
const TOKEN = 'fcm-4711';
const GRANTED = { granted: true, canAskAgain: true };
const NOT_YET = { granted: false, canAskAgain: true };
const REFUSED = { granted: false, canAskAgain: false };

const phone = jest.mocked(notifications);
let tapNotification: () => Promise<void>;

beforeEach(async () => {
  jest.spyOn(IntercomPushService, 'updatePushToken').mockResolvedValue();
  await updateDeviceKey({ email: 'family@dunbrisk.test', deviceRegistrationId: 'device-1' });

  phone.getPermission.mockResolvedValue(GRANTED);
  phone.getToken.mockResolvedValue(TOKEN);
  phone.createChannel.mockResolvedValue();
  phone.takeTap.mockResolvedValue(false);
  phone.onTapped.mockImplementation(listener => {
    tapNotification = async () => {
      phone.takeTap.mockResolvedValueOnce(true);
      await act(async () => listener({}));
    };
    return () => {
      tapNotification = async () => {};
    };
  });
  tapNotification = async () => {};
});

const App = ({ impersonatingUserId }: { impersonatingUserId?: string }) => (
  <UserSessionForTests as="family" impersonatingUserId={impersonatingUserId}>
    <MessagesProvider>
      <PushNotificationProvider />
    </MessagesProvider>
  </UserSessionForTests>
);

const registrations = () => sandbox.requests.filter(({ path }) => path.endsWith(REGISTRATION)).map(({ body }) => body);

test.each([
  ['who allows notifications', GRANTED, GRANTED, TOKEN],
  ['who allows them when asked', NOT_YET, GRANTED, TOKEN],
  ['who refuses when asked', NOT_YET, REFUSED, null],
  ['who refused for good, and may yet allow them in the settings', REFUSED, REFUSED, TOKEN],
])('the device of a user %s is registered', async (_, permission, answer, token) => {
  phone.getPermission.mockResolvedValue(permission);
  phone.requestPermission.mockResolvedValue(answer);
  render(<App />);
  await waitFor(() =>
    expect(registrations()).toEqual([{ token, projectName: '@corvalt-expo/dunbrisk', deviceKey: 'device-1' }]),
  );
  expect(IntercomPushService.updatePushToken).toHaveBeenCalledTimes(token ? 1 : 0);
});

test.each([
  ['among the tabs', 'Messages', 'Root'],
  ['over the tabs', 'Home', 'MessagesRoot'],
])('a tap on a notification opens the inbox %s, also the tap that has opened the app', async (_, tab, root) => {
  const route = [root, { screen: 'Messages' }];
  for (const option of sandbox.data.branding.menuOptions) if (option.name === 'Home') option.name = tab;
  phone.takeTap.mockResolvedValueOnce(true);
  render(<App />);
  await waitFor(() => expect(mockNavigate.mock.calls).toEqual([route]));
  await tapNotification();
  expect(mockNavigate.mock.calls).toEqual([route, route]);
});

test('staff who act for a customer are neither registered nor led to an inbox', async () => {
  const { rerender } = render(<App />);
  await waitFor(() => expect(registrations()).toHaveLength(1));
  rerender(<App impersonatingUserId="user-member" />);
  await tapNotification();
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(registrations()).toHaveLength(1);
});

test('a device without a key is not registered', async () => {
  await updateDeviceKey({ email: 'family@dunbrisk.test' });
  render(<App />);
  await waitFor(() => expect(errorReports.capture).toHaveBeenCalledTimes(1));
  expect(inspect(jest.mocked(errorReports.capture).mock.calls)).toMatch('User must have a device key');
  expect(registrations()).toEqual([]);
});

test('a failed registration disturbs nobody, and its report keeps the token to itself', async () => {
  sandbox.failNext(REGISTRATION, 500);
  render(<App />);
  await waitFor(() => expect(errorReports.capture).toHaveBeenCalledTimes(1));
  const reports = inspect(jest.mocked(errorReports.capture).mock.calls, { depth: null });
  expect(reports).toMatch(REGISTRATION);
  expect(reports).not.toMatch(TOKEN);
});
