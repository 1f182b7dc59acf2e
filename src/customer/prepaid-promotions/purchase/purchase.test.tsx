import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { pressOnceEnabled as press, pressText, pressTopmost } from '@test/press';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { turnWheel } from '@test/turnWheel';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EErrorId, EPrepaidPromotionType } from '@/common';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';
import { readRows } from '@/features/checkout/price-rows/rowsForTests';

const user = userEvent.setup();
const findButton = (name: string) => screen.findByRole('button', { name });
const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));
const getOpenInvoices = () => sandbox.data.invoices.filter(({ status }) => status === 'draft' || status === 'open');

/** "Six for Five", or "A Month to Give": they have the same id. */
function open(promotionType: EPrepaidPromotionType, as = 'new') {
  const purchase = { screen: 'PurchaseWizardStart', params: { promotionId: 1, promotionType } };
  render(<PrepaidPromotionsNavigator />, { wrapper: inCustomerApp(as, { params: purchase }) });
}

/** On the wheel, whose first position chooses nothing. */
async function choose(label: string, position: number) {
  await user.press((await screen.findAllByLabelText(label))[0] as never);
  turnWheel(position);
  await user.press(screen.getByText('Done'));
}

const expectDue = (cents: number) => waitFor(() => expect(readRows()).toContainEqual(['Amount Due', cents]));

const enterQuantity = (quantity: string) =>
  act(async () => fireEvent.changeText(await screen.findByLabelText('Promotion Quantity'), quantity));

async function chooseWashes(quantity: string) {
  await choose('Select a wash', 2);
  await enterQuantity(quantity);
  await press('next');
}

test('what is given out belongs to the quantity before; the invoice is that of what stands on the screen', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('2');
  expect(await screen.findByText('12 out of 12  washes allocated')).toBeVisible();
  await press('continue');
  await expectDue(14770);

  await user.press(screen.getByText('Selection'));
  await enterQuantity('1');
  await press('next');
  expect(await screen.findByText('6 out of 6  washes allocated')).toBeVisible();
  // Nobody gets past the new recipients.
  await user.press(screen.getByText('Checkout'));
  await press('continue');
  await expectDue(7385);
  await waitFor(() => expect(getOpenInvoices()).toHaveLength(1));
});

test('whoever is named as a recipient gets the other plan, too', async () => {
  open(EPrepaidPromotionType.Plan);
  await choose('Select a plan', 1);
  await enterQuantity('1');
  await press('next');
  await press(/^Remove/);
  await press('Add Recipient');
  const ann = { 'First Name': 'Ann', 'Last Name': 'Lee', Email: 'ann@dunbrisk.test' };
  for (const [label, entry] of Object.entries(ann)) await user.type(await screen.findByLabelText(label), entry);
  await pressTopmost('Add Recipient');
  await press('continue');
  await expectDue(2636);

  await pressText('Selection');
  await choose('Select a plan', 2);
  await press('next');
  await press('continue');
  await expectDue(2636);
  expect(callsTo('create-purchase').at(-1)?.body).toMatchObject({ productId: 2, recipients: [{ firstName: 'Ann' }] });
});

test('a checkout that was open overnight has another invoice in place of the one before', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('1');
  await press('continue');
  await expectDue(7385);
  const [before] = getOpenInvoices();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * 60 * 60 * 1000);
  await setAppState('active');
  await screen.findByText(/This checkout was open for so long/);
  now.mockRestore();
  await expectDue(7385);
  await waitFor(() => expect(getOpenInvoices()).toEqual([expect.not.objectContaining({ id: before?.id })]));
});

