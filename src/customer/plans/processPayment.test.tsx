import { saveCard } from '@sandbox/billing/cards';
import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountType, EErrorId, SUBSCRIPTION_METADATA_KEYS } from '@/common';
import { getDeviceLimitsFromStore } from '@/features/checkout/promo-validation/couponDeviceUses';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { PlanPurchase, ProcessPaymentOptions } from '@/features/plans/sign-up/ProcessPayment';
import { useProcessPlanSignupPaymentGlobal } from '@/features/plans/sign-up/useProcessPlanSignupPaymentGlobal';
import { useProductsContext } from '@/features/products/ProductsContext';
import { buyGiftCard } from '@/features/unclaimed-purchases/buyGiftCardForTests';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { useMemberContext } from './MemberContext';
import { usePlanPaymentSetupCustomerApp } from './usePlanPaymentSetupCustomerApp';

const user = userEvent.setup();
const handleActionComplete = jest.fn();
const handleActionCancel = jest.fn();

/** Nora has a vehicle and no membership, Max has one. Both are charged by the vehicle. */
async function open(
  as: 'new' | 'member' = 'new',
  card: Parameters<typeof saveCard>[2] | null = { brand: 'visa', last4: '4242' },
) {
  if (card) saveCard(sandbox.data, `user-${as}`, card);
  const { result } = renderHook(
    () => {
      const setup = usePlanPaymentSetupCustomerApp();
      const { processPayment } = useProcessPlanSignupPaymentGlobal({
        ...setup,
        handleActionComplete,
        handleActionCancel,
      });
      const { closestLocation } = useClosestLocation();
      const { allProducts } = useProductsContext();
      const isReady = !!setup.vehicleId && !!closestLocation && !!allProducts;
      return { processPayment, isReady, member: useMemberContext() };
    },
    { wrapper: inCustomerApp(as) },
  );
  await waitFor(() => expect(result.current?.isReady).toBe(true));
  return {
    member: () => result.current.member,
    pay: (purchase: PlanPurchase, options?: ProcessPaymentOptions) =>
      act(() => result.current.processPayment(purchase, options)),
    /** For what asks something on the way. */
    start(purchase: PlanPurchase, options?: ProcessPaymentOptions) {
      let paying: Promise<unknown> = Promise.resolve();
      act(() => {
        paying = result.current.processPayment(purchase, options);
      });
      return paying;
    },
  };
}

const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));
const JOIN = 'add-vehicle-subscriptions';

test('a customer joins: once, at once, and is told', async () => {
  const { pay, member } = await open();
  const results = await Promise.all([
    pay({ priceId: 301 }, { showSuccessModal: true }),
    pay({ priceId: 301 }, { showSuccessModal: true }),
  ]);
  expect(results).toMatchObject([{ status: 'Paid', subscription: { status: 'active' } }, undefined]);
  expect(callsTo(JOIN)).toHaveLength(1);
  expect(member()).toMatchObject({ billingStatus: 'Regular', memberPriceId: 301 });
  expect(screen.getByText('Purchase complete!!')).toBeTruthy();
  expect(handleActionComplete).toHaveBeenCalledTimes(1);
  expect(logAnalyticsEvent).toHaveBeenCalledWith('purchase', expect.objectContaining({ value: 36.91 }));
});

test('a new member reads of that first, and then of what they had paid for before', async () => {
  const { pay } = await open();
  await buyGiftCard({ as: 'user-new' });
  await pay({ priceId: 301 }, { showSuccessModal: true });
  expect(screen.getByText('Purchase complete!!')).toBeVisible();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByText('We have sent $50.00 to Jo.')).toBeVisible();
});

test('a membership whose answer is lost is found, and not bought again', async () => {
  const { pay } = await open();
  sandbox.loseNext(JOIN);
  expect(await pay({ priceId: 301 })).toMatchObject({ status: 'Paid' });

  expect(callsTo(JOIN)).toHaveLength(1);
});

