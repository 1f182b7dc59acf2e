import { StackActions } from '@react-navigation/native';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ETransactionTypeKey, EWalletTransactionCategory } from '@/common';
import { navigationRef } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { WalletTransaction } from '@/features/wallet/WalletTransaction';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { WalletHistoryScreen } from './WalletHistoryScreen';
import { WalletScreen } from './WalletScreen';

const { ApplyToInvoice, ManualAdjustment, CashMachineDeposit, ReferralCodeRemoved } = EWalletTransactionCategory;

test.each<[string, Omit<Partial<WalletTransaction>, 'id'>, string]>([
  ['Cash deposit', { category: CashMachineDeposit, amount: 1234.5 }, '+$1,234.50'],
  ['Wash purchase', { category: ApplyToInvoice, invoiceType: ETransactionTypeKey.RemoteWash, amount: -3.25 }, '-$3.25'],
  ['Plan payment', { category: ApplyToInvoice, amount: -20 }, '-$20.00'],
  ['Pending', { category: ApplyToInvoice, isTypePending: true, amount: -20 }, '-$20.00'],
  ['Customer support credit', { category: ManualAdjustment, amount: 5 }, '+$5.00'],
  ['Customer support credit decrease', { category: ManualAdjustment, amount: 0 }, '$0.00'],
  ['Other', { category: ReferralCodeRemoved, amount: -5 }, '-$5.00'],
])('the history has "%s"', async (label, transaction, amount) => {
  const [sample] = sandbox.data.walletTransactions;
  if (!sample) throw new Error('There is no sample transaction.');
  sandbox.data.walletTransactions = [
    { ...sample, ...transaction, userId: 'user-member', endingBalance: '12.00' as never },
  ];
  render(<WalletHistoryScreen />, { wrapper: inCustomerApp() });
  await screen.findByText(label);
  screen.getByText(amount);
  screen.getByText('Bal: $12.00');
});

test('without a history it says so, also for a tenant that has emptied both texts', async () => {
  const [header, explanation] = sandbox.data.branding.configurableTexts;
  Object.assign(header ?? {}, { name: 'WALLET_HISTORY_NO_HISTORY_HEADER', value__c: '' });
  Object.assign(explanation ?? {}, { name: 'WALLET_HISTORY_NO_HISTORY_TEXT', value__c: '' });
  render(<WalletHistoryScreen />, { wrapper: inCustomerApp() });
  await screen.findByText('No wallet history yet');
});

test("a balance that never arrived isn't nothing, and can be asked for again", async () => {
  sandbox.data.walletCents['user-member'] = 1250;
  sandbox.failAlways('wallet/balance', 500);
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  await screen.findByText('Your balance could not be loaded');
  expect(screen.queryByText('$0.00')).toBeNull();

  sandbox.recover();
  fireEvent.press(screen.getByLabelText('Refresh balance'));
  await screen.findByText('$12.50');
});

test('the balance stops paying for plans, once the server has agreed', async () => {
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  const toggle = await screen.findByRole('switch', { name: 'Apply my balance to subscriptions' });
  sandbox.failNext('wallet/update-wallet-setting', 500);
  fireEvent(toggle, 'valueChange', false);
  expect(toggle).not.toBeChecked();
  await waitFor(() => expect(toggle).toBeChecked());

  await waitFor(() => expect(toggle).toBeEnabled());
  fireEvent(toggle, 'valueChange', false);
  const marcus = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  await waitFor(() => expect(marcus?.wallet_management_setting).toBe('MANUAL'));
  expect(toggle).not.toBeChecked();
});

test('whether the balance pays for plans is shown as the server has it, also when its answer was lost', async () => {
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  const toggle = await screen.findByRole('switch', { name: 'Apply my balance to subscriptions' });
  sandbox.loseNext('wallet/update-wallet-setting');
  fireEvent(toggle, 'valueChange', false);
  // Long enough for the failure, and for a look at what is stored.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(toggle).toBeEnabled();
  expect(toggle).not.toBeChecked();
});

test('a cash machine reads who the customer is', async () => {
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  await screen.findByRole('img', { name: 'QR code' });
  expect(screen.UNSAFE_getByType(QrCode).props.value).toMatch(
    /^{"userId":"user-member","token":"[^"]+","expires":"[^"]+","permissions":\[[^\]]+]}$/,
  );
});

test('whoever comes back to the wallet finds what it holds by now, and a code that machines still take', async () => {
  sandbox.data.walletCents['user-member'] = 1250;
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  await screen.findByText('$12.50');
  await screen.findByRole('img', { name: 'QR code' });
  const { value } = screen.UNSAFE_getByType(QrCode).props;

  act(() => navigationRef.dispatch(StackActions.push(ERootScreens.MenuRoot)));
  sandbox.data.walletCents['user-member'] = 1750;
  act(() => navigationRef.dispatch(StackActions.pop()));
  await screen.findByText('$17.50');

  sandbox.data.walletCents['user-member'] = 2000;
  await setAppState('active');
  await screen.findByText('$20.00');
  await waitFor(() => expect(screen.UNSAFE_getByType(QrCode).props.value).not.toBe(value));
});

test('without a token there is no code', async () => {
  sandbox.failAlways('temporary-user/get-temporary-token', 500);
  render(<WalletScreen />, { wrapper: inCustomerApp() });
  await screen.findByText('Your QR code is unavailable. Please try again later.');
});
