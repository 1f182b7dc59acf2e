import { confirmReaderPayment, createReaderPayment } from '@sandbox/billing/readerPayments';
import { checkOut } from '@sandbox/washes/checkouts';
import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { capturedPayments } from '@/features/checkout/paying/captured/capturedPayments';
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

test('a wash whose card was charged when the tablet went off is had at the next start, and staff are told', async () => {
  sandbox.data.billing.taxPercent = 0;
  const wash = { locationExtId: 'site-2', isRemoteWash: false };
  const order = {
    ...wash,
    wash: { washTypeId: 2, offerIds: [] },
    interior: { offerIds: [] },
    detail: { offerIds: [] },
  };
  const [account] = sandbox.data.accounts.filter(({ holderId }) => holderId === 'user-new');
  if (!account) throw new Error('The customer has no account.');
  checkOut(sandbox.data, { account, userId: 'user-new' }, order, 0);
  const [{ id: checkoutId, invoice } = {}] = sandbox.data.checkouts;
  const invoiceId = invoice?.id ?? '';
  const payment = createReaderPayment(sandbox.data, { amount: 1400, metadata: { invoiceId } });
  confirmReaderPayment(sandbox.data, payment, { card: { brand: 'visa', last4: '4242' } });
  const buyer = { userId: 'user-new', accountId: account.external_id__c };
  await capturedPayments.keep({ ...buyer, invoiceId, paymentIntentId: payment.id, cents: 1400 });
  const request = { ...wash, checkoutId: checkoutId ?? 0, invoiceId, isCashPayment: false };
  await unclaimedPurchases.keep({ invoiceId, buyer, goods: { kind: 'wash', request } });

  render(<Text>At the lane</Text>, { wrapper: inAttendantApp() });
  expect(await screen.findByText('A paid wash is ready')).toBeOnTheScreen();
  expect(sandbox.data.activities).toMatchObject([{ mobile_user__r__external_id__c: 'user-new' }]);
  expect(sandbox.charges.map(({ refunded }) => refunded)).toEqual([undefined]);
  const [redemption] = sandbox.requests.filter(({ path }) => path.endsWith('validate-and-redeem'));
  expect(redemption?.body).toMatchObject({ isCashPayment: false });
});
