import { inCustomerApp } from '@test/inCustomerApp';
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { CardReader } from '@/sdk/card-reader';
import { BottomSheetWithCardReader } from './BottomSheetWithCardReader';
import { ConnectedReaderStatus } from './ConnectedReaderStatus';
import { ECardReadStatus } from './ECardReadStatus';
import { EStripeTerminalState } from './EStripeTerminalState';
import { getBatteryLevelIcon, getPercentageFromNumber } from './readerTexts';
import { StripeReaderConnectionSheet } from './StripeReaderConnectionSheet';
import { type StripeTerminal, StripeTerminalContextProvider, useStripeTerminalContext } from './StripeTerminalContext';

const user = userEvent.setup();

test('staff find the reader nearby, see how it is, and let it go', async () => {
  const App = inCustomerApp('attendant');
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <ConnectedReaderStatus />
      {children}
    </App>
  );
  const { result } = renderHook(useStripeTerminalContext, { wrapper });
  await screen.findByText(' Connect to Reader');
  await act(() => result.current.initializeTerminal());

  await user.press(screen.getByText(' Connect to Reader'));
  await user.press(await screen.findByLabelText(/^Connect STRM/));
  expect(await screen.findByText('87%')).toBeTruthy();
  await user.press(screen.getByText('Disconnect'));
  expect(await screen.findByText(' Connect to Reader')).toBeTruthy();
});

test.each<[string, Partial<StripeTerminal>]>([
  ['No Readers Found', { noReadersFound: true }],
  [
    'The battery is low',
    { terminalState: EStripeTerminalState.FirmwareUpdateError, firmwareUpdateErrorMessage: 'The battery is low' },
  ],
])('"%s" can be tried again', async (text, trouble) => {
  const discoverReaders = jest.fn(async () => {});
  const terminal = {
    isInitialized: true,
    discoveredReaders: [],
    discoverReaders,
    cancelDiscovering() {},
    setTerminalState() {},
    ...trouble,
  };
  const App = inCustomerApp('attendant');
  render(
    <App>
      <StripeTerminalContextProvider value={terminal as never}>
        <StripeReaderConnectionSheet />
      </StripeTerminalContextProvider>
    </App>,
  );
  await screen.findByText(text);
  await user.press(screen.getByRole('button', { name: 'Retry' }));
  expect(discoverReaders).toHaveBeenCalledTimes(2);
});

test('a reader that gets lost for good is looked for again, and the card can be typed in', async () => {
  const discoverReaders = jest.fn(async () => {});
  const captureManually = jest.fn(async () => {});
  const App = inCustomerApp('attendant');
  const show = (terminalState: EStripeTerminalState, connectedReader?: CardReader) => (
    <App>
      <StripeTerminalContextProvider
        value={
          {
            isInitialized: true,
            connectedReader,
            terminalState,
            discoveredReaders: [],
            discoverReaders,
            cancelDiscovering() {},
          } as never
        }
      >
        <BottomSheetWithCardReader
          loading={false}
          connectedReader={connectedReader}
          cardReadStatus={ECardReadStatus.scanCard}
          setCardReadStatus={() => {}}
          cancelReadCard={async () => {}}
          captureWithReader={async () => {}}
          captureManually={captureManually}
          closeAndProceed={async () => {}}
        />
      </StripeTerminalContextProvider>
    </App>
  );
  const reader = { serialNumber: 'STRM1' };
  render(show(EStripeTerminalState.Connected, reader));
  await screen.findByText('Tap, Insert, or Swipe Card');
  screen.rerender(show(EStripeTerminalState.Reconnecting, reader));
  expect(discoverReaders).not.toHaveBeenCalled();

  screen.rerender(show(EStripeTerminalState.Disconnected));
  expect(discoverReaders).toHaveBeenCalledTimes(1);
  await user.press(screen.getByText('Capture Card Manually'));
  expect(captureManually).toHaveBeenCalledTimes(1);
});

test.each([
  [0.87, 'battery-80', '87.0%'],
  [0.05, 'battery-0', '5.0%'],
  [1, 'battery', '100.0%'],
  [0, 'battery', '0.0%'],
  [0.456, 'battery-40', '45.6%'],
])('%p of a battery', (level, icon, text) => {
  expect([getBatteryLevelIcon(level), getPercentageFromNumber(level)]).toEqual([icon, text]);
});
