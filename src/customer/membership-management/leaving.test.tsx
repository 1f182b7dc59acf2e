import { chargeAsWhole } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach, EConfigurableText } from '@/common';
import { navigationRef } from '@/core';
import { PlanNavigator } from '@/customer/navigation/PlanNavigator';
import { ERootScreens } from '@/customer/routes/ERootScreens';

const user = userEvent.setup();

/** Marcus Ember's account. */
const findAccount = () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('No sample member.');
  return account;
};

/** His only vehicle, with its plan. */
const findVehicle = () => {
  const [vehicle] = findAccount().vehicles;
  if (!vehicle?.subscription) throw new Error('The sample member has no plan.');
  return { ...vehicle, subscription: vehicle.subscription };
};

const open = (name: string) =>
  render(<PlanNavigator />, { wrapper: inCustomerApp('member', { params: { screen: name } }) });

async function choose(label: string, position: number) {
  await user.press(await screen.findByRole('combobox', { name: label }));
  turnWheel(position);
  await press('Done');
}

/** The reasons in the order of their list. */
const REASONS = { price: 1, away: 2, rarely: 3, moved: 4 };

async function leave(reason: keyof typeof REASONS) {
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('picklistValue'))).toBe(true));
  await choose('Why are you canceling?', REASONS[reason]);
  await press('Proceed');
}

/** What was asked of the server, each with the part of the body that matters here. */
const findBodies = (operation: string) =>
  sandbox.requests
    .filter(({ path }) => path.endsWith(`/${operation}`))
    .map(({ body }) => (body as { modification?: object }).modification ?? body);

/** What staff read about the offer, step by step. */
const findNotes = () => findBodies('log-retention-offer-action').map(body => Object.values(body as object).join(': '));

const GARAGE = ['Root', { screen: 'GarageTab', params: { selectMode: 'Manage' } }];
const NOTE = 'MBR201 - Current Plan: Gloss - Retention Offer:';

async function pauseFor(months: number) {
  // The plan is known a moment after the screen has come.
  await screen.findByText('Gloss');
  await choose('Pause Duration', months);
  await press('confirm');
}

describe('a pause', () => {
  test('is arranged for so many months, and its member sees it in the garage', async () => {
    open('PausePlan');
    await pauseFor(2);
    await waitFor(() => expect(getRoute()).toEqual(GARAGE));
    expect(findBodies('pause-vehicle-subscription')).toEqual([
      { vehicleId: 201, numberOfCycles: 2, comment: expect.stringContaining('for 2 billing cycles.') },
    ]);
    expect(findVehicle().subscription.pause_collection).not.toBeNull();
  });

  test('that fails can be tried again', async () => {
    open('PausePlan');
    sandbox.failNext('pause-vehicle-subscription', 500);
    await pauseFor(1);
    await screen.findByText('We could not pause your plan. Please try again.');
    await press('confirm');
    await waitFor(() => expect(getRoute()).toEqual(GARAGE));
  });

  test.each([EAccountApproach.ChargePerVehicleSingle, EAccountApproach.ChargePerUser, EAccountApproach.ChargePerWash])(
    'is that of the account where it has a single plan (%s)',
    async approach => {
      const account = findAccount();
      chargeAsWhole(account, approach);
      open('PausePlan');
      await pauseFor(1);
      await waitFor(() => expect(getRoute()).toEqual(GARAGE));
      expect(account.subscription?.pause_collection).not.toBeNull();
    },
  );

  test('that was offered has been taken, also when nobody can be told', async () => {
    open('Plan Cancellation');
    await leave('away');
    await press('Pause My Plan');
    await press('Continue');
    sandbox.failAlways('retention-offers/respond', 500);
    await pauseFor(1);
    await waitFor(() => expect(getRoute()).toEqual(GARAGE));
    expect(findBodies('respond')).toEqual([expect.objectContaining({ retentionOfferId: 2, accepted: true })]);
    expect(findNotes()).toEqual([
      `RETENTION_OFFER_PROVIDED: ${NOTE} Take a break - Pause - Pause offer`,
      `RETENTION_OFFER_ACCEPTED: ${NOTE} Take a break - Pause - Pause offer - Pause length: 1 cycles`,
    ]);
  });
});

