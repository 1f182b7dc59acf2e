import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { EProductCategory, type Invoice } from '@/common';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { AddRemoveWalletBalanceCard } from './AddRemoveWalletBalanceCard';
import { WalletStateProvider } from './WalletState';

beforeEach(() => {
  sandbox.data.billing.taxPercent = 0;
});

function start() {
  const sale = createInvoice(sandbox.data, 'user-family', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  render(
    <CheckoutForTests as="family">
      <Checkout load={() => describeInvoice(sandbox.data, sale)} />
    </CheckoutForTests>,
  );
  return sale;
}

function Checkout({ load }: { load: () => Invoice }) {
  const { invoice, loading, useWalletBalance, setUseWalletBalance } = useInvoice(async () => load());
  return (
    <WalletStateProvider initial={useWalletBalance} set={setUseWalletBalance}>
      <AddRemoveWalletBalanceCard invoice={invoice} loading={loading} {...useTotalCardData(invoice)} />
    </WalletStateProvider>
  );
}

const findRemove = () => screen.findByLabelText('Remove Gift Card Balance Applied');

test('the wallet is taken off the invoice and put on again', async () => {
  const sale = start();
  fireEvent.press(await findRemove());
  await pressText('Apply gift card balance');
  expect(await screen.findByText('($12.50)')).toBeVisible();
  expect(sale.usesWallet).toBe(true);
  expect(sandbox.requests.filter(({ path }) => path.includes('wallet-balance-to'))).toHaveLength(2);
});

test('when that fails, what the invoice says still shows and can be tried again', async () => {
  const sale = start();
  sandbox.failNext('apply-wallet-balance-to-invoice', 500);
  fireEvent.press(await findRemove());
  await waitFor(() => expect(sandbox.requests.map(({ status }) => status)).toContain(500));
  fireEvent.press(await findRemove());

  const apply = await screen.findByText('Apply gift card balance');
  sandbox.failNext('apply-wallet-balance-to-invoice', 500);
  fireEvent.press(apply);
  await waitFor(() => expect(sandbox.requests.map(({ status }) => status)).toContain(500));
  await pressText('Apply gift card balance');
  await waitFor(() => expect(sale.usesWallet).toBe(true));
});

test.each([
  ['the wallet is empty', () => Object.assign(sandbox.data.walletCents, { 'user-family': 0 })],
  [
    'the tenant spends it by itself',
    () => Object.assign(sandbox.data.branding.generalInformation, { allow_manual_wallet_management: false }),
  ],
])('there is no choice when %s', async (_, change) => {
  change();
  start();
  await waitFor(() =>
    expect(sandbox.requests.some(({ path, status }) => path.endsWith('balance') && status)).toBe(true),
  );
  expect(screen.queryByText(/balance/i)).toBeNull();
});
