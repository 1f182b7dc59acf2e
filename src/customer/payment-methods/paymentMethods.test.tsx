import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PaymentMethodCard } from '@/features/checkout/paying/PaymentMethodCard';
import PaymentMethodSelection from '@/features/payment-methods/PaymentMethodSelection';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { BottomSheetContext } from '@/ui';
import { ManagePaymentMethodsCustomerApp } from './ManagePaymentMethodsCustomerApp';

const user = userEvent.setup();

const findSubscription = () => {
  const vehicles = sandbox.data.accounts.flatMap(account => account.vehicles);
  const subscription = vehicles.find(({ vehicleId }) => vehicleId === 201)?.subscription;
  if (!subscription) throw new Error('No sample subscription.');
  return subscription;
};
const calls = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path)).length;

test('a card that the server keeps is still there, and the customer reads why', async () => {
  findSubscription().default_payment_method = 'pm_mastercard_4444_user-member';
  render(<ManagePaymentMethodsCustomerApp />, { wrapper: inCustomerApp() });
  await press(/Mastercard/);
  await press('Remove Payment Method');
  await press('Confirm');
  await screen.findByText('Cannot remove payment method');
  expect(screen.getByText(/pays for a membership/)).toBeOnTheScreen();
  expect(screen.getByText('Mastercard •••• 4444')).toBeOnTheScreen();
});

test('a default card that could not be changed leaves its error on the screen', async () => {
  render(<ManagePaymentMethodsCustomerApp />, { wrapper: inCustomerApp() });
  await press(/Mastercard/);
  await press('Set as Default');
  sandbox.failNext('change-default-payment-method', 500);
  await press('No');
  await waitFor(() => expect(screen.queryByText('Update all subscriptions?')).not.toBeOnTheScreen());
  expect(screen.getByText('Default payment method failed to update')).toBeOnTheScreen();
});

function Checkout() {
  return (
    <PaymentMethodCard paymentMethod={usePaymentMethodsContext().defaultPaymentMethod} goToUpdateCard={() => {}} />
  );
}

test('a checkout asks a customer without cards for one, once', async () => {
  render(<Checkout />, { wrapper: inCustomerApp('new') });
  await press('Cancel');
  await press(/No saved payment methods/);
  await press('Save card');
  await screen.findByText('Visa •••• 4242');
  expect(calls('setup-intent-payment-sheet')).toBe(2);
});

test('a card whose saving was never answered is found at the next press, and not saved twice', async () => {
  let isOffline = false;
  jest.mocked(fetch).mockImplementation(async (input, init) => {
    const answer = await sandbox.fetch(input as string, init);
    isOffline ||= init?.method === 'POST' && String(input).includes('/setups/');
    if (isOffline) throw new TypeError('Network request failed');
    return answer;
  });
  render(<ManagePaymentMethodsCustomerApp />, { wrapper: inCustomerApp() });
  await press('Add new payment method');
  await press('Save card');
  await screen.findByText(/something went wrong/);
  await press('Close');

  jest.mocked(fetch).mockImplementation(sandbox.fetch);
  await press('Add new payment method');
  await screen.findByText('Your new payment method has been added');
  expect(sandbox.data.cards.filter(({ userId }) => userId === 'user-member')).toHaveLength(3);
});

test('a checkout that could not load the cards asks for none', async () => {
  sandbox.failAlways('list-payment-methods', 500);
  render(<Checkout />, { wrapper: inCustomerApp() });
  const card = await screen.findByRole('button', { name: /couldn't load/ });
  sandbox.recover();
  await user.press(card);
  await screen.findByText('Visa •••• 4242');
  expect(calls('setup-intent-payment-sheet')).toBe(0);
});

test('what is overdue is paid only when the chosen card has taken the place of the old one', async () => {
  const payOpenInvoice = jest.fn(async () => 'active');
  const subscription = { ...findSubscription(), status: 'past_due' };
  render(
    <PaymentMethodSelection
      selectedSubscription={subscription}
      isPayingInvoice={false}
      handlePayOpenInvoice={payOpenInvoice}
      openPaymentSelector={() => {}}
    />,
    { wrapper: inCustomerApp() },
  );
  await screen.findByRole('button', { name: 'Retry Payment' });
  await user.press(await screen.findByRole('radio', { name: /Mastercard/ }));

  sandbox.failNext('update-subscription-payment-method', 500);
  await press(/Set & Retry/);
  await screen.findByText('Subscription payment method could not be updated');
  expect(payOpenInvoice).not.toHaveBeenCalled();
  await press('Close');

  await press(/Set & Retry/);
  await waitFor(() => expect(payOpenInvoice).toHaveBeenCalledTimes(1));
  expect(findSubscription().default_payment_method).toBe('pm_mastercard_4444_user-member');
  await screen.findByText('Your overdue plan has been paid!');
});

test('a payment that is answered late leaves open what has taken its place in the sheet', async () => {
  let answer = () => {};
  const payOpenInvoice = () => new Promise<undefined>(resolve => (answer = () => resolve(undefined)));
  const closeBottomSheetModal = jest.fn();
  const { rerender } = render(
    <BottomSheetContext value={{ closeBottomSheetModal } as never}>
      <PaymentMethodSelection
        selectedSubscription={{ ...findSubscription(), status: 'past_due' }}
        isPayingInvoice={false}
        handlePayOpenInvoice={payOpenInvoice}
        openPaymentSelector={() => {}}
      />
    </BottomSheetContext>,
    { wrapper: inCustomerApp() },
  );
  await press('Retry Payment');
  rerender(<Text>The next customer's card</Text>);
  await act(async () => answer());
  expect(closeBottomSheetModal).not.toHaveBeenCalled();
});