describe('an offer to stay', () => {
  test('for less is taken once, whatever fails after that', async () => {
    open('Plan Cancellation');
    await leave('price');
    sandbox.failNext('apply-promo-code-to-subscription', 500);
    await press('Take Half Off');
    await screen.findByText('Promotion code could not be applied. Please contact support.');
    await press('Close');

    sandbox.failAlways('user/me-compressed', 500);
    await press('Take Half Off');
    await press('Continue');
    await waitFor(() => expect(getRoute()).toEqual(GARAGE));
    expect(findBodies('apply-promo-code-to-subscription')).toHaveLength(2);
    expect(findVehicle().subscription.discount?.coupon?.name).toBe('HALF');
    expect(sandbox.data.retentionAnswers).toEqual([expect.objectContaining({ retentionOfferId: 1, accepted: true })]);
  });

  test('for less is taken although a gateway gives up before the server has finished', async () => {
    open('Plan Cancellation');
    await leave('price');
    sandbox.finishLate('apply-promo-code-to-subscription');
    await press('Take Half Off');
    await screen.findByRole('button', { name: 'Continue' });
    expect(findBodies('apply-promo-code-to-subscription')).toHaveLength(1);
    expect(screen.queryByText(/could not be applied/)).toBeNull();
  });

  test('without a code leaves its member where they are', async () => {
    Object.assign(sandbox.data.retentionOffers[0] ?? {}, { promoCode: null });
    open('Plan Cancellation');
    await leave('price');
    await press('Take Half Off');
    await screen.findByText('Missing required data to apply promo code');
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    expect(sandbox.data.retentionAnswers).toEqual([]);
  });

  test('is declined by cancelling the plan of that vehicle, at the end of its period', async () => {
    open('Plan Cancellation');
    await leave('price');
    await press('Cancel My Plan');
    // Whoever leaves the app here has cancelled.
    await screen.findByRole('button', { name: 'Continue' });
    expect(findBodies('cancel-subscriptions')).toEqual([
      { cancellationReasonId: 100, cancelAtPeriodEnd: true, vehicleIds: [201] },
    ]);
    await press('Continue');
    await waitFor(() => expect(getRoute()).toEqual(GARAGE));
    expect(sandbox.data.retentionAnswers).toEqual([expect.objectContaining({ accepted: false })]);
    expect(findNotes()).toEqual([
      `RETENTION_OFFER_PROVIDED: ${NOTE} Half price - Promotion Code - Apply promo code: HALF`,
      `RETENTION_OFFER_DECLINED: ${NOTE} Half price - Promotion Code - Apply promo code: HALF`,
    ]);
  });

  test('stands until the plan is cancelled, which can be tried again', async () => {
    open('Plan Cancellation');
    await leave('price');
    sandbox.failNext('cancel-subscriptions', 500);
    await press('Cancel My Plan');
    await screen.findByText('Something went wrong. Please try again.');
    await press('Close');
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();

    sandbox.failAlways('retention-offers/respond', 500);
    await press('Cancel My Plan');
    await screen.findByRole('button', { name: 'Continue' });
    expect(findVehicle().subscription.cancel_at_period_end).toBe(true);
  });

  test('of a smaller plan opens those on top of it', async () => {
    open('Plan Cancellation');
    await leave('rarely');
    await press('Show Smaller Plans');
    await press('Continue');
    await waitFor(() => expect(getRoute()).toEqual(['Plan Sign Up', { skipVehicleSelection: true, downgrade: true }]));
    expect(findNotes()).toHaveLength(1);
  });
});

