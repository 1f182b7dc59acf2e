import { changeBalance, giftCard } from '@sandbox/billing/giftCards';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { GiftCardsRedeemScreen } from './GiftCardsRedeemScreen';

const user = userEvent.setup();

async function redeem(code: string) {
  render(<GiftCardsRedeemScreen />, { wrapper: inCustomerApp() });
  await user.type(await screen.findByLabelText('Gift Card Code'), code);
  await press('Redeem');
}

test('what is on a gift card goes into the wallet, whatever the case of the code', async () => {
  const before = sandbox.data.walletCents['user-member'] ?? 0;
  await redeem('gift2500');
  await screen.findByText('You have $25.00 more in your Dunbrisk wallet.');
  expect(sandbox.data.walletCents['user-member']).toBe(before + 2500);

  // The header has one of that name too.
  await user.press(screen.getByText('Close'));
  expect(getRoute()).toEqual(['Root']);
});

const NO_BALANCE = 'Gift card has a $0.00 balance. Please enter a valid gift card number.';

test.each([
  ['is mistyped', 'GIFT', 'We do not know this gift card.', 1],
  ['was redeemed before', 'USED', 'This gift card has been redeemed already.', 1],
  // Said twice: at the field, and in a dialog.
  ['is empty', 'EMPTY', NO_BALANCE, 2],
])('a card that %s says so', async (_, code, message, times) => {
  sandbox.data.giftCards.push(giftCard(9, 'USED', 0, { redeemedOn: '2026-01-01T00:00:00.000Z' }));
  await redeem(code);
  await screen.findAllByText(message);
  expect(screen.getAllByText(message)).toHaveLength(times);
  expect(screen.queryByText('Congrats!')).toBeNull();
});

test.each([
  ['is lost', 'loseNext'],
  ['comes from a gateway before the server is done', 'finishLate'],
] as const)('what has arrived in the wallet is said to be there, also when the answer %s', async (_, disturb) => {
  const [card] = sandbox.data.giftCards;
  if (card) changeBalance(card, -500, 'RedeemedToInvoice');
  sandbox[disturb]('redeem-gift-card');
  await redeem('GIFT2500');
  await screen.findByText('You have $20.00 more in your Dunbrisk wallet.');
});

test('a card that the customer has redeemed before is in their wallet', async () => {
  const redeemed = { redeemedBy: 'user-member', redeemedOn: '2026-01-01T00:00:00.000Z' };
  sandbox.data.giftCards.push(giftCard(9, 'MINE', 0, redeemed));
  await redeem('MINE');
  await screen.findByText('This gift card is in your wallet already.');
  expect(screen.queryByText('Congrats!')).toBeNull();
});

test('a card that the server fails to redeem can be redeemed after all', async () => {
  sandbox.failNext('redeem-gift-card', 500);
  await redeem('GIFT2500');
  await screen.findAllByText('An error occurred while redeeming the gift card.');
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await user.press(screen.getByRole('button', { name: 'Redeem' }));
  await screen.findByText('Congrats!');
});
