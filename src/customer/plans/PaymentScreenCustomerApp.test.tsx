import { chargeAsWhole } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAccountApproach } from '@/common';
import { useOnChange } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { expectRowsToAddUp, readRows } from '@/features/checkout/price-rows/rowsForTests';
import { useGarageContext } from '@/features/garage/GarageContext';
import { type PlanSignup, usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import type { ProductPrice } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';
import { PaymentScreenCustomerApp } from './PaymentScreenCustomerApp';

const user = userEvent.setup();
const pay = jest.fn(async () => true);

/** What the steps before the checkout can still change. */
let signup: PlanSignup;
let refresh: () => Promise<unknown>;
function OtherSteps() {
  const present = usePlanSignup();
  const { refreshContext } = useAccountsContext();
  useOnChange(() => {
    signup = present;
    refresh = () => refreshContext(false);
  }, [present]);
  return null;
}

/** Someone has come as far as the checkout: vehicle and price are chosen. */
function Chosen({ priceId, children }: PropsWithChildren<{ priceId: number }>) {
  const { findPriceById, productsKeyedById } = useProductsContext();
  const { selectedVehicle } = useGarageContext();
  const price = findPriceById(priceId);
  return (
    price &&
    selectedVehicle && (
      <PlanSignupProvider
        acknowledgmentKey="NONE"
        initialPrice={price}
        initialProduct={productsKeyedById[price.product_id]}
      >
        <OtherSteps />
        {children}
      </PlanSignupProvider>
    )
  );
}

function open(priceId: number, more: Partial<Parameters<typeof PaymentScreenCustomerApp>[0]> = {}, as = 'member') {
  const App = inCustomerApp(as);
  const priceInfo = { text: '$27.99', label: 'per month', unitAmount: 2799 };
  render(
    <App>
      <Chosen priceId={priceId}>
        <PaymentScreenCustomerApp processPaymentAction={pay} priceInfo={priceInfo} {...more} />
      </Chosen>
    </App>,
  );
}

const findPrice = (priceId: number) =>
  sandbox.data.products.flatMap(({ prices }) => prices).find(({ id }) => id === priceId) as ProductPrice;
const rowNames = () => readRows().map(([name]) => name);
const dueNow = async () => {
  await screen.findByText('Amount Due');
  return readRows().at(-1);
};
const calls = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));
const getSubscription = () => {
  const subscription = sandbox.data.accounts
    .flatMap(({ vehicles }) => vehicles)
    .find(({ vehicleId }) => vehicleId === 201)?.subscription;
  if (!subscription) throw new Error('No sample subscription.');
  return subscription;
};

