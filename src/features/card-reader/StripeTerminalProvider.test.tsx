import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StripeProvider } from '@/features/payments/StripeProvider';
import { showAlert } from '@/sdk/alerts';
import { type CardReaderEvents, useCardReader } from '@/sdk/card-reader';
import { EStripeTerminalState } from './EStripeTerminalState';
import { useStripeTerminalContext } from './StripeTerminalContext';
import { StripeTerminalProvider } from './StripeTerminalProvider';

jest.mock('@/sdk/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/sdk/card-reader', () => {
  const actual = jest.requireActual('@/sdk/card-reader/index.web');
  return { ...actual, useCardReader: jest.fn(actual.useCardReader) };
});

const { useCardReader: useStandIn } = jest.requireActual('@/sdk/card-reader/index.web');

/** The browser's reader, which may fail in some ways. */
function start(failures: object = {}) {
  jest.mocked(useCardReader).mockImplementation(events => ({ ...useStandIn(events), ...failures }));
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionForTests>
      <StripeProvider>
        <StripeTerminalProvider>{children}</StripeTerminalProvider>
      </StripeProvider>
    </SessionForTests>
  );
  const { result } = renderHook(useStripeTerminalContext, { wrapper });
  return () => result.current;
}

const tell = (event: (events: CardReaderEvents) => void) =>
  act(() => {
    const events = jest.mocked(useCardReader).mock.lastCall?.[0];
    if (events) event(events);
  });

const READER = { serialNumber: 'STRM1' };

test('a reader is found, connected at a site that has a location, and let go', async () => {
  const terminal = start();
  await act(() => terminal().initializeTerminal());
  expect(terminal()).toMatchObject({ isInitialized: true, terminalState: EStripeTerminalState.Disconnected });
  await act(async () => void terminal().discoverReaders());
  const [reader = {}] = terminal().discoveredReaders;

  const onConnected = jest.fn();
  await act(() => terminal().connectReader(reader, null, onConnected));
  expect(showAlert).toHaveBeenLastCalledWith('No Location Found', expect.stringContaining('supported wash location'));
  expect(onConnected).not.toHaveBeenCalled();

  await act(() => terminal().connectReader(reader, 'tml_1', onConnected));
  expect(onConnected).toHaveBeenCalledTimes(1);
  expect(terminal()).toMatchObject({
    connectedReader: reader,
    connecting: false,
    terminalState: EStripeTerminalState.Connected,
  });

  await act(() => terminal().disconnectReader());
  expect(terminal().connectedReader).toBeUndefined();
  expect(terminal().terminalState).toBe(EStripeTerminalState.Disconnected);
});

test.each([
  ['found nothing', [], true],
  ['found a reader', [READER], false],
])('a search that %s for ten seconds', async (_, discoveredReaders, noReadersFound) => {
  jest.useFakeTimers();
  // As on phones, where it answers at its end.
  const terminal = start({ discoveredReaders, discoverReaders: () => new Promise(() => {}) });
  await act(async () => void terminal().discoverReaders());
  await act(() => jest.advanceTimersByTimeAsync(9_000));
  expect(terminal()).toMatchObject({ discoveringReaders: true, noReadersFound: false });
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(terminal()).toMatchObject({ discoveringReaders: !noReadersFound, noReadersFound });
  jest.useRealTimers();
});

test.each([
  [{ code: 'BLUETOOTH_PERMISSION_DENIED', reason: 'bluetooth-denied', message: '' }, 'Bluetooth Permissions Needed'],
  [{ code: 'BLUETOOTH_PERMISSION_DENIED', reason: 'bluetooth-off', message: '' }, 'Turn Bluetooth On'],
  [{ code: 'READER_BUSY', message: 'Busy' }, 'Discover readers error: '],
])('a search that fails with %j says so', async (error, title) => {
  const terminal = start({ discoverReaders: async () => ({ error }) });
  await act(() => terminal().discoverReaders());
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe(title);
  expect(terminal()).toMatchObject({ discoveringReaders: false, noReadersFound: false });
});

