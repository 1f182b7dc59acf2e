import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AttendantModeOverflowMenu } from '@/attendant/shell/menu/AttendantModeOverflowMenu';
import { loadSupportChat, type SupportChat } from '@/sdk/support-chat';
import { getHighestPermissionLevel } from './getHighestPermissionLevel';
import { IntercomErrorSnackbar } from './IntercomErrorSnackbar';

jest.mock('@/sdk/support-chat', () => {
  const answer = () => jest.fn(async () => true);
  const chat: Partial<SupportChat> = {
    loginUserWithUserAttributes: answer(),
    logout: answer(),
    updateUser: answer(),
    presentMessageComposer: answer(),
    setLauncherVisibility: answer(),
    setInAppMessageVisibility: answer(),
    getUnreadConversationCount: jest.fn(async () => 0),
  };
  return { isSupportChatDevice: () => true, loadSupportChat: () => chat };
});
const chat = jest.mocked(loadSupportChat());

/** The chat takes its time; the test doesn't. */
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ advanceTimers: 200 });
});
afterEach(() => jest.useRealTimers());

async function openMenu({ isOffered = true } = {}) {
  sandbox.data.branding.generalInformation.enable_intercom_agent_attendant_mode = isOffered;
  const app = render(
    <>
      <AttendantModeOverflowMenu />
      <IntercomErrorSnackbar />
    </>,
    { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) },
  );
  await press('Attendant mode overflow menu button');
  await screen.findByText('Logout');
  return app;
}

test('staff chat with support as themselves, whomever they serve, and are signed out when they leave', async () => {
  const { unmount } = await openMenu();
  const item = await screen.findByRole('menuitem', { name: 'Tovrik' });
  expect(item).toBeDisabled();
  await waitFor(() => expect(item).toBeEnabled(), SOON);
  expect(chat.loginUserWithUserAttributes.mock.calls).toEqual([
    [{ email: 'attendant@dunbrisk.test', userId: 'user-attendant', name: 'Andy Tennant' }],
  ]);
  fireEvent.press(item);
  await waitFor(() => expect(chat.presentMessageComposer).toHaveBeenCalledTimes(1));

  chat.logout.mockClear();
  unmount();
  await waitFor(() => expect(chat.logout).toHaveBeenCalledTimes(1));
});

test('a chat that takes nobody is asked three times, and staff are told', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  chat.loginUserWithUserAttributes.mockRejectedValue(new Error('Offline'));
  await openMenu();
  await screen.findByText('Support chat is temporarily unavailable', {}, SOON);
  expect(chat.loginUserWithUserAttributes).toHaveBeenCalledTimes(3);
  expect(screen.getByRole('menuitem', { name: 'Tovrik' })).toBeDisabled();
});

test('without the chat the menu has only the ways out', async () => {
  await openMenu({ isOffered: false });
  expect(screen.queryByText('Tovrik')).toBeNull();
});

test.each([
  [['Attendant', 'Admin'], 'admin'],
  [['Fleet'], 'fleet'],
  [[], 'unknown'],
])('support knows those with the roles %j as "%s"', (roles, level) =>
  expect(getHighestPermissionLevel(roles)).toBe(level),
);

const SOON = { timeout: 20_000 };
