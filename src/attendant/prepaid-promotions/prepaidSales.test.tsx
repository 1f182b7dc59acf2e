import { inAttendantApp } from '@test/inAttendantApp';
import { pressOnceEnabled as press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ComponentType, use } from 'react';
import { navigationRef } from '@/core';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { ReaderForTests } from '@/features/checkout/counter/ReaderForTests';
import { WashBookLookupBalanceScreen } from './balance/WashBookLookupBalanceScreen';
import { PrepaidPlansWizard } from './plans/PrepaidPlansWizard';
import { WashBookWizardAttendantApp } from './wash-books/WashBookWizardAttendantApp';

const user = userEvent.setup();
const findButton = (name: string) => screen.findByRole('button', { name });
const enter = async (label: string, text: string) => {
  const [field] = (await screen.findAllByLabelText(label)).slice(-1);
  await act(async () => fireEvent.changeText(field as never, text));
};

function open(Screen: ComponentType) {
  const wrapper = inAttendantApp('attendant', { serving: 'user-member' });
  render(<WithReader Screen={Screen} />, { wrapper });
}

function WithReader({ Screen }: { Screen: ComponentType }) {
  return (
    <CounterContext value={{ ...use(CounterContext), PayInvoiceWithTerminalBottomSheet: ReaderForTests }}>
      <Screen />
    </CounterContext>
  );
}

async function choose(label: string, position: number) {
  await user.press((await screen.findAllByLabelText(label))[0] as never);
  turnWheel(position);
  await user.press(screen.getByText('Done'));
}

test('a wash book is loaded onto cards that are not in use', async () => {
  open(WashBookWizardAttendantApp);
  await pressText('Shine Ten Pack');
  // Its only wash is chosen already.
  await screen.findByText('Total Price: $99.00');
  await press('Next');

  await enter('Card Number', 'wb-1000-2000');
  await screen.findByText('Invalid card number');
  // A blank more makes it no other card.
  await enter('Card Number', 'wb-1000-2000 ');
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(screen.getByText('Invalid card number')).toBeOnTheScreen();
  expect(await findButton('Add Card')).toBeDisabled();
  await enter('Card Number', ' wb-7 ');
  await press('Add Card');
  await screen.findByText('10 out of 10 washes allocated');
  await press('Next');

  await screen.findByText('Card #WB-7');
  await press('Purchase');
  await pressText('Tap');
  await waitFor(() =>
    expect(sandbox.data.prepaidPurchases.at(-1)?.recipients).toMatchObject([{ code: 'WB-7', quantity: 10 }]),
  );
  expect(sandbox.charges).toHaveLength(1);
});

test('plans that are paid but not handed over come with the next press, for no more money', async () => {
  open(PrepaidPlansWizard);
  await pressText('A Month to Give');
  expect(await findButton('Next')).toBeDisabled();
  await choose('Select a plan', 1);
  await user.press(await screen.findByLabelText('Increase Promotion Quantity'));
  await screen.findByText('Total Price: $49.98');
  await press('Next');

  for (const [left, name] of [
    [2, 'Ann'],
    [1, 'Bob'],
  ] as const) {
    if (name === 'Bob') await press('+ Add Recipient');
    await screen.findByText(`${left} unallocated`);
    await enter('First Name', name);
    await enter('Last Name', 'Lee');
    await enter('Email', `${name}@dunbrisk.test `);
    await press('Add Recipient');
  }
  await press('Next');

  await screen.findByText('Recipients (2)');
  sandbox.failNext('get-purchase', 500);
  await press('Purchase');
  await pressText('Tap');
  await screen.findByText(/we could not finish your purchase/);
  await press('Finish Purchase');
  await waitFor(() =>
    expect(sandbox.data.prepaidPurchases.at(-1)?.recipients).toMatchObject([
      { email: 'Ann@dunbrisk.test' },
      { email: 'Bob@dunbrisk.test' },
    ]),
  );
  expect(sandbox.charges).toHaveLength(1);
});

test('staff read what is left on a card, or that nobody knows it', async () => {
  open(WashBookLookupBalanceScreen);
  await enter('Wash Book Card Number', 'WB-0');
  await press('Continue');
  await screen.findByText('Wash book code not found');
  await enter('Wash Book Card Number', 'WB-1000-2000');
  expect(screen.queryByText('Wash book code not found')).toBeNull();
  await press('Continue');
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'WashBooksBalanceDetails',
      params: { balanceData: { originalBalance: 12, availableCount: 6 } },
    }),
  );
});