describe('washes that are paid, but could not be had at once,', () => {
  const expectWashes = async () => {
    expect(await screen.findByText('Purchase complete')).toBeTruthy();
    expect(getRoute()).toEqual(['Root']);
    expect(sandbox.charges).toMatchObject([{ amount: 7385 }]);
    expect(sandbox.data.storedWashes.filter(({ userId }) => userId === 'user-new')).toHaveLength(6);
  };

  beforeEach(async () => {
    open(EPrepaidPromotionType.Wash);
    await chooseWashes('1');
    await press('continue');
    sandbox.failNext('prepaid-wash-promotions/purchase', 500);
    await press('continue');
    await pressText('Pay $73.85');
    await screen.findByText(/Your payment went through, but/);
    // The header's own comes first.
    await user.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);
  });

  test('come at the next attempt, for no more money', async () => {
    expect(await screen.findByText('Your payment went through')).toBeVisible();
    expect(screen.queryByText('Amount Due')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await user.press(screen.getByText('Recipients'));
    await press('Finish Purchase');
    await expectWashes();
  });

  test('come to whoever closes the purchase', async () => {
    await press('Close');
    await expectWashes();
  });
});

test('a lost connection is not blamed on the card', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('1');
  await press('continue');
  sandbox.loseNext('payment-intent-payment-sheet');
  await press('continue');
  await screen.findByText(/We could not reach our server/);
});

test('washes that are paid, and that the server refuses, lead to support, and nobody reads it twice', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('1');
  await press('continue');
  const limit = { purchaseLimit: 1, currentQuantity: 1, quantityPreviouslyPurchased: 1 };
  sandbox.failAlways('prepaid-wash-promotions/purchase', 400, {
    id: EErrorId.PrepaidPromotionPurchaseLimit,
    data: limit,
  });
  await press('continue');
  await pressText('Pay $73.85');
  const reason = /contact support.* limited to 1 per customer, and you have already bought 1/;
  await screen.findByText(reason);
  await user.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);

  await press('Close');
  await waitFor(() => expect(callsTo('prepaid-wash-promotions/purchase')).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.queryByText(reason)).toBeNull();
});

test('whoever comes by a link while nothing can be loaded tries again', async () => {
  sandbox.failAlways('dynamic/query/washTypes', 500);
  open(EPrepaidPromotionType.Wash);
  await screen.findByText('Something went wrong');
  sandbox.recover();
  await press('Try again');
  expect(await screen.findByLabelText('Promotion Quantity')).toBeVisible();
});

test('without an invoice for the present choice there is none to pay', async () => {
  open(EPrepaidPromotionType.Plan);
  await choose('Select a plan', 1);
  await enterQuantity('1');
  expect(await screen.findByText('$24.99')).toBeVisible();
  await press('next');
  await press('continue');
  await expectDue(2636);

  await press('Back');
  await pressText('Selection');
  await enterQuantity('2');
  await press('next');
  sandbox.failNext('create-purchase', 500);
  await press('continue');
  expect(await screen.findByText('Something went wrong')).toBeVisible();
  expect(screen.queryByText('Amount Due')).toBeNull();
  expect(await findButton('continue')).toBeDisabled();

  await press('Try again');
  await expectDue(5273);
});

test('a plan for several months is compared with the price of as many', async () => {
  const [aMonth] = sandbox.data.planPromotions;
  const [price] = sandbox.data.products[0]?.prices ?? [];
  Object.assign(aMonth?.prepaidPlanPromotion ?? {}, { interval_count: 3 });
  const threeMonths = {
    ...price,
    id: 199,
    interval_count: 3,
    metadata: { ...price?.metadata, Tiers: [{ AmountPerUnit: 3000 }] },
  };
  sandbox.data.products[0]?.prices.push(threeMonths as never);
  open(EPrepaidPromotionType.Plan);
  await choose('Select a plan', 1);
  await enterQuantity('1');
  await press('next');
  await press('continue');
  await waitFor(() => expect(readRows()).toContainEqual(['Prepaid Plan Discount', -501]));
});

test('a customer without a zip code learns what is missing', async () => {
  for (const customer of sandbox.data.users) customer.zip_code__c = null;
  open(EPrepaidPromotionType.Plan);
  await choose('Select a plan', 1);
  await enterQuantity('1');
  await press('next');
  await press('continue');
  expect(await screen.findByText('Purchaser zip code cannot be empty')).toBeVisible();
});

