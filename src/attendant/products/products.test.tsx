import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { navigationRef } from '@/core';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { ReaderForTests } from '@/features/checkout/counter/ReaderForTests';
import { MerchandiseCartScreen } from './MerchandiseCartScreen';
import { MerchandiseScreen } from './MerchandiseScreen';

test('what was chosen counts, also when a search hides it', async () => {
  render(<MerchandiseScreen />, { wrapper: inAttendantApp() });
  await screen.findByText('Microfiber Towel');
  expect(screen.getByRole('button', { name: 'View Cart' })).toBeDisabled();
  const [addTowel] = screen.getAllByLabelText(/increase|plus|add/i).slice(2);
  if (addTowel) fireEvent.press(addTowel);
  await screen.findByText('1 items');

  fireEvent.changeText(screen.getByLabelText('Search'), 'PINE');
  await waitFor(() => expect(screen.queryByText('Microfiber Towel')).toBeNull());
  expect(screen.getByText('1 items')).toBeOnTheScreen();
});

test('a sale that is paid but not noted is noted by the next press, and never charged again', async () => {
  const params = { merchandiseQuantityItems: [{ id: 3, quantity: 2 }] };
  sandbox.failNext('dynamic/query/merchandise', 500);
  render(<Cart />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', params }) });
  await pressText('Try again');
  await screen.findByText('Microfiber Towel');
  await screen.findAllByText('$15.98');

  sandbox.failNext('create-merchandise-transaction-data', 500);
  await press('Checkout');
  await pressText('Tap');
  await screen.findByText(/we could not finish your purchase/);
  expect(sandbox.data.merchandiseSales).toEqual([]);
  // Not to the products, which are still chosen and would be paid anew.
  expect(navigationRef.canGoBack()).toBe(false);

  await press('Finish Purchase');
  await waitFor(() => expect(sandbox.data.merchandiseSales).toHaveLength(1));
  expect(sandbox.charges).toHaveLength(1);
});

test('the card is read also where the tenant has no guest, and nobody is served', async () => {
  Object.assign(sandbox.data.attendantMode.configuration, { guest_user_id: null });
  const params = { merchandiseQuantityItems: [{ id: 3, quantity: 2 }] };
  render(<Cart />, { wrapper: inAttendantApp('attendant', { params }) });
  await press('Checkout');
  expect(await screen.findByText('Tap')).toBeOnTheScreen();
});

function Cart() {
  return (
    <CounterContext value={{ ...use(CounterContext), PayInvoiceWithTerminalBottomSheet: ReaderForTests }}>
      <MerchandiseCartScreen />
    </CounterContext>
  );
}
