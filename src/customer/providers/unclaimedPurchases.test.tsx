import { finalizeInvoice, findInvoice, payInvoice } from '@sandbox/billing/invoices';
import { orderPrepaid } from '@sandbox/billing/prepaidPurchases';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EEndpointType, EErrorId } from '@/common';
import { AppEntryGuard } from '@/customer/navigation/guards/AppEntryGuard';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { buyGiftCard } from '@/features/unclaimed-purchases/buyGiftCardForTests';

const user = userEvent.setup();

const startApp = (as?: string) => render(<AppEntryGuard />, { wrapper: inCustomerApp(as) });

test('a gift card that was paid before the app was closed is sent when it opens', async () => {
  await buyGiftCard();
  startApp();
  await screen.findByText('We have sent $50.00 to Jo.');
  expect(sandbox.data.reports.giftCardEmails).toMatchObject([{ to: 'jo@friends.test' }]);
  expect(await unclaimedPurchases.list()).toEqual([]);
});

test('one whose e-mail fails says so, after the one before it', async () => {
  await buyGiftCard();
  await buyGiftCard({ recipientEmail: 'jo@friends.invalid' });
  startApp();
  await screen.findByText('We have sent $50.00 to Jo.');
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await screen.findByText(/The email to jo@friends.invalid with \$50.00 failed/);
});

test('what is paid and can not be had yet is told, and asked for again', async () => {
  await buyGiftCard();
  sandbox.failNext('get-purchase', 500);
  startApp();
  await screen.findByText(/We could not finish your purchase yet/);
  screen.unmount();

  startApp();
  await screen.findByText('We have sent $50.00 to Jo.');
});

test.each<[string, Parameters<typeof sandbox.failAlways>, RegExp]>([
  ['can not be had yet', ['get-purchase', 500], /We could not finish your purchase yet/],
  [
    'the server refuses',
    ['get-purchase', 400, { id: EErrorId.GiftCardInvoiceInvalid, message: 'The promotion has ended.' }],
    /Please contact support.* The promotion has ended/,
  ],
])('what is paid and %s is explained once, and not at each start', async (_, failure, message) => {
  await buyGiftCard();
  sandbox.failAlways(...failure);
  startApp();
  await screen.findByText(message);
  screen.unmount();

  const { length } = sandbox.requests;
  startApp();
  await waitFor(() =>
    expect(sandbox.requests.slice(length).some(({ path }) => path.endsWith('get-purchase'))).toBe(true),
  );
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.queryByText(message)).toBeNull();
  expect(await unclaimedPurchases.list()).toHaveLength(1);
});

test('what was not paid can no longer be paid, and what somebody else has bought is theirs', async () => {
  const unpaid = await buyGiftCard({ isPaid: false });
  await buyGiftCard({ as: 'user-family' });
  startApp();
  await waitFor(() => expect(unpaid.status).toBe('deleted'));
  await act(async () => {});
  expect(sandbox.data.reports.giftCardEmails).toEqual([]);
  expect(await unclaimedPurchases.list()).toMatchObject([{ buyer: { userId: 'user-family' } }]);
});

test('what the server no longer knows was given up, and is not asked for each time', async () => {
  await buyGiftCard({ isPaid: false });
  sandbox.data.invoices.length = 0;
  startApp();
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
});

test('staff whose tablet went off after a guest had paid for a wash book hear that it is sold, or will be', async () => {
  const [washBook] = sandbox.data.washBooks;
  if (!washBook) throw new Error('There are no wash books.');
  const { id: invoiceId } = orderPrepaid(sandbox.data, {
    userId: 'user-guest',
    detail: washBook.prepaidPromotionDetail,
    content: { washTypeId: 2 },
    quantity: 1,
    amount: 7000,
    toGiveOut: 6,
    recipients: [{ firstName: 'Card', email: '', quantity: 6, code: 'WB-7' }],
    destination: 'stripe',
  });
  const invoice = findInvoice(sandbox.data, 'user-guest', invoiceId);
  finalizeInvoice(sandbox.data, invoice);
  payInvoice(sandbox.data, invoice, { card: { brand: 'visa', last4: '4242' } });
  const goods = { kind: 'washBook', seller: EEndpointType.Attendant } as const;
  await unclaimedPurchases.keep({ invoiceId, buyer: { userId: 'user-guest' }, goods });

  sandbox.failNext('attendant/prepaid-wash-promotions/purchase', 500);
  startApp('attendant');
  await screen.findByText('An earlier payment went through');
  screen.unmount();

  startApp('attendant');
  await screen.findByText('An earlier sale is complete');
  expect(sandbox.data.prepaidPurchases.at(-1)).toMatchObject({ invoiceId, recipients: [{ code: 'WB-7' }] });
});