test.each([
  ['1.5', 'Must be a positive number'],
  ['0', 'Quantity must be greater than 0'],
])('a promotion can not be bought %s times', async (quantity, message) => {
  open(EPrepaidPromotionType.Wash);
  await choose('Select a wash', 2);
  await enterQuantity(quantity);
  expect(await screen.findByText(message)).toBeVisible();
  expect(await findButton('next')).toBeDisabled();
});

test('the server decides how often a limited promotion may be bought', async () => {
  const [sixForFive] = sandbox.data.washBooks;
  if (sixForFive) sixForFive.prepaidPromotionDetail.purchase_limit = 4;
  open(EPrepaidPromotionType.Wash);
  await choose('Select a wash', 2);
  await enterQuantity('5');
  expect(await screen.findByText('You have exceeded the purchase limit for this promotion.')).toBeVisible();
  expect(callsTo('prepaid-wash-promotions/validate-purchase').at(-1)).toMatchObject({
    path: expect.stringContaining('anonymous'),
    body: { quantity: 5, promotionDetailId: 1, email: 'new@dunbrisk.test' },
  });
});

test('a quantity that could not be checked is checked again at the press', async () => {
  const [sixForFive] = sandbox.data.washBooks;
  if (sixForFive) sixForFive.prepaidPromotionDetail.purchase_limit = 4;
  open(EPrepaidPromotionType.Wash);
  await choose('Select a wash', 2);
  sandbox.failAlways('validate-purchase', 500);
  await enterQuantity('5');
  await press('next');
  expect(await screen.findByText(/There was an unexpected error/)).toBeTruthy();
  await user.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);

  sandbox.recover();
  await press('next');
  expect(await screen.findByText('You have exceeded the purchase limit for this promotion.')).toBeVisible();
  await enterQuantity('4');
  await press('next');
  expect(await screen.findByText('24 out of 24  washes allocated')).toBeVisible();
});

test('plans that are chosen anew after a cancelled payment leave no invoice behind', async () => {
  open(EPrepaidPromotionType.Plan);
  await choose('Select a plan', 1);
  await enterQuantity('1');
  await press('next');
  await press('continue');
  await press('continue');
  await pressText('Cancel');
  await press('Back');
  await pressText('Selection');
  await enterQuantity('2');
  await press('next');
  await press('continue');
  await expectDue(5273);
  await waitFor(() => expect(getOpenInvoices()).toHaveLength(1));
});

test('who moves to another site meanwhile pays there, and sees no broken screen', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('1');
  await press('continue');
  await expectDue(7385);
  placePhone({ latitude: 43.1012, longitude: -89.3521 });
  await waitFor(() =>
    expect(callsTo('get-invoice').map(({ body }) => (body as { locationId: string }).locationId)).toEqual([
      'site-2',
      'site-1',
    ]),
  );
  await waitFor(() => expect(getOpenInvoices()).toHaveLength(1));
});

test('a wallet that is to keep its money gets an invoice of its own, in place of the one before', async () => {
  for (const customer of sandbox.data.users) customer.wallet_management_setting = 'MANUAL';
  open(EPrepaidPromotionType.Wash, 'family');
  await chooseWashes('1');
  await press('continue');
  await expectDue(6135);
  await user.press(screen.getByLabelText('Remove Gift Card Balance Applied'));
  await expectDue(7385);
  expect(callsTo('get-invoice').map(({ body }) => (body as { destination: string }).destination)).toEqual([
    'stripe',
    'wallet',
  ]);
  await waitFor(() => expect(getOpenInvoices()).toHaveLength(1));
});

test('who has come to a site that does not sell the promotion is not left waiting', async () => {
  open(EPrepaidPromotionType.Wash);
  await chooseWashes('1');
  await press('continue');
  await expectDue(7385);
  sandbox.data.washBooks = [];
  placePhone({ latitude: 43.1012, longitude: -89.3521 });
  expect(await screen.findByText('Something went wrong')).toBeVisible();
});
