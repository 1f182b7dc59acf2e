import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';

const user = userEvent.setup();

const open = (params?: object) =>
  render(<PrepaidPromotionsNavigator />, { wrapper: inCustomerApp('family', { params }) });
const openDetails = (prepaidPurchaseDetailId: number) =>
  open({ screen: 'HistoryDetails', params: { prepaidPurchaseDetailId } });

test('purchases are listed with what they cost and until when they can be used, the latest first', async () => {
  const [washBook, plan] = sandbox.data.prepaidPurchases;
  if (!washBook || !plan) throw new Error('There are no sample purchases.');
  Object.assign(washBook, { quantity: 1500, amount: 1500 * 1250, completed: '2020-03-01T15:00:00.000Z' });
  open();
  await user.press(await screen.findByRole('tab', { name: 'History' }));
  expect(await screen.findByText('Quantity: 1,500')).toBeVisible();
  expect(screen.getByText('Total: $18,750.00')).toBeVisible();
  expect(screen.getByText('Expired')).toBeVisible();
  expect(screen.getAllByText(/Confirmation Code/).map(({ props }) => props.children)).toEqual([
    'Confirmation Code: DUN-1002',
    'Confirmation Code: DUN-1001',
  ]);
});

test.each([
  ['Unredeemed', 'unredeemed-prepaid-promotion/get', 'Duration: 1 Month'],
  ['History', 'dynamic/query/prepaidPurchaseDetail', 'Confirmation Code: DUN-1001'],
])('%s: what was paid for and can not be loaded is not said to be none', async (name, path, text) => {
  sandbox.failNext(path, 500);
  open();
  await user.press(await screen.findByRole('tab', { name }));
  await press('Try again');
  expect(await screen.findByText(text)).toBeVisible();
});

test('an e-mail is sent again to a better address, unless the part is redeemed', async () => {
  const [gus, mary] = sandbox.data.prepaidPurchases[0]?.recipients ?? [];
  if (gus) gus.redeemed_on = '2026-03-02T15:00:00.000Z';
  openDetails(1);
  expect(await screen.findByText('Redeemed')).toBeVisible();
  await user.press(screen.getByRole('button', { name: 'RESEND EMAIL' }));

  const send = async () => {
    const button = await screen.findByRole('button', { name: 'Resend' });
    await waitFor(() => expect(button).toBeEnabled());
    await user.press(button);
  };
  await act(async () => fireEvent.changeText(await screen.findByLabelText('Email'), 'lee@dunbrisk.test '));
  await send();
  expect(await screen.findByText('Email sent.')).toBeTruthy();
  expect(await screen.findByText(/lee@dunbrisk\.test/)).toBeTruthy();
  expect(mary?.email).toBe('lee@dunbrisk.test');
  expect(sandbox.requests.findLast(({ path }) => path.endsWith('resend'))).toMatchObject({
    path: expect.stringContaining('prepaid-wash-promotions'),
    body: { recipientDetailId: 2, newRecipient: { firstName: 'Mary Ann', lastName: 'Lee' } },
  });

  // Once more, it goes to the better address too.
  await press('Close');
  await press('RESEND EMAIL');
  await send();
  await waitFor(() => expect(sandbox.requests.filter(({ path }) => path.endsWith('resend'))).toHaveLength(2));
  expect(mary?.email).toBe('lee@dunbrisk.test');
});

test('an e-mail that could not be sent is not said to be, and the next attempt goes to the same address', async () => {
  openDetails(2);
  await press('RESEND EMAIL');
  await act(async () => fireEvent.changeText(await screen.findByLabelText('Email'), 'gus@work.test'));
  sandbox.failNext('prepaid-plan-redemption/resend', 500);
  await press('Resend');
  expect(await screen.findByText('Error encountered while resending the email. Please try again.')).toBeTruthy();
  expect(screen.queryByText('Email sent.')).toBeNull();
  await press('RESEND EMAIL');
  expect(await screen.findByLabelText('Email')).toHaveDisplayValue('gus@work.test');
});

test('a purchase that is not there', async () => {
  openDetails(99);
  expect(await screen.findByText('No purchase details found for this promotion id: 99')).toBeVisible();
});