describe('what is due today', () => {
  test('is the whole price for whoever joins', async () => {
    sandbox.data.cards.push(...sandbox.data.cards.map(card => ({ ...card, userId: 'user-new' })));
    open(201, {}, 'new');
    expect(await dueNow()).toEqual(['Amount Due', 2953]);
    expectRowsToAddUp();
  });

  test('is the difference for the rest of the period for who takes a larger plan', async () => {
    open(401, { initialPromoCodeOverride: 'SAVE5' });
    expect(await dueNow()).toEqual(['Amount Due', 338]);
    expect(signup.promoCode).toBeNull();
    expectRowsToAddUp();
    expect(screen.getByText(/^Prorated for/)).toBeOnTheScreen();
    expect(screen.queryByText('Apply promotion')).toBeNull();
  });

  test.each([EAccountApproach.ChargePerUser, EAccountApproach.ChargePerWash])(
    'is the same where the plan is that of the account (%s)',
    async approach => {
      const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
      if (account) chargeAsWhole(account, approach);
      open(401);
      expect(await dueNow()).toEqual(['Amount Due', 338]);
      expect(calls('preview-existing-subscription-invoice')[0]?.body).not.toHaveProperty('vehicleId');
    },
  );

  test('is nothing for who takes a smaller plan, which is paid when it begins', async () => {
    open(201);
    const begins = new Date(getSubscription().current_period_end * 1000).toLocaleDateString();
    expect(await dueNow()).toEqual(['Amount Due', 0]);
    expect(readRows().at(-2)).toEqual([`Due on ${begins}`, 2953]);
    expect(screen.getByText(new RegExp(`effective on ${begins}`))).toBeOnTheScreen();
    expect(screen.queryByText(/Prorated|promo code/)).toBeNull();
  });

  test.each([
    ['a deal', { dealCode: 'SAVE5', initialPromoCodeOverride: 'SAVE5' }],
    ['an accepted offer', { initialPromoCodeOverride: 'SAVE5' }],
  ])('is not lowered by the code of %s for who takes a smaller plan: it would count now', async (_, codes) => {
    open(201, codes);
    expect(await screen.findByText(/SAVE5 was not applied\. This change lies ahead/)).toBeOnTheScreen();
    expect(await dueNow()).toEqual(['Amount Due', 0]);
    expect(screen.queryByText('Apply promotion')).toBeNull();
    expect(signup.promoCode).toBeNull();
  });

  test('is the whole price where the membership has ended, also for the same plan', async () => {
    getSubscription().status = 'canceled';
    open(301);
    expect(await dueNow()).toEqual(['Amount Due', 3691]);
    expect(screen.getByText('Apply promotion')).toBeOnTheScreen();
  });

  test('is the difference as soon as there turns out to be a membership', async () => {
    getSubscription().status = 'canceled';
    open(401);
    expect(await dueNow()).toEqual(['Amount Due', 4535]);
    getSubscription().status = 'active';
    await act(() => refresh());
    await waitFor(async () => expect(await dueNow()).toEqual(['Amount Due', 338]));
  });

  test('is nothing while a membership from the earlier system is paid', async () => {
    getSubscription().status = 'canceled';
    const billingCycleAnchor = Date.now() + 9 * 24 * 60 * 60 * 1000;
    open(201, { billingCycleAnchor, isMigrationPayment: true });
    expect(await dueNow()).toEqual(['Amount Due', 0]);
    expect(readRows().at(-2)).toEqual([`Due on ${new Date(billingCycleAnchor).toLocaleDateString()}`, 2953]);
    expect(screen.queryByText('Add referral code')).toBeNull();
  });

  test('is nothing with a deal for a larger plan', async () => {
    open(401, { isSubscriptionUpgradeDeal: true });
    expect(await dueNow()).toEqual(['Amount Due', 0]);
    expect(rowNames()).toEqual(['Subtotal', 'Amount Due']);
  });
});

test.each([
  ['a larger plan, of which the rest of the period is paid now', 401, 1, 2799],
  ['a larger plan for two users', 401, 2, 7738],
  ['a smaller plan, which is paid when it begins', 201, 1, 2953],
])('another card is to pay each whole period of %s', async (_, priceId, users, amountDue) => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  const effectiveDate = getSubscription().current_period_end;
  if (account && users > 1) {
    chargeAsWhole(account, EAccountApproach.ChargePerUser);
    account.members.push({ userId: 'user-family', priceId: null });
  }
  open(priceId);
  await dueNow();
  await press(/Change/);
  const paymentDetails = expect.objectContaining({ amountDue, effectiveDate });
  expect(getRoute()).toEqual([ERootScreens.UpdateCreditCard, { paymentDetails }]);
});

test('the plan that a member has already cannot be bought again', async () => {
  open(301);
  await screen.findByText(/error while generating your invoice/);
  expect(screen.queryByRole('button', { name: 'Checkout' })).toBeNull();
  expect(calls('subscription-invoice')).toEqual([]);
});

test('a price that the server could not tell is asked for again by a press', async () => {
  sandbox.failNext('preview-existing-subscription-invoice', 500);
  open(401);
  await press('Try again');
  expect(await screen.findByText('Amount Due')).toBeVisible();
});

