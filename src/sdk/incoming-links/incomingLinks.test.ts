import * as ReactNative from 'react-native';
import { simpleStore } from '@/sdk/simple-store';

const LINK = 'dunbrisk://open?menuOptionId=4';
const MINUTE = 60_000;

const { Linking } = ReactNative;
let now = 0;
let arrive: (url: string) => void;

beforeEach(() => {
  now = Date.parse('2026-03-05T12:00:00Z');
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    arrive = url => listener({ url });
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
});

/** The app's code as it starts, for the first time or after a reload. */
function startCode() {
  let code = {} as typeof import('@/sdk/incoming-links') & typeof import('@/sdk/updates');
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ReactNative);
    jest.doMock('@/sdk/simple-store', () => ({ simpleStore }));
    code = { ...require('@/sdk/incoming-links'), ...require('@/sdk/updates') };
  });
  return code;
}

test('the link that has started the app is new once, however often the screens are built anew', async () => {
  const { incomingLinks } = startCode();
  expect(await incomingLinks.takeFirst()).toBe(LINK);
  now += 45 * MINUTE;
  expect(await incomingLinks.takeFirst()).toBeNull();
});

test('it is not new to reloaded code either, but it is to a later start', async () => {
  const { incomingLinks, updates } = startCode();
  await incomingLinks.takeFirst();
  await updates.reload();
  expect(await startCode().incomingLinks.takeFirst()).toBeNull();
  expect(await startCode().incomingLinks.takeFirst()).toBe(LINK);
});

test('a reload before anyone has asked for it does not lose it', async () => {
  await startCode().updates.reload();
  expect(await startCode().incomingLinks.takeFirst()).toBe(LINK);
});

test('the link that ends a long time in the background reaches the screens that are built then', async () => {
  const { incomingLinks } = startCode();
  await incomingLinks.takeFirst();
  const listener = jest.fn();
  incomingLinks.subscribe(listener);
  now += 45 * MINUTE;
  arrive('dunbrisk://open?menuOptionId=3');
  expect(listener).toHaveBeenCalledTimes(1);
  expect(await incomingLinks.takeFirst()).toBe('dunbrisk://open?menuOptionId=3');
});
