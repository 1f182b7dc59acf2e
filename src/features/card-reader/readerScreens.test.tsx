import { inCustomerApp } from '@test/inCustomerApp';
import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ConnectedReaderStatus } from './ConnectedReaderStatus';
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

test.each([
  [0.87, 'battery-80', '87.0%'],
  [0.05, 'battery-0', '5.0%'],
  [1, 'battery', '100.0%'],
  [0, 'battery', '0.0%'],
  [0.456, 'battery-40', '45.6%'],
])('%p of a battery', (level, icon, text) => {
  expect([getBatteryLevelIcon(level), getPercentageFromNumber(level)]).toEqual([icon, text]);
});
