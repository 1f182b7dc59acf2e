import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import { simpleStore } from '@/sdk/simple-store';

const FIRST = 'dunbrisk://open?menuOptionId=4';
const LATER = 'dunbrisk://open?menuOptionId=3';

const { Linking } = ReactNative;
let arrive: (url: string) => void;
let mockTapped: object | null;
let mockReload: () => Promise<void>;

beforeEach(() => {
  mockTapped = null;
  mockReload = async () => {};
  // The system names the first link also to code that was reloaded.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(FIRST);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    arrive = url => listener({ url });
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
});

const settle = () => new Promise(resolve => setTimeout(resolve, 10));

/** The app's code as it starts, for the first time or after a reload. */
function startCode() {
  let code = {} as typeof import('@/sdk/incoming-links') &
    typeof import('@/sdk/notifications') &
    typeof import('@/sdk/updates');
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ReactNative);
    jest.doMock('@/core', () => ({ requestStartEarly() {} }));
    jest.doMock('@/sdk/simple-store', () => ({ simpleStore }));
    jest.doMock('expo-updates', () => ({ reloadAsync: () => mockReload() }));
    jest.doMock('expo-notifications', () => ({
      getLastNotificationResponse: () => mockTapped,
      clearLastNotificationResponse: () => {
        mockTapped = null;
      },
    }));
    jest.doMock('@/sdk/notifications', () => jest.requireActual('@/sdk/notifications'));
    require('@/requestStart');
    code = { ...require('@/sdk/incoming-links'), ...require('@/sdk/notifications'), ...require('@/sdk/updates') };
  });
  return code;
}

test('a link waits until it is followed, however often the screens are built anew', async () => {
  const { incomingLinks } = startCode();
  expect(await incomingLinks.getWaiting()).toBe(FIRST);
  expect(await incomingLinks.getWaiting()).toBe(FIRST);
  incomingLinks.markFollowed();
  expect(await incomingLinks.getWaiting()).toBeNull();
});

test('the same link counts anew when it is tapped again, also while no screen is there to hear of it', async () => {
  const { incomingLinks } = startCode();
  await incomingLinks.getWaiting();
  incomingLinks.markFollowed();
  const listener = jest.fn();
  const unsubscribe = incomingLinks.subscribe(listener);
  arrive(LATER);
  unsubscribe();
  arrive(FIRST);
  expect(listener.mock.calls).toEqual([[LATER]]);
  expect(await incomingLinks.getWaiting()).toBe(FIRST);
});

test.each([
  ['the first link, before anyone has asked for it', () => {}, FIRST],
  ['a later link', () => arrive(LATER), LATER],
])('an update that installs at the start keeps %s', async (_, tap, expected) => {
  const { updates } = startCode();
  tap();
  await updates.reload();
  expect(await startCode().incomingLinks.getWaiting()).toBe(expected);
});

test('a link that was followed is not new to reloaded code, but is to a later start', async () => {
  const { incomingLinks, updates } = startCode();
  await incomingLinks.getWaiting();
  incomingLinks.markFollowed();
  await updates.reload();
  expect(await startCode().incomingLinks.getWaiting()).toBeNull();
  expect(await startCode().incomingLinks.getWaiting()).toBe(FIRST);
});

test('a tapped message is followed once, also by the code of an update that installs at the start', async () => {
  const { updates } = startCode();
  mockTapped = {};
  await updates.reload();
  // The new code's library knows nothing of it.
  mockTapped = null;
  const { notifications } = startCode();
  expect(await notifications.takeTap()).toBe(true);
  expect(await notifications.takeTap()).toBe(false);
  mockTapped = {};
  expect(await notifications.takeTap()).toBe(true);
  expect(await notifications.takeTap()).toBe(false);
});

test('what was noted before a reload is for the very next start, also where that shows an error only', async () => {
  const { updates } = startCode();
  arrive(LATER);
  mockTapped = {};
  await updates.reload();
  mockTapped = null;
  startCode();
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).toEqual([]));

  const { incomingLinks, notifications } = startCode();
  expect(await incomingLinks.getWaiting()).toBe(FIRST);
  expect(await notifications.takeTap()).toBe(false);
});

test('a link that is tapped while there is only an error to show outlasts each "Retry"', async () => {
  const { updates } = startCode();
  arrive(LATER);
  await updates.reload();
  await startCode().updates.reload();
  expect(await startCode().incomingLinks.getWaiting()).toBe(LATER);
});

test('a storage that fails once costs neither the link nor the message', async () => {
  const { updates } = startCode();
  arrive(LATER);
  mockTapped = {};
  await updates.reload();
  mockTapped = null;
  jest.spyOn(simpleStore, 'getItem').mockRejectedValueOnce(new Error('Locked'));
  const { incomingLinks, notifications } = startCode();
  await settle();
  expect(await notifications.takeTap()).toBe(true);
  expect(await incomingLinks.getWaiting()).toBe(LATER);
});

test('messages are followed while the storage fails', async () => {
  const reading = jest.spyOn(simpleStore, 'getItem').mockRejectedValue(new Error('Locked'));
  const { notifications } = startCode();
  mockTapped = {};
  expect(await notifications.takeTap()).toBe(true);
  expect(await notifications.takeTap()).toBe(false);
  reading.mockRestore();
});

test('a reload that fails leaves nothing for a later start', async () => {
  const { incomingLinks, updates } = startCode();
  await incomingLinks.getWaiting();
  incomingLinks.markFollowed();
  mockReload = () => Promise.reject(new Error('No update'));
  await expect(updates.reload()).rejects.toThrow('No update');
  expect(await startCode().incomingLinks.getWaiting()).toBe(FIRST);
});
