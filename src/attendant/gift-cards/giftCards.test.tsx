import { changeBalance } from '@sandbox/billing/giftCards';
import { inAttendantApp } from '@test/inAttendantApp';
import { pressTopmost as press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { AttendantGiftCardNavigator } from './AttendantGiftCardNavigator';

const user = userEvent.setup();

async function enterCode(code: string) {
  const [field] = (await screen.findAllByLabelText('Gift Card Code')).slice(-1);
  await user.clear(field as ReactTestInstance);
  await user.type(field as ReactTestInstance, code);
}

beforeEach(() => {
  render(<AttendantGiftCardNavigator />, { wrapper: inAttendantApp('attendant', { serving: 'user-guest' }) });
});

test('only a printed card that is new can be activated, and nothing of it goes into a digital one', async () => {
  await press('Activate New Physical Gift Card');
  await enterCode('GIFT2500');
  await press('Load Physical Gift Card');
  expect(await screen.findByText('Invalid gift card code, please try a different code.')).toBeTruthy();
  await press('Close');
  await enterCode('PLASTIC-1');
  await press('Load Physical Gift Card');
  await screen.findByText('Give $50, pay $40');

  await press('Back');
  await press('Back');
  await press('Purchase Digital Gift Card');
  await press('Give $50, pay $40');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Jo');
  fireEvent.changeText(screen.getByLabelText('Email'), 'jo@friends.test');
  await press('Next');
  await screen.findByText('Total Due Today');
  const { body } = sandbox.requests.findLast(({ path }) => path.endsWith('gift-cards/create-purchase')) ?? {};
  expect(body).toMatchObject({ recipientEmail: 'jo@friends.test' });
  expect(body).not.toHaveProperty('giftCardCode');
});

test.each([
  ['GIFT2500', 'Current gift card balance: $25.00', 'Reloaded Gift Card Balance'],
  ['gift300 ', 'Current gift card balance: $3.00', 'Reloaded Gift Card Balance'],
  ['VOIDED', 'Gift card is no longer valid', 'The gift card code entered is no longer valid. Please try again.'],
  [
    'NOBODY',
    'Gift card not found',
    'The gift card code entered does not match an existing gift card, please try again.',
  ],
])('before %s is reloaded, staff read "%s"', async (code, status, outcome) => {
  await press('Reload Existing Gift Card');
  await press('SEND ALTERNATE AMOUNT');
  await enterCode(code);
  expect(await screen.findByText(status)).toBeTruthy();
  await press('Reload');
  expect(await screen.findByText(outcome)).toBeTruthy();
});

test('no card is reloaded whose code was changed while it was looked for', async () => {
  await press('Reload Existing Gift Card');
  await press('SEND ALTERNATE AMOUNT');
  await enterCode('GIFT2500');
  await screen.findByText('Current gift card balance: $25.00');
  const release = sandbox.holdNext('find-gift-card');
  await press('Reload');
  await enterCode('GIFT300');
  await act(async () => release());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Reload' })).toBeEnabled());
  expect(screen.queryByText('Reloaded Gift Card Balance')).toBeNull();
});

test('the history of a card comes page by page, and is never that of another', async () => {
  const [card] = sandbox.data.giftCards;
  for (let count = 0; count < 11; count++) if (card) changeBalance(card, -100, 'RedeemedToInvoice');
  const countTransactions = () => screen.queryAllByText(/^[+-]\$/).length;
  await press('Check Gift Card Balance');
  await enterCode('GIFT2500');
  await press('CONTINUE');
  expect(await screen.findByText('$14.00')).toBeTruthy();
  expect(countTransactions()).toBe(10);
  await press('Load More');
  await waitFor(() => expect(countTransactions()).toBe(12));
  expect(screen.queryByText('Load More')).toBeNull();

  await press('Back');
  await enterCode('GIFT300');
  sandbox.failNext('get-transaction-history', 500);
  await press('CONTINUE');
  expect(await screen.findByText('Unable to look up gift card. Please try again.')).toBeTruthy();
  await press('CONTINUE');
  expect(await screen.findByText('GIFT300')).toBeTruthy();
  expect(countTransactions()).toBe(1);
});
