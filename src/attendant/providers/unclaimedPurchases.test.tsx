import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { buyGiftCard } from '@/features/unclaimed-purchases/buyGiftCardForTests';

test('what a customer paid for before the tablet was off is theirs, and the next one hears nothing of it', async () => {
  await buyGiftCard({ as: 'user-family' });
  render(<Text>At the lane</Text>, { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) });
  await screen.findByText('At the lane');
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
  expect(sandbox.data.giftCards.at(-1)).toMatchObject({
    purchasedBy: 'user-family',
    recipientEmail: 'jo@friends.test',
  });
  expect(screen.queryByText(/We have sent/)).toBeNull();
});
