import { renderWithTheme } from '@test/renderWithTheme';
import { act, screen } from '@testing-library/react-native';
import { BalanceCard } from './BalanceCard';
import type { WalletBalance } from './WalletBalance';
import { WalletContextProvider } from './WalletContext';

jest.useFakeTimers({ now: new Date(2025, 11, 31, 12, 0) });

const refreshWalletBalance = jest.fn(async () => {});
beforeEach(() => refreshWalletBalance.mockClear());

function getCard(walletBalance: unknown, autoRefreshBalance = false) {
  const wallet = {
    walletBalance: walletBalance as WalletBalance,
    balanceDate: new Date(),
    loading: false,
    refreshWalletBalance,
  };
  return (
    <WalletContextProvider value={wallet as never}>
      <BalanceCard autoRefreshBalance={autoRefreshBalance} />
    </WalletContextProvider>
  );
}

test.each([
  ['Credit', 1000, 'Cents', '$10.00'],
  ['Debit', 123_450, 'Cents', '-$1,234.50'],
  ['Credit', 12.5, 'Dollars', '$12.50'],
])('a %s of %d %s', async (type, value, unit, text) => {
  renderWithTheme(getCard({ type, value: { type: unit, value } }));
  await screen.findByText(text);
  screen.getByText('Updated 12/31/2025 at 12:00 pm');
});

test('a balance that may change is asked for every 15 seconds, as long as it may', async () => {
  const credit = { type: 'Credit', value: { type: 'Cents', value: 0 } };
  const { rerender } = renderWithTheme(getCard(credit, true));
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
  await wait(14);
  expect(refreshWalletBalance).toHaveBeenCalledTimes(1);
  await wait(16);
  expect(refreshWalletBalance).toHaveBeenCalledTimes(3);

  rerender(getCard(credit));
  await wait(60);
  expect(refreshWalletBalance).toHaveBeenCalledTimes(3);
});
