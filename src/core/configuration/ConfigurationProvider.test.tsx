import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Updates from 'expo-updates';
import { AppState, Text } from 'react-native';
import { environment } from '@/core/environment/environment';
import { wait } from '@/core/errors/wait';
import { LoadingProvider } from '@/core/loading/LoadingProvider';
import { PauseLoading } from '@/core/loading/PauseLoading';
import { useAppModeContext } from '@/core/tenant/ModeContext';
import { ModeProvider } from '@/core/tenant/ModeProvider';
import { errorReports } from '@/sdk/error-reports';
import { updates } from '@/sdk/updates';
import { ConfigurationProvider } from './ConfigurationProvider';
import { delayRestart } from './delayRestart';
import { EFeatureFlag } from './EFeatureFlag';
import { requestStartEarly } from './requestStartEarly';

jest.mock('@/sdk/random-id', () => ({ createRandomId: () => 'one start' }));

const METADATA = 'anonymous/metadata/get-mobile-app';

const checkForUpdate = jest.mocked(Updates.checkForUpdateAsync);
const upToDate = { isAvailable: false } as Updates.UpdateCheckResult;

let moveApp: (state: string) => Promise<void>;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    moveApp = async state => {
      await act(async () => listener(state as 'active'));
      await pass(0);
    };
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
  checkForUpdate.mockReset().mockResolvedValue(upToDate);
  jest
    .mocked(Updates.fetchUpdateAsync)
    .mockReset()
    .mockResolvedValue({} as Updates.UpdateFetchResult);
});

afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const countRequests = (path = METADATA) => sandbox.requests.filter(request => request.path === path).length;

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(0);
};

async function start(...flags: EFeatureFlag[]) {
  sandbox.data.metadata.flags = flags;
  requestStartEarly();
  render(
    <ModeProvider>
      <LoadingProvider>
        <ConfigurationProvider>
          <PauseLoading>
            <App />
          </PauseLoading>
        </ConfigurationProvider>
      </LoadingProvider>
    </ModeProvider>,
  );
  await pass(0);
}

function App() {
  const { appMode, enterAttendantMode } = useAppModeContext();
  return <Text onPress={enterAttendantMode}>{`${appMode} app`}</Text>;
}

const isOpen = () => screen.queryByText(/ app$/) !== null;

test('during maintenance the server is asked every five seconds', async () => {
  sandbox.failNext(METADATA, 503);
  sandbox.failNext(METADATA, 503);
  await start();
  expect(screen.getByText('Temporarily Down for Maintenance')).toBeTruthy();
  await pass(4999);
  expect(countRequests()).toBe(1);
  await pass(5001);
  expect(isOpen()).toBe(true);
  expect(errorReports.capture).not.toHaveBeenCalled();
});

test.each([
  ['without a connection', () => sandbox.loseNext(METADATA), 0],
  ['after a minute without an answer', () => void sandbox.holdNext(METADATA), 60_000],
])('%s the user decides when to try again', async (_, prepare, wait) => {
  checkForUpdate.mockRejectedValue(new Error('offline'));
  prepare();
  await start();
  await pass(wait);
  expect(screen.getByText('Connection Issue Detected')).toBeTruthy();
  await pass(60_000);
  expect([countRequests(), checkForUpdate.mock.calls.length]).toEqual([1, 1]);
  await press('Retry');
  expect(Updates.reloadAsync).toHaveBeenCalled();
});

test.each([
  ['cannot be reached', () => sandbox.loseNext(METADATA), 0],
  ['does not answer', () => void sandbox.holdNext(METADATA), 60_000],
  ['is in maintenance for good', () => sandbox.failAlways(METADATA, 503), 0],
])('an app whose server %s takes the update that knows the way to another one', async (_, prepare, wait) => {
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  prepare();
  await start();
  await pass(wait);
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});

test('where that update cannot be fetched, the user decides when to try again', async () => {
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  jest.mocked(Updates.fetchUpdateAsync).mockRejectedValueOnce(new Error('offline'));
  sandbox.loseNext(METADATA);
  await start();
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  await press('Retry');
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});

test('branding and updates are asked for before the metadata has arrived', async () => {
  const release = sandbox.holdNext(METADATA);
  await start();
  expect(isOpen()).toBe(false);
  expect(countRequests('anonymous/branding/get-branding-and-attendant-mode-data')).toBe(1);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);
  release();
  await pass(0);
  expect(isOpen()).toBe(true);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);
});

test('the app does not open with the code of before maintenance', async () => {
  sandbox.failNext(METADATA, 503);
  await start();
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  jest.mocked(Updates.fetchUpdateAsync).mockReturnValue(new Promise(() => {}));
  await pass(60_000);
  expect(screen.getByText('Downloading Updates')).toBeTruthy();
});

test('a build below the minimum is sent to its store, and reported once', async () => {
  sandbox.data.metadata.build.minimum = '1.0.1';
  sandbox.failNext('anonymous/branding/get-onelink-url', 500);
  await start();
  expect(screen.getByText(/^Something went wrong\. Please try again/)).toBeTruthy();
  await press('Retry');
  expect(screen.getByRole('button', { name: 'UPDATE' })).toBeTruthy();
  expect(errorReports.capture).toHaveBeenCalledWith(
    expect.objectContaining({ error: new Error('Mobile app build is not in sync with API build.') }),
  );
});

