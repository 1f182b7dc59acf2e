import { inspect } from 'node:util';
import { errorReports } from '@/sdk/error-reports';
import { notifications } from '@/sdk/notifications';
import { loadSupportChat, type SupportChat } from '@/sdk/support-chat';
import { IntercomPushService } from './IntercomPushService';
import { IntercomService } from './IntercomService';

jest.mock('@/sdk/support-chat', () => {
  const chat: Partial<SupportChat> = {
    loginUnidentifiedUser: jest.fn(async () => true),
    logout: jest.fn(async () => true),
    present: jest.fn(async () => true),
    getUnreadConversationCount: jest.fn(async () => 3),
    sendTokenToIntercom: jest.fn(async () => true),
  };
  return { isSupportChatDevice: () => true, loadSupportChat: () => chat };
});
jest.mock('@/sdk/notifications', () => jest.createMockFromModule('@/sdk/notifications/index.web'));

const chat = jest.mocked(loadSupportChat());
const phone = jest.mocked(notifications);
const TOKEN = 'fcm-4711';

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await IntercomService.safeLogout();
  chat.logout.mockClear();
});

afterEach(() => jest.useRealTimers());

const reports = () => inspect(jest.mocked(errorReports.capture).mock.calls, { depth: null });

describe('the push token', () => {
  test('goes to the messenger once a user is signed in, and not twice within five seconds', async () => {
    await IntercomService.sendPushTokenToIntercom(TOKEN);
    expect(chat.sendTokenToIntercom).not.toHaveBeenCalled();

    await IntercomService.loginUnidentifiedUser();
    await IntercomService.sendPushTokenToIntercom(TOKEN);
    await IntercomService.sendPushTokenToIntercom(TOKEN);
    await IntercomService.sendPushTokenToIntercom('renewed');
    jest.advanceTimersByTime(4999);
    await IntercomService.sendPushTokenToIntercom('renewed');
    jest.advanceTimersByTime(1);
    await IntercomService.sendPushTokenToIntercom('renewed');
    expect(chat.sendTokenToIntercom.mock.calls).toEqual([[TOKEN], ['renewed'], ['renewed']]);
  });

  test('is no part of the report of a failure', async () => {
    await IntercomService.loginUnidentifiedUser();
    chat.sendTokenToIntercom.mockRejectedValueOnce(new Error(`Bad token ${TOKEN}`));
    await IntercomService.sendPushTokenToIntercom(TOKEN);
    expect(reports()).toMatch('Intercom: Failed to send push token');
    expect(reports()).not.toMatch(TOKEN);
  });

  test('may be answered twice by the system, which is no failure', async () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    await IntercomService.loginUnidentifiedUser();
    phone.getToken.mockRejectedValueOnce(new Error('No callback found with cbID 7'));
    await IntercomPushService.updatePushToken();
    expect([errorReports.capture, warn].map(report => jest.mocked(report).mock.calls.length)).toEqual([0, 1]);
  });
});

test('failures of what the user asked for reach the caller, others are only reported', async () => {
  chat.present.mockRejectedValueOnce(new Error('No window'));
  await expect(IntercomService.present()).rejects.toThrow('No window');
  chat.getUnreadConversationCount.mockRejectedValueOnce(new Error('Offline'));
  expect(await IntercomService.getUnreadConversationCount()).toBe(0);
  expect(errorReports.capture).toHaveBeenCalledTimes(2);
});

test('only those who are signed in are signed out, unless it has to be safe', async () => {
  await IntercomService.logout();
  expect(chat.logout).not.toHaveBeenCalled();
  chat.logout.mockRejectedValueOnce(new Error('Offline'));
  await IntercomService.safeLogout();
  expect(chat.logout).toHaveBeenCalledTimes(1);
  expect(errorReports.capture).not.toHaveBeenCalled();
});

test("a tap on the messenger's own notifications opens it, until the clean-up", async () => {
  const stop = jest.fn();
  phone.onReceived.mockReturnValue(stop);
  phone.onTapped.mockReturnValue(stop);
  IntercomPushService.initialize();
  const tap = phone.onTapped.mock.lastCall?.[0];
  tap?.({ subject: 'Half price on Mondays' });
  expect(chat.present).not.toHaveBeenCalled();
  tap?.({ intercom_message: '1' });
  expect(chat.present).toHaveBeenCalledTimes(1);

  IntercomPushService.cleanup();
  expect(stop).toHaveBeenCalledTimes(2);
});

test('on devices without the messenger nothing happens', async () => {
  jest.resetModules();
  jest.doMock('@/sdk/support-chat', () => jest.requireActual('@/sdk/support-chat/index.web'));
  const { IntercomService: service }: typeof import('./IntercomService') = require('./IntercomService');
  await service.loginUnidentifiedUser();
  await service.present();
  expect([
    service.getIsInitialized(),
    service.isIntercomPush({ intercom: true }),
    await service.getUnreadConversationCount(),
    await service.safeExecute(() => 'done', 'not here'),
  ]).toEqual([false, false, 0, 'not here']);
});
