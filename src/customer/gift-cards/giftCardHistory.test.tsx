import { changeBalance, giftCard } from '@sandbox/billing/giftCards';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { copyText } from '@/sdk/clipboard';
import { GiftCardDetailsScreen } from './GiftCardDetailsScreen';
import { GiftCardsHistoryScreen } from './GiftCardsHistoryScreen';

const user = userEvent.setup();

const MEMBER = 'user-member';

function openHistory() {
  sandbox.data.giftCards.push(
    giftCard(11, 'FORJO', 2500, { purchasedBy: MEMBER, recipientEmail: 'jo@friends.test' }),
    giftCard(12, 'FORKIM', 3000, { purchasedBy: MEMBER, recipientEmail: 'kim@friends.test' }),
    giftCard(13, 'FROMMUM', 1000, { purchasedBy: 'user-mum', recipientEmail: 'member@dunbrisk.test' }),
    giftCard(14, 'SPENT', 0, { redeemedBy: MEMBER, redeemedOn: '2026-02-01T12:00:00.000Z' }),
  );
  render(<GiftCardsHistoryScreen />, { wrapper: inCustomerApp() });
}

test('a gift is sent again, to another address', async () => {
  openHistory();
  await press('View details of FORJO');
  const email = await screen.findByLabelText('Email');
  expect(email).toHaveDisplayValue('jo@friends.test');
  await user.clear(email);
  await user.type(email, 'jo@work.test ');
  sandbox.failNext('resend-gift-card', 500);
  await press('Resend Email');
  await screen.findByText(/^Email could not be sent/);
  await press('Back');
  await press('Resend Email');
  await screen.findByText('Email sent.');
  expect(sandbox.data.reports.giftCardEmails).toEqual([{ to: 'jo@work.test', code: 'FORJO' }]);
  await press('Close');
  await press('Cancel');

  // Each card has a history of its own.
  await press('View details of FORKIM');
  expect(await screen.findByLabelText('Email')).toHaveDisplayValue('kim@friends.test');
  await press('Cancel');
  await press('View details of FORJO');
  expect(await screen.findByLabelText('Email')).toHaveDisplayValue('jo@work.test');
});

test('whoever got a card sees what is left of it, and can only look at it', async () => {
  openHistory();
  await press('View details of FROMMUM');
  await screen.findByText('Transaction Details');
  expect(screen.getAllByText('$10.00')).toHaveLength(2);
  expect(screen.queryByText('Sent On')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Resend Email' })).toBeNull();
  // The balance of a gift is its recipient's affair.
  expect(screen.queryByText('$25.00')).toBeNull();
});

test('a code is copied without opening its card', async () => {
  openHistory();
  await press('Copy Code FORJO');
  await screen.findByText('Copied to clipboard');
  expect(copyText).toHaveBeenCalledWith('FORJO');
  expect(screen.queryByText('Transaction Details')).toBeNull();
});

test('a redeemed card leads to its transactions', async () => {
  openHistory();
  await press('View details of SPENT');
  expect(getRoute()).toEqual(['GiftCards', { screen: 'Details', params: { giftCardId: '14' } }]);
});

test('the money of a redeemed card is in the wallet', async () => {
  const card = giftCard(11, 'MINE', 2500, { redeemedBy: MEMBER });
  changeBalance(card, -2500, 'RedeemedToApp');
  sandbox.data.giftCards.push(card);
  render(<GiftCardDetailsScreen />, { wrapper: inCustomerApp('member', { params: { giftCardId: '11' } }) });

  await screen.findByText('Loaded');
  await screen.findByText('$25.00');
  await press('Transfered to Wallet');
  expect(getRoute()).toEqual(['WalletRoot', { screen: 'Initial' }]);
});