describe('codes', () => {
  beforeEach(() => {
    getSubscription().status = 'canceled';
  });

  test('that a customer comes with count before anything can be paid, a minimum included', async () => {
    const release = sandbox.holdNext('validate-new-subscription');
    open(301, { initialPromoCodeOverride: 'BIG20' });
    await waitFor(() => expect(calls('validate-new-subscription')).toHaveLength(1));
    await press('Checkout');
    expect(pay).not.toHaveBeenCalled();

    release();
    await screen.findByText('Coupon - $20.00 off');
    expect(await dueNow()).toEqual(['Amount Due', 1581]);
    await press('Checkout');
    expect(pay).toHaveBeenCalledWith(
      expect.objectContaining({ priceId: 301, promoCode: expect.objectContaining({ code: 'BIG20' }) }),
      true,
    );
  });

  test('that are still being checked when the customer goes back are not put on another price', async () => {
    const release = sandbox.holdNext('validate-new-subscription');
    open(301, { initialPromoCodeOverride: 'BIG20' });
    await waitFor(() => expect(calls('validate-new-subscription')).toHaveLength(1));
    act(() => signup.setSelectedPrice(null));
    await act(async () => release());
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    expect(signup.promoCode).toBeNull();
  });

  test('count although the server could not check the other one', async () => {
    const release = sandbox.holdNext('preview-subscription-invoice');
    open(301, { initialPromoCodeOverride: 'BIG20' });
    await waitFor(() => expect(calls('preview-subscription-invoice')).toHaveLength(1));
    act(() => signup.setReferralCode('WASH1001'));
    sandbox.failNext('validate-referral-code', 500);
    release();
    expect(await dueNow()).toEqual(['Amount Due', 1081]);
    expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
  });

  test("go on to another plan where they hold, and are missed where they don't", async () => {
    open(301, { initialPromoCodeOverride: 'BIG20' });
    await screen.findByText('Coupon - $20.00 off');
    act(() => signup.setSelectedPrice(findPrice(401)));
    await screen.findByText('Coupon - $20.00 off');
    expect(await dueNow()).toEqual(['Amount Due', 2425]);

    act(() => signup.setSelectedPrice(findPrice(201)));
    await screen.findByText(/The promo code BIG20 was not applied\./);
    expect(await dueNow()).toEqual(['Amount Due', 2953]);
  });

  test('that are removed stay away from the other plans too, until they are typed', async () => {
    open(301, { initialPromoCodeOverride: 'big20' });
    await press('Remove Coupon - $20.00 off');
    await waitFor(async () => expect(await dueNow()).toEqual(['Amount Due', 3691]));
    act(() => signup.setSelectedPrice(findPrice(401)));
    expect(await dueNow()).toEqual(['Amount Due', 4535]);
    expect(calls('validate-new-subscription')).toHaveLength(1);

    await press('Apply promotion');
    await press('Add Promo Code');
    await user.type(await screen.findByLabelText(/Enter Promo Code/), 'big20');
    await press('Apply Code');
    await screen.findByText('Coupon - $20.00 off');
    act(() => signup.setSelectedPrice(findPrice(301)));
    await screen.findByText('Coupon - $20.00 off');
    expect(await dueNow()).toEqual(['Amount Due', 1581]);
  });

  test('are added, and taken off again', async () => {
    open(301);
    await press('Apply promotion');
    await press('Add Promo Code');
    await user.type(await screen.findByLabelText(/Enter Promo Code/), 'save5');
    await press('Apply Code');
    await press('Add referral code');
    await user.type(await screen.findByPlaceholderText('Enter Referral Code'), 'wash1001');
    await press('Apply');

    await waitFor(() => expect(rowNames()).toEqual(expect.arrayContaining(['Promo Discount', 'Referral Code'])));
    expect(await dueNow()).toEqual(['Amount Due', 2664]);
    await press('Remove Coupon - $5.00 off');
    await press('Remove Referral Code');
    await waitFor(async () => expect(await dueNow()).toEqual(['Amount Due', 3691]));
  });
});

describe('a payment', () => {
  test('is made once, however often the button is pressed', async () => {
    open(201);
    await dueNow();
    await press('Checkout');
    await press('Checkout');
    expect(pay).toHaveBeenCalledTimes(1);
  });

  test('that has failed can be tried again', async () => {
    pay.mockRejectedValueOnce(new Error('Something unforeseen.')).mockResolvedValueOnce(false);
    open(201, { onCancel: () => {} });
    await dueNow();
    await press('Checkout');
    expect(screen.getByRole('button', { name: 'Cancel' })).toBeEnabled();
    await press('Checkout');
    await press('Checkout');
    expect(pay).toHaveBeenCalledTimes(3);
  });
});