describe('who wants to leave', () => {
  const allow = (inApp: boolean, offers: boolean) =>
    Object.assign(sandbox.data.branding.generalInformation, {
      allow_in_app_cancellation__c: inApp,
      enable_retention_bot: offers,
    });
  const SUPPORT = [ERootScreens.UserSettings, { screen: 'ManageMembership', params: { showSupportMenu: true } }];

  test.each<[string, boolean, boolean, keyof typeof REASONS, unknown[]]>([
    ['has cancelled without an offer', true, true, 'moved', ['Root']],
    ['is offered something', true, true, 'price', ['Retention Offer']],
    ['is offered something before support', false, true, 'price', ['Retention Offer']],
    ['comes to support without an offer', false, true, 'moved', SUPPORT],
    ['comes to support without being offered anything', true, false, 'price', SUPPORT],
  ])('%s', async (_, inApp, offers, reason, route) => {
    allow(inApp, offers);
    open('Plan Cancellation');
    await leave(reason);
    await waitFor(() => expect(getRoute()).toEqual(route));
    expect(findBodies('log-subscription-cancellation-attempt')).toEqual([expect.objectContaining({ comment: '' })]);
    expect(findVehicle().subscription.cancel_at_period_end).toBe(route[0] === 'Root');
  });

  test.each([
    ['there are none', () => Object.assign(sandbox.data.tables, { picklistValue: [] })],
    ["they can't be loaded", () => sandbox.failAlways('picklistValue', 500)],
  ])('needs no reason where %s', async (_, prepare) => {
    prepare();
    open('Plan Cancellation');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
    await press('Proceed');
    await waitFor(() => expect(findVehicle().subscription.cancel_at_period_end).toBe(true));
  });

  test('has cancelled also where the attempt cannot be noted', async () => {
    sandbox.failAlways('log-subscription-cancellation-attempt', 500);
    open('Plan Cancellation');
    await leave('moved');
    await waitFor(() => expect(findVehicle().subscription.cancel_at_period_end).toBe(true));
  });

  test('goes on with support after an offer', async () => {
    allow(false, true);
    open('Plan Cancellation');
    await leave('price');
    await press('Cancel My Plan');
    await waitFor(() => expect(getRoute()).toEqual(SUPPORT));
    expect(findNotes().map(note => note.split(':')[0])).toEqual([
      'RETENTION_OFFER_PROVIDED',
      'RETENTION_OFFER_DECLINED',
    ]);
    expect(sandbox.data.retentionAnswers).toEqual([]);
  });

  test('and thinks better of it, comes back to the membership', async () => {
    open('Plan Cancellation');
    await leave('price');
    await press('Nevermind');
    await waitFor(() => expect(getRoute()).toEqual([ERootScreens.UserSettings, { screen: 'ManageMembership' }]));
    // The offer isn't found again on the way back.
    expect(navigationRef.getRootState()?.routes).toHaveLength(2);
    await waitFor(() => expect(findNotes()).toHaveLength(2));
    expect(findNotes()[1]).toContain('RETENTION_OFFER_CANCELLED');
  });

  test('has not cancelled while nobody knows whose plan is meant', async () => {
    findAccount().vehicles = [];
    open('Plan Cancellation');
    await leave('moved');
    await screen.findByText('Something went wrong. Please try again.');
    expect(findBodies('cancel-subscriptions')).toEqual([]);
  });

  test('is told who else has to leave the account', async () => {
    Object.assign(sandbox.data.branding.generalInformation, { use_dynamic_shared_account_limit: true });
    sandbox.data.branding.configurableTexts.push({
      id: 9999,
      name: EConfigurableText.DynamicShareLimitWarning,
      value__c: 'Somebody has to go before [planCancelDate].',
    });
    findAccount().members.push({ userId: 'user-new', priceId: null });
    open('Plan Cancellation');
    await leave('moved');
    await screen.findByText(/^Somebody has to go before \d/);
  });
});