test('as long as nobody knows, nothing is bought again', async () => {
  const { pay } = await open();
  sandbox.loseNext(JOIN, 504);
  sandbox.failAlways('me-compressed', 500);
  expect(await pay({ priceId: 301 })).toBeUndefined();
  expect(screen.getByText(/You will not be charged twice/)).toBeTruthy();
  expect(await pay({ priceId: 301 })).toBeUndefined();

  sandbox.recover();
  expect(await pay({ priceId: 301 })).toMatchObject({ status: 'Paid' });
  expect(callsTo(JOIN)).toHaveLength(1);
});

test('whoever has joined is a member, whatever fails after that, and buys no other plan on top', async () => {
  const { start, pay, member } = await open();
  const release = sandbox.holdNext(JOIN);
  const paying = start({ priceId: 301 }, { showSuccessModal: true });
  await waitFor(() => expect(callsTo(JOIN)).toHaveLength(1));
  sandbox.failAlways('me-compressed', 500);
  handleActionComplete.mockRejectedValueOnce(new Error('Nowhere to go'));
  release();
  expect(await act(() => paying)).toMatchObject({ status: 'Paid' });
  expect(screen.getByText('Purchase complete!!')).toBeTruthy();

  sandbox.recover();
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(screen.getByText(/There is a membership with another plan already/)).toBeTruthy();
  expect(member()).toMatchObject({ memberPriceId: 301 });
  expect(callsTo(JOIN)).toHaveLength(1);
});

test('whoever has joined is a member in the whole app as soon as their account can be loaded', async () => {
  const { start, member } = await open();
  const release = sandbox.holdNext(JOIN);
  const paying = start({ priceId: 301 });
  await waitFor(() => expect(callsTo(JOIN)).toHaveLength(1));
  sandbox.failNext('me-compressed', 500);
  release();
  expect(await act(() => paying)).toMatchObject({ status: 'Paid' });
  expect(member().billingStatus).toBe('None');
  await waitFor(() => expect(member()).toMatchObject({ billingStatus: 'Regular', memberPriceId: 301 }), {
    timeout: 4000,
  });
});

test('a card that is declined tells why, and without one the payment is still to come', async () => {
  const { pay } = await open('new', { brand: 'visa', last4: '0002' });
  expect(await pay({ priceId: 301 })).toBeUndefined();
  expect(await screen.findByText(/Please try another card or contact your card issuer/)).toBeTruthy();

  sandbox.data.cards = [];
  expect(await pay({ priceId: 301 })).toEqual({ status: 'Error' });
  expect(screen.getByText(/Please verify your payment method and try again/)).toBeTruthy();

  saveCard(sandbox.data, 'user-new');
  expect(await pay({ priceId: 301 })).toMatchObject({ status: 'Paid' });
  expect(handleActionComplete).toHaveBeenCalledTimes(1);
});

test('a promo code that is refused at the payment is not blamed on the card', async () => {
  const { pay } = await open();
  sandbox.failNext(JOIN, 400, { id: EErrorId.PromoCodeInvalid });
  expect(await pay({ priceId: 301, promoCode: sandbox.data.promoCodes[0] })).toBeUndefined();
  expect(screen.getByText(/Please remove it, and try again/)).toBeVisible();
});

test('a connection that is lost before there is a card is not blamed on one', async () => {
  const { pay } = await open('new', null);
  sandbox.loseNext('setup-intent-payment-sheet');
  expect(await pay({ priceId: 301 }, { collectCardFirst: true })).toBeUndefined();
  expect(screen.getByText(/We could not reach our server/)).toBeVisible();
});

test('a promo code for one use on a device is used up with the membership', async () => {
  const { pay } = await open();
  const promoCode = sandbox.data.promoCodes.find(({ code }) => code === 'ONCE');
  const countUses = async () =>
    promoCode && (await getDeviceLimitsFromStore(promoCode.coupon)).map(({ limit }) => limit);
  sandbox.failNext(JOIN, 402, { data: { code: 'expired_card' } });
  await pay({ priceId: 301, promoCode });
  expect(await countUses()).toEqual([0, 0]);
  await pay({ priceId: 301, promoCode });
  expect(await countUses()).toEqual([1, 1]);
  expect(callsTo(JOIN).at(-1)?.body).toMatchObject({ modification: { promoCodeId: 'promo_4' } });
});

