import { renderWithTheme } from '@test/renderWithTheme';
import { act, screen, userEvent } from '@testing-library/react-native';
import { ConfigurationContextProvider } from '@/core';
import { isConnected } from '@/sdk/network';
import { InternetConnectivityHandler } from './InternetConnectivityHandler';

const isConnectedMock = jest.mocked(isConnected);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function Handler({ currentState = 'active' }) {
  return (
    <ConfigurationContextProvider
      value={{
        app: { currentState },
        metadata: { flags: new Set(), auth: { userPoolId: '', clientId: '' } },
        hasFeatureFlag: () => false,
      }}
    >
      <InternetConnectivityHandler />
    </ConfigurationContextProvider>
  );
}

test('a lost connection is told until it is back, also after the message was closed', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  renderWithTheme(<Handler />, { texts: { INTERNET_NO_CONNECTION_MESSAGE: 'You are offline' } });
  await pass(0);
  expect(screen.queryByText('You are offline')).toBeNull();

  isConnectedMock.mockResolvedValue(false);
  await pass(5000);
  await user.press(screen.getByRole('button', { name: 'close' }));
  await pass(1000);
  expect(screen.queryByText('You are offline')).toBeNull();

  await pass(5000);
  expect(screen.getByText('You are offline')).toBeOnTheScreen();

  isConnectedMock.mockResolvedValue(true);
  await pass(5000);
  await pass(1000);
  expect(screen.queryByText('You are offline')).toBeNull();
});

test('nothing is checked in the background, and at once on the return', async () => {
  const { rerender } = renderWithTheme(<Handler currentState="background" />);
  isConnectedMock.mockClear();
  await pass(20_000);
  expect(isConnectedMock).not.toHaveBeenCalled();

  isConnectedMock.mockResolvedValue(false);
  rerender(<Handler />);
  await pass(300);
  expect(screen.getByText('No Internet Connection')).toBeOnTheScreen();
});