test('an update is looked for three times, a second apart, and each step is logged once', async () => {
  checkForUpdate
    .mockRejectedValueOnce(new Error('one'))
    .mockRejectedValueOnce(new Error('two'))
    .mockImplementation(() => wait(500).then(() => upToDate));
  await start(EFeatureFlag.OtaLogStatus);
  await pass(1000);
  await pass(1000);
  expect(isOpen()).toBe(false);
  await pass(500);
  expect(isOpen()).toBe(true);

  const version = `Build version / OTA version: 1.0.0 / ${environment.version.otaVersion}`;
  expect(sandbox.data.reports.updates).toMatchObject([
    { status: 'CHECKING', notes: version },
    { status: 'RETRYING', notes: 'Attempt 1 error: one' },
    { status: 'RETRYING', notes: 'Attempt 2 error: two' },
    { status: 'UP_TO_DATE', notes: version },
  ]);
});

test.each([
  ['opens the app', [], true],
  ['holds the app where the server says so', [EFeatureFlag.OtaBlockOnFailure], false],
])('an update that fails three times %s', async (_, flags, opens) => {
  checkForUpdate.mockRejectedValue(new Error('offline'));
  await start(...flags);
  await pass(2000);
  expect(isOpen()).toBe(opens);
  expect(errorReports.capture).toHaveBeenCalledWith(expect.objectContaining({ tags: { ota: 'true' } }));

  if (opens) return;
  checkForUpdate.mockResolvedValue(upToDate);
  await press('Retry');
  expect(isOpen()).toBe(true);
});

test("another build's update is not installed: the same code would start, and find it again", async () => {
  const manifest = { id: 'a1', runtimeVersion: 'of another build' };
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest } as unknown as Updates.UpdateCheckResult);
  await start();
  await pass(2000);
  expect(isOpen()).toBe(true);
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  expect(errorReports.capture).toHaveBeenCalledWith(expect.objectContaining({ tags: { ota: 'true' } }));
});

test('an app that has fallen back from a broken update does not fetch it again', async () => {
  const fallback = jest.replaceProperty(updates, 'isEmergencyLaunch', true);
  await start();
  expect(isOpen()).toBe(true);
  expect(checkForUpdate).not.toHaveBeenCalled();
  fallback.restore();
});

test('an app in use stays while an update is looked for, and gives way when there is one', async () => {
  await start();
  let answer = (_: Updates.UpdateCheckResult) => {};
  checkForUpdate.mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  jest.mocked(Updates.fetchUpdateAsync).mockReturnValue(new Promise(() => {}));

  for (const state of ['background', 'active', 'background', 'active']) await moveApp(state);
  expect(isOpen()).toBe(true);
  expect(checkForUpdate).toHaveBeenCalledTimes(2);

  answer({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  await pass(0);
  expect(screen.getByText('Downloading Updates')).toBeTruthy();
  expect(isOpen()).toBe(false);
});

test.each([
  ['downloaded', Updates.fetchUpdateAsync],
  ['started', Updates.reloadAsync],
])('an update that cannot be %s interrupts whoever uses the app once in an hour', async (_, step) => {
  await start();
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  const install = jest.mocked<() => Promise<unknown>>(step).mockRejectedValue(new Error('No space left'));
  const comeBack = async () => {
    install.mockClear();
    await moveApp('background');
    await moveApp('active');
    await pass(2000);
    expect(isOpen()).toBe(true);
    return install.mock.calls.length;
  };
  expect(await comeBack()).toBe(3);
  expect(await comeBack()).toBe(0);
  await pass(60 * 60_000);
  expect(await comeBack()).toBe(3);
  install.mockReset().mockResolvedValue({});
});

test('whoever pays, and comes back from their bank, is not interrupted by an update or a fresh start', async () => {
  await start();
  let endPayment = () => {};
  delayRestart(
    new Promise<void>(resolve => {
      endPayment = resolve;
    }),
  );
  checkForUpdate.mockResolvedValue({ isAvailable: true, manifest: { id: 'a1' } } as Updates.UpdateCheckResult);
  jest.mocked(Updates.fetchUpdateAsync).mockReturnValue(new Promise(() => {}));
  await moveApp('background');
  await pass(50 * 60_000);
  await moveApp('active');
  expect([isOpen(), countRequests()]).toEqual([true, 1]);

  endPayment();
  await pass(0);
  expect(screen.getByText('Downloading Updates')).toBeTruthy();
});

test.each([
  [44, 'Attendant app', 1],
  [45, 'Customer app', 2],
])('after %d minutes away it is the %s, with the metadata asked for %d times', async (minutes, app, requests) => {
  await start();
  fireEvent.press(screen.getByText('Customer app'));
  await moveApp('inactive');
  await pass(minutes * 60_000 - 1000);
  await moveApp('background');
  await pass(1000);
  await moveApp('active');
  expect(screen.getByText(app)).toBeTruthy();
  expect(countRequests()).toBe(requests);
});