test('a member changes plan, and is led on once', async () => {
  const { pay, member } = await open('member');
  expect(await pay({ priceId: 401 }, { showSuccessModal: true })).toMatchObject({ status: 'Paid' });
  expect(member()).toMatchObject({ memberPriceId: 401 });
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(handleActionComplete).toHaveBeenCalledTimes(1);
  expect(callsTo(JOIN)).toEqual([]);
});

test('a change whose answer is lost has succeeded, as far as that can be known', async () => {
  const { pay, member } = await open('member');
  // The server may still be at work when the gateway has given up.
  sandbox.finishLate('modify-vehicle-subscription');
  expect(await pay({ priceId: 401 })).toMatchObject({ status: 'Paid' });
  expect(member()).toMatchObject({ memberPriceId: 401 });

  sandbox.loseNext('modify-vehicle-subscription', 504);
  sandbox.failAlways('me-compressed', 500);
  expect(await pay({ priceId: 301 })).toBeUndefined();
  expect(screen.getByText(/We could not confirm your payment/)).toBeTruthy();
});

test('a term that was paid at once keeps its plan', async () => {
  Object.assign(getVehicle(), { price_id: 309 });
  const { pay } = await open('member');
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(screen.getByText(/cannot be changed to a different plan/)).toBeTruthy();
  expect(callsTo('modify-vehicle-subscription')).toEqual([]);
});

test('what was arranged with a fleet stays, whatever leads to another plan', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  Object.assign(account ?? {}, { account_type__c: EAccountType.FleetPayPerWash });
  const { pay } = await open('member');
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(await screen.findByText(/plans of a fleet are arranged/)).toBeTruthy();
  expect(getVehicle()).toMatchObject({ price_id: 301 });
});

test('one whose membership has ended joins anew', async () => {
  Object.assign(getSubscription(), { status: 'canceled' });
  const { pay } = await open('member');
  expect(await pay({ priceId: 401 })).toMatchObject({ status: 'Paid' });
  expect(callsTo('modify-vehicle-subscription')).toEqual([]);
});

test('a failed change says so, and leads back', async () => {
  const { pay } = await open('member');
  sandbox.failNext('modify-vehicle-subscription', 500);
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(screen.getByText(/We could not update your subscription/)).toBeTruthy();
  await user.press(screen.getByText('Back'));
  expect(handleActionCancel).toHaveBeenCalledTimes(1);
});

test('whoever has paused their plan reads that it rests', async () => {
  getSubscription().pause_collection = { resumes_at: 4e9 };
  const { pay } = await open('member');
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(screen.getByText(/This membership is paused/)).toBeTruthy();
});

test('whoever is overdue pays that first', async () => {
  getSubscription().status = 'past_due';
  const { pay } = await open('member');
  expect(await pay({ priceId: 401 })).toBeUndefined();
  expect(screen.getByText(/Your account is past due/)).toBeTruthy();
});

test.each([
  ['Cancel', 0],
  ['Proceed & Downgrade', 1],
])('a promo code that would be lost is asked for: %s', async (answer, changes) => {
  const subscription = getSubscription();
  subscription.discounts = ['di_1'];
  subscription.metadata[SUBSCRIPTION_METADATA_KEYS.fixedPrice] = '1999';
  const { start } = await open('member');
  const paying = start({ priceId: 101 });
  await pressText(answer);
  await paying;
  expect(callsTo('modify-vehicle-subscription')).toHaveLength(changes);
});

function getVehicle() {
  const vehicle = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  if (!vehicle) throw new Error('Max has no vehicle.');
  return vehicle;
}

function getSubscription() {
  const { subscription } = getVehicle();
  if (!subscription) throw new Error('Max has no membership.');
  return subscription;
}
