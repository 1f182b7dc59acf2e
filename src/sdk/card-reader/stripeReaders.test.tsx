import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import type * as Readers from '.';
import type { CardReaderEvents, ReaderPayment } from './CardReader';

// The library sends records of its work by itself, and warns of its own imports.
jest.useFakeTimers();
jest.spyOn(console, 'warn').mockImplementation(() => {});

const READER = { serialNumber: 'STRM1', batteryLevel: 0.87 };

/** What the library knows. It forgets the payments with the reader, and the payment provider doesn't. */
const known = new Map<string, object>();
const find = async ({ paymentIntent }: { paymentIntent: { sdkUuid: string } }) =>
  known.has(paymentIntent.sdkUuid)
    ? { paymentIntent }
    : { error: { name: 'StripeError', code: 'INVALID_REQUIRED_PARAMETER', message: 'No PaymentIntent was found' } };
const remember = async () => {
  const sdkUuid = `${Math.random()}`;
  const paymentIntent = { id: 'pi_1', sdkUuid, clientSecret: 'pi_1_secret', amount: 1400 };
  known.set(sdkUuid, paymentIntent);
  return { paymentIntent };
};

// The library's own code runs on these.
NativeModules.StripeTerminalReactNative = {
  getConstants: () => ({ UPDATE_BATTERY_LEVEL: 'battery', CHANGE_CONNECTION_STATUS: 'connection' }),
  addListener() {},
  removeListeners() {},
  initialize: async () => ({}),
  connectReader: async ({ reader }: { reader: object }) => ({ reader }),
  async disconnectReader() {
    known.clear();
    return {};
  },
  createPaymentIntent: remember,
  retrievePaymentIntent: remember,
  collectPaymentMethod: find,
  confirmPaymentIntent: find,
  cancelPaymentIntent: find,
};

const { CardReaderRoot, useCardReader } = jest.requireActual<typeof Readers>('./index');

async function start() {
  const events = new Proxy({} as CardReaderEvents, { get: () => () => {} });
  const { result } = renderHook(() => useCardReader(events), {
    wrapper: ({ children }) => <CardReaderRoot getConnectionToken={async () => 'token'}>{children}</CardReaderRoot>,
  });
  await act(() => result.current.initialize());
  await act(() => result.current.connectReader(READER, 'tml_1'));
  return () => result.current;
}

const tell = (name: string, result: unknown) => act(() => DeviceEventEmitter.emit(name, { result }));

test("a reader's charge is the one that it told last, until another one is connected", async () => {
  const reader = await start();
  tell('battery', { batteryLevel: 0.15 });
  expect(reader().connectedReader).toEqual({ ...READER, batteryLevel: 0.15 });
  tell('connection', 'connecting');
  expect(reader().connectedReader).toEqual(READER);
});

test('a payment goes on, or ends, after another reader was connected', async () => {
  const reader = await start();
  const { paymentIntent } = await act(() =>
    reader().createPaymentIntent({ amount: 1400, currency: 'usd', metadata: {} }),
  );
  const payment = paymentIntent as ReaderPayment;
  await act(() => reader().disconnectReader());

  const collected = await act(() => reader().collectPaymentMethod(payment));
  expect(collected).toMatchObject({ paymentIntent: { id: 'pi_1' } });
  const canceled = await act(() => reader().cancelPaymentIntent(payment));
  expect(canceled).toMatchObject({ paymentIntent: { id: 'pi_1' } });

  // The card may have been charged before, and the card has to be read again.
  const confirmed = await act(() => reader().confirmPaymentIntent(payment));
  expect(confirmed).toMatchObject({ error: { reason: 'not-confirmable' } });
});

test.each([
  ['is off', '2320', 'bluetooth-off'],
  ['is kept from the app', '2321', 'bluetooth-denied'],
])('an iPad tells whether Bluetooth %s', async (_, nativeErrorCode, reason) => {
  const reader = await start();
  NativeModules.StripeTerminalReactNative.discoverReaders = async () => ({
    error: { name: 'StripeError', code: 'BLUETOOTH_PERMISSION_DENIED', nativeErrorCode, message: 'No Bluetooth' },
  });
  expect(await act(() => reader().discoverReaders())).toMatchObject({ error: { reason } });
});