test('a search that staff end is no failure', async () => {
  const error = { code: 'CANCELED', reason: 'canceled', message: 'The operation was canceled.' };
  const terminal = start({ discoverReaders: async () => ({ error }) });
  await act(() => terminal().discoverReaders());
  expect(showAlert).not.toHaveBeenCalled();
});

test('whoever leaves before the search begins leaves none behind', async () => {
  let end = () => {};
  const cancelDiscovering = () =>
    new Promise<void>(resolve => {
      end = resolve;
    });
  const discoverReaders = jest.fn(async () => ({}));
  const terminal = start({ isInitialized: true, cancelDiscovering, discoverReaders });
  await act(async () => terminal().cancelDiscovering());
  const endFirst = end;
  await act(async () => void terminal().discoverReaders());
  await act(async () => terminal().cancelDiscovering());
  await act(async () => endFirst());
  expect(discoverReaders).not.toHaveBeenCalled();
});

test.each([
  [async () => ({ error: { code: 'X', reason: 'pairing-removed', message: '' } }), 'Bluetooth Pairing Issue', 'Forget'],
  [async () => ({ error: { code: 'X', message: 'In use' } }), 'Connection Failed', 'In use'],
  [() => Promise.reject(new Error('Gone')), 'Connection Failed', 'Gone'],
])('a connection that fails says why: %#', async (connectReader, title, text) => {
  const terminal = start({ connectReader });
  await act(() => terminal().connectReader(READER, 'tml_1'));
  expect(showAlert).toHaveBeenLastCalledWith(title, expect.stringContaining(text), [{ text: 'OK' }]);
});

test.each(['Bluetooth', 'Location'])(
  'without %s nothing is initialized, and staff read what is missing',
  async name => {
    const terminal = start({ requestPermissions: async () => name });
    await act(() => terminal().initializeTerminal());
    expect(terminal().isInitialized).toBe(false);
    expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe(`${name} Permissions Needed`);
  },
);

test('a tablet that is offline at first has its reader once the server can be reached', async () => {
  jest.useFakeTimers();
  const terminal = start();
  sandbox.failNext('get-terminal-token', 500);
  await act(() => expect(terminal().initializeTerminal()).rejects.toThrow('could not start'));
  expect(terminal().isInitialized).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(3_000));
  expect(terminal().isInitialized).toBe(true);
  jest.useRealTimers();
});

test('new software is offered, installed, and its failure kept', () => {
  const installAvailableUpdate = jest.fn();
  const terminal = start({ installAvailableUpdate });
  const update = { estimatedUpdateTime: '1 to 2 minutes' };
  tell(events => events.onDidReportAvailableUpdate(update));
  expect(terminal()).toMatchObject({ terminalState: EStripeTerminalState.UpdateAvailable, availableUpdate: update });

  act(() => terminal().promptInstallTerminalUpdates(update));
  const [, question, buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(question).toBe(
    'An update is available for this device. It will be required soon. Estimated time: 1 to 2 minutes',
  );
  act(() => buttons?.[1]?.onPress?.());
  expect(installAvailableUpdate).toHaveBeenCalledTimes(1);
  expect(terminal().terminalState).toBe(EStripeTerminalState.InstallingUpdate);

  tell(events => events.onDidFinishInstallingUpdate({ code: 'X', message: 'The battery is low' }));
  expect(terminal()).toMatchObject({
    terminalState: EStripeTerminalState.FirmwareUpdateError,
    firmwareUpdateErrorMessage: 'The battery is low',
    availableUpdate: update,
  });
  tell(events => events.onDidFinishInstallingUpdate());
  expect(terminal()).toMatchObject({ terminalState: EStripeTerminalState.Connected, availableUpdate: undefined });
});

test.each([
  [0.05, '10%'],
  [0.15, '20%'],
  [0.25, undefined],
  [0, undefined],
])('a battery at %p', (batteryLevel, warning) => {
  start({ connectedReader: { ...READER, batteryLevel } });
  if (warning) expect(showAlert).toHaveBeenCalledWith('Stripe Reader: Low Battery', expect.stringContaining(warning));
  else expect(showAlert).not.toHaveBeenCalled();
});
