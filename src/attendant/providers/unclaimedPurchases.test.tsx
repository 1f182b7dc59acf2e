import { finalizeInvoice, payInvoice } from '@sandbox/billing/invoices';
import { confirmReaderPayment, createReaderPayment } from '@sandbox/billing/readerPayments';
import { checkOut } from '@sandbox/washes/checkouts';
import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EErrorId } from '@/common';
import { useModal } from '@/core';
import { capturedPayments } from '@/features/checkout/paying/captured/capturedPayments';
import { type Goods, unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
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

test('what staff read later, when they serve somebody else, does not name the buyer', async () => {
  await buyGiftCard({ as: 'user-family' });
  const release = sandbox.holdNext('get-purchase');
  const { result } = renderHook(() => ({ ...useModal(), ...useServed() }), {
    wrapper: inAttendantApp('attendant', { serving: 'user-family' }),
  });
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('get-purchase'))).toBe(true));
  act(() => result.current.showLoading());
  await act(async () => release());
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
  act(() => result.current.serve({ userId: 'user-member' }));
  act(() => result.current.close());
  expect(await screen.findByText('An earlier sale is complete')).toBeOnTheScreen();
});

/** A guest's wash for $14.00, whose payment was begun when the tablet went off. */
async function orderWash(paidBy?: 'cash') {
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
  const [{ id: checkoutId = 0, invoice } = {}] = sandbox.data.checkouts;
  if (!invoice) throw new Error('The wash is free.');
  const buyer = { userId: 'user-new', accountId: account.external_id__c };
  const request = { ...wash, checkoutId, invoiceId: invoice.id, isCashPayment: false };
  const goods: Goods = { kind: 'wash', request, places: ['activityId'] };
  await unclaimedPurchases.keep({ invoiceId: invoice.id, buyer, goods, paidBy });
  return { invoice, buyer };
}

test('a wash whose card was charged when the tablet went off is had at the next start, and staff are told', async () => {
  const { invoice, buyer } = await orderWash();
  const payment = createReaderPayment(sandbox.data, { amount: 1400, metadata: { invoiceId: invoice.id } });
  confirmReaderPayment(sandbox.data, payment, { card: { brand: 'visa', last4: '4242' } });
  await capturedPayments.keep({ ...buyer, invoiceId: invoice.id, paymentIntentId: payment.id, cents: 1400 });

  render(<Text>At the lane</Text>, { wrapper: inAttendantApp() });
  expect(await screen.findByText('A paid wash is ready')).toBeOnTheScreen();
  expect(screen.getByText(/paid for Shine before/)).toBeOnTheScreen();
  expect(sandbox.data.activities).toMatchObject([{ mobile_user__r__external_id__c: 'user-new' }]);
  expect(sandbox.charges.map(({ refunded }) => refunded)).toEqual([undefined]);
  const [redemption] = sandbox.requests.filter(({ path }) => path.endsWith('validate-and-redeem'));
  expect(redemption?.body).toMatchObject({ isCashPayment: false });
});

test.each([
  ['hears of', true, 'A paid wash is ready'],
  ['never hears of', false, 'An earlier sale was not completed'],
])('cash that the server %s after the tablet was off is named at the next start', async (_, arrives, notice) => {
  const { invoice } = await orderWash('cash');
  const release = sandbox.holdNext('get-invoice-by-id');
  render(<Text>At the lane</Text>, { wrapper: inAttendantApp() });
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('get-invoice-by-id'))).toBe(true));
  if (arrives) {
    finalizeInvoice(sandbox.data, invoice);
    payInvoice(sandbox.data, invoice, 'cash');
  }
  release();
  expect(await screen.findByText(notice)).toBeOnTheScreen();
  expect(sandbox.data.activities).toHaveLength(arrives ? 1 : 0);
});

test('a paid wash that the server has given up is named to staff once, and not at each start', async () => {
  const { invoice } = await orderWash();
  finalizeInvoice(sandbox.data, invoice);
  payInvoice(sandbox.data, invoice, { card: { brand: 'visa', last4: '4242' } });
  sandbox.failNext('validate-and-redeem', 400, { id: EErrorId.PaymentValidationFailed });
  render(<Text>At the lane</Text>, { wrapper: inAttendantApp() });
  expect(await screen.findByText('A paid wash is no longer available')).toBeOnTheScreen();
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
});
