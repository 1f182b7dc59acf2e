import {
  Compressor,
  EAccountApproach,
  EErrorId,
  EInteriorServiceTunnelSessionStatusId,
  EMobileUserActivityStatusId,
  EPaymentTypeId,
} from '@/common';
import { saveCard } from './billing/cards';
import { createSandbox } from './createSandbox';
import { chargeAsWhole, createVehicle } from './data/accounts';
import { listen } from './listen';
import { findPlanWashTypeId } from './washes/memberWashes';
import { issueCode, setStatus } from './washes/washCodes';

let sandbox: ReturnType<typeof createSandbox>;

beforeEach(() => {
  sandbox = createSandbox();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

async function call(path: string, body?: object, { as = '', headers = {} } = {}) {
  const response = await sandbox.fetch(`http://localhost:4000/api/${path}`, {
    method: body ? 'POST' : 'GET',
    body: body && JSON.stringify(body),
    headers: {
      'Zud-Tenant': 'DUNBRISK',
      ...(as && { Authorization: `Bearer ${sandbox.signIn(`${as}@dunbrisk.test`).AccessToken}` }),
      ...headers,
    },
  });
  const text = await response.text();
  const answer = text ? JSON.parse(text) : undefined;
  return { status: response.status, answer: Compressor.compressed(answer) ? Compressor.uncompress(answer) : answer };
}

describe('refusals', () => {
  test.each([
    ['a misspelt field', { themId: 1 }, 'Unknown field "themId". Missing field "themeId".'],
    ['a field of another kind', { themeId: '1' }, 'Field "themeId" is no number.'],
    ['a field too many', { themeId: 1, more: 1 }, 'Unknown field "more".'],
  ])('%s is named', async (_, body, message) => {
    const { status, answer } = await call('anonymous/branding/get-theme-by-id', body);
    expect([status, answer.error.message]).toEqual([400, message]);
  });

  test('fields inside of records and lists are named with their place', async () => {
    const vehicle = { vif_id: -1, color_id: -1, is_temp_tag: false, does_not_have_license_plate: 1, plate: 'ABC' };
    const body = { accountId: 'account-2', modification: { vehicles: [vehicle] } };
    const { answer } = await call('user/accounts/add-vehicles', body, { as: 'member' });
    expect(answer.error.message).toBe(
      'Unknown field "modification.vehicles[0].plate". ' +
        'Field "modification.vehicles[0].does_not_have_license_plate" is no flag.',
    );
  });

  test.each([
    ['a path that it does not know', 'anonymous/nowhere', {}, 404],
    ['a call without its tenant', 'anonymous/metadata/get-mobile-app', { headers: { 'Zud-Tenant': '' } }, 400],
    ['a stranger', 'public/user/me-compressed', {}, 401],
    ['a customer who acts for another', 'public/user/me-compressed', actingFor('new', 'member'), 403],
  ])('%s', async (_, path, options, status) => {
    expect((await call(path, undefined, options)).status).toBe(status);
  });
});

describe('a user on their accounts', () => {
  const readMe = async (options: object) => (await call('public/user/me-compressed', undefined, options)).answer;
  const onAccount = (as: string, id: string) => ({ as, headers: { 'Zud-Account-Id': id } });

  test('is found on the account that the request names, else on their own', async () => {
    const { answer: overviews } = await call('user/account-billing/user-accounts-overview', undefined, {
      as: 'family',
    });
    expect(overviews.map(({ name }: { name: string }) => name)).toEqual(['Milligan Family', 'Cabin', "Gus's Garage"]);

    const cabin = await readMe(onAccount('family', overviews[1].external_id__c));
    expect(cabin.accountContext.account.name).toBe('Cabin');
    const standard = await readMe(onAccount('family', 'USE-DEFAULT-ACCOUNT'));
    expect(standard.accountContext.account.name).toBe('Milligan Family');
  });

  test('is refused on accounts that are gone or belong to others', async () => {
    expect((await readMe(onAccount('member', 'account-99'))).error.id).toBe(EErrorId.AccountNotFound);
    expect((await readMe(onAccount('member', 'account-3'))).error.id).toBe(EErrorId.AccountUserNotOnAccount);
  });

  test('is seen by staff who act for them', async () => {
    expect((await readMe(actingFor('attendant', 'member'))).mobileUser.email__c).toBe('member@dunbrisk.test');
  });

  test('is nobody right after a sign-up, unless known by their e-mail', async () => {
    const [person] = sandbox.data.people;
    if (!person) throw new Error('No people.');
    sandbox.data.people.push({ ...person, userId: 'sign-up', email: 'legacy@dunbrisk.test' });

    expect(await readMe({ as: 'legacy' })).toBeUndefined();
    const { answer } = await call('public/user/find-by-email-compressed', undefined, { as: 'legacy' });
    expect(answer.mobileUser.name).toBe('Lee Gacey');
    expect(await readMe({ as: 'legacy' })).toEqual(answer);
  });
});

test('nobody deletes anyone but themselves', async () => {
  const before = structuredClone(sandbox.data.accounts);
  for (const operation of ['validate', 'delete']) {
    const { status } = await call(`user/user-delete/${operation}`, { userId: 'user-member' }, { as: 'new' });
    expect(status).toBe(403);
  }
  expect(sandbox.data.accounts).toEqual(before);
});

test('an account that follows on a deleted one is a new one', async () => {
  await call('user/user-delete/delete', { userId: 'user-new' }, { as: 'new' });
  await call('user/account/add-account', { accountName: 'Boat' }, { as: 'member' });

  const ids = sandbox.data.accounts.map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
});

test('a membership is bought, paused, resumed, changed and cancelled', async () => {
  const change = async (operation: string, modification: object) => {
    const { answer } = await call(
      `user/accounts/${operation}`,
      { accountId: 'account-1', modification },
      { as: 'new' },
    );
    return answer.accountVehicles?.[0] ?? answer;
  };
  const vehicleId = 101;

  saveCard(sandbox.data, 'user-new');
  const bought = await change('add-vehicle-subscriptions', { vehicle: { id: vehicleId, priceId: 201 }, appId: 1 });
  expect(bought).toMatchObject({ status: 'active', latest_invoice: { amount_paid: 2953 } });

  const paused = await change('pause-vehicle-subscription', { vehicleId, numberOfCycles: 1, comment: '' });
  expect(paused.subscription.pause_collection.resumes_at).toBeGreaterThan(paused.subscription.current_period_end);
  expect((await change('unpause-vehicle-subscription', { vehicleId })).subscription.pause_collection).toBeNull();

  const smaller = await change('modify-vehicle-subscription', { vehicleId, priceId: 101 });
  expect([smaller.vehicle.price_id, smaller.tempPriceId]).toEqual([101, 201]);
  const kept = await change('modify-vehicle-subscription', { vehicleId, priceId: 201 });
  expect([kept.vehicle.price_id, kept.tempPriceId]).toEqual([201, null]);
  const greater = await change('modify-vehicle-subscription', { vehicleId, priceId: 401 });
  expect([greater.vehicle.price_id, greater.tempPriceId]).toEqual([401, null]);

  const cancelled = await change('cancel-subscriptions', { vehicleIds: [vehicleId], cancelAtPeriodEnd: true });
  expect(cancelled.subscription.cancel_at).toBe(cancelled.subscription.current_period_end);
  expect((await change('remove-vehicles', { vehicleIds: [vehicleId] })).error.id).toBe(
    EErrorId.VehicleCantRemoveVehicleWithSubscription,
  );
});

test('a membership costs what its preview has said', async () => {
  saveCard(sandbox.data, 'user-new');
  const as = { as: 'new' };
  const preview = async (operation: string, body: object) =>
    (await call(`user/invoice/${operation}`, body, as)).answer.invoice.amount_due;
  const change = (operation: string, modification: object) =>
    call(`user/accounts/${operation}`, { accountId: 'account-1', modification }, as);

  const addPriceData = { id: 101, quantity: 1 };
  const promoCodeId = 'promo_1';
  const first = await preview('preview-subscription-invoice', { addPriceData, promoCodeId });
  await change('add-vehicle-subscriptions', { vehicle: { id: 101, priceId: 101 }, promoCodeId, appId: 1 });

  const upgrade = await preview('preview-existing-subscription-invoice', {
    vehicleId: 101,
    addPriceData: { id: 401, quantity: 1 },
    removePriceData: addPriceData,
    prorationBehavior: 'always_invoice',
  });
  await change('modify-vehicle-subscription', { vehicleId: 101, priceId: 401 });
  expect([first, upgrade]).toEqual([1581, 2427]);
  expect(sandbox.data.charges.map(({ amount }) => amount)).toEqual([first, upgrade]);
});

test.each([EAccountApproach.ChargePerUser, EAccountApproach.ChargePerWash])(
  'so does that of a whole account, whichever vehicle is named (%s)',
  async approach => {
    const account = findAccount('member');
    chargeAsWhole(account, approach);
    const { answer } = await call(
      'user/invoice/preview-existing-subscription-invoice',
      {
        vehicleId: 201,
        addPriceData: { id: 401, quantity: 1 },
        removePriceData: { id: 301, quantity: 1 },
        prorationBehavior: 'always_invoice',
      },
      { as: 'member' },
    );
    const body = { accountId: account.external_id__c, modification: { priceId: 401 } };
    await call('user/accounts/modify-user-subscription', body, { as: 'member' });
    expect(answer.invoice.amount_due).toBe(338);
    expect(sandbox.data.charges.map(({ amount }) => amount)).toEqual([338]);
  },
);

test('who was brought by another customer pays that much less, and a deal for a larger plan costs nothing now', async () => {
  saveCard(sandbox.data, 'user-new');
  const modification = { vehicle: { id: 101, priceId: 101 }, referralCode: 'WASH1002', appId: 1 };
  await call('user/accounts/add-vehicle-subscriptions', { accountId: 'account-1', modification }, { as: 'new' });
  const deal = { dealId: 'deal-7', vehicleId: 101, newPriceId: 401 };
  await call('user/deals/complete-subscription-upgrade-deal', deal, { as: 'new' });
  expect(sandbox.data.charges.map(({ amount }) => amount)).toEqual([2109 - 500]);
});

test('where only the same plan makes the next one cheaper, another plan is charged in full', async () => {
  sandbox.data.branding.generalInformation.limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only = true;
  saveCard(sandbox.data, 'user-member');
  findAccount('member').vehicles.push(createVehicle(202, 'MBR202'), createVehicle(203, 'MBR203'));
  // Gloss, which the first car has, and Bright.
  for (const vehicle of [
    { id: 202, priceId: 301 },
    { id: 203, priceId: 101 },
  ]) {
    const body = { accountId: findAccount('member').external_id__c, modification: { vehicle, appId: 1 } };
    await call('user/accounts/add-vehicle-subscriptions', body, { as: 'member' });
  }
  expect(sandbox.charges.map(({ amount }) => amount)).toEqual([2953, 2109]);
});

describe('at the lanes', () => {
  const { AtLoadingBelt, Pending } = EInteriorServiceTunnelSessionStatusId;
  const see = async (question: string, body: object) =>
    (await call(`attendant/tunnel-session/${question}`, body, { as: 'attendant' })).answer;

  test('the car of an account that is charged as a whole has its plan', async () => {
    chargeAsWhole(findAccount('member'), EAccountApproach.ChargePerUser);
    const { vehicleData } = await see('get-tunnel-session', { tunnelSessionId: sandbox.lane.arrive('member').id });
    expect(vehicleData.planName).toBe('Gloss');
  });

  test('a member who has chosen a smaller plan has the present one until that begins', async () => {
    const body = { accountId: findAccount('member').external_id__c, modification: { vehicleId: 201, priceId: 101 } };
    await call('user/accounts/modify-vehicle-subscription', body, { as: 'member' });
    const { vehicleData } = await see('get-tunnel-session', { tunnelSessionId: sandbox.lane.arrive('member').id });
    expect(vehicleData.planName).toBe('Gloss');
    expect(
      findPlanWashTypeId(sandbox.data, { account: findAccount('member'), userId: 'user-member', vehicleId: 201 }),
    ).toBe(3);
  });

  test("guests are known by their plates, and don't share their washes", async () => {
    const [first, again, other, unread] = ['GUEST1', 'GUEST1', 'GUEST2', ''].map(plate =>
      sandbox.lane.arrive({ plate }),
    );
    const wash = issueCode(sandbox.data, { userId: 'user-guest', locationId: 'site-2', washTypeId: 2 });
    if (!first || !wash) throw new Error('Nobody was washed.');
    setStatus(wash, EMobileUserActivityStatusId.Finished);
    first.activityId = wash.external_id__c;

    const washes = [again, other, unread].map(async session => {
      const { lastWashType } = await see('get-member-data', { tunnelSessionId: session?.id });
      return lastWashType;
    });
    expect(await Promise.all(washes)).toEqual(['Shine', null, null]);
  });

  test.each([
    ['the lane that staff have chosen', '45', { interiorServiceStatusId: AtLoadingBelt, interiorLaneId: '45' }],
    ['the waiting cars', undefined, { interiorServiceStatusId: Pending, interiorLaneId: null }],
  ])('a washed car that is sold an interior service joins %s', async (_, interiorLaneId, place) => {
    const car = sandbox.lane.arrive('new', 'site-4');
    sandbox.lane.enterTunnel(car);
    sandbox.lane.leave(car);

    const wash = { locationExtId: 'site-4', timezoneOffset: 0, isRemoteWash: false, tunnelSessionId: car.id };
    const extras = {
      washTypeAddOnAvailableIds: [],
      interiorWashTypeAddOnAvailableIds: [],
      detailWashTypeAddOnAvailableIds: [],
    };
    const order = { ...wash, ...extras, washTypeId: 7, paymentType: EPaymentTypeId.Card };
    await call('user/wash-wizard/initiate-checkout', order, actingFor('attendant', 'new'));
    const [{ id: checkoutId, invoice } = {}] = sandbox.data.checkouts;
    if (invoice) invoice.status = 'paid';
    const payment = { checkoutId, invoiceId: invoice?.id, isCashPayment: false, interiorLaneId };
    await call('user/wash-wizard/validate-and-redeem', { ...wash, ...payment }, actingFor('attendant', 'new'));
    expect(car).toMatchObject({ interiorActivityId: 'activity-1', ...place });
  });
});

test('a code waits for its customer until their car has driven in', async () => {
  issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-2', washTypeId: 2 });
  const findCode = async () => {
    const question = 'user/car-service-activity/get-incomplete-activity';
    return (await call(question, { timezoneOffset: 0 }, { as: 'new' })).answer?.external_id__c;
  };
  expect(await findCode()).toBe('code-1');
  sandbox.data.driveInMs = 0;
  expect(await findCode()).toBeUndefined();
});

describe('disturbances', () => {
  const addAccount = () => call('user/account/add-account', { accountName: 'Boat' }, { as: 'new' });
  const hasBoat = () => sandbox.data.accounts.some(({ name }) => name === 'Boat');

  test('a refused call changes nothing, and the next one succeeds', async () => {
    sandbox.failNext('account/add-account', 402, { id: EErrorId.StripeCardError, data: { code: 'card_declined' } });
    const { status, answer } = await addAccount();
    expect([status, answer.error.data, hasBoat()]).toEqual([402, { code: 'card_declined' }, false]);
    expect((await addAccount()).status).toBe(200);
  });

  test('an answer is held until it is released', async () => {
    const release = sandbox.holdNext('account/add-account');
    const arrived = jest.fn();
    const answer = addAccount().then(arrived);
    while (!hasBoat()) await new Promise(setImmediate);
    expect(arrived).not.toHaveBeenCalled();

    release();
    await answer;
    expect(arrived).toHaveBeenCalled();
  });

  test('a call is carried out although its answer is lost, here and over the network', async () => {
    sandbox.loseNext('account/add-account');
    await expect(addAccount()).rejects.toThrow();
    expect(hasBoat()).toBe(true);

    const { address, close } = await listen(sandbox);
    sandbox.loseNext('metadata/get-mobile-app');
    const request = () =>
      fetch(`${address}/api/anonymous/metadata/get-mobile-app`, { headers: { 'Zud-Tenant': 'DUNBRISK' } });
    await expect(request().then(response => response.text())).rejects.toThrow();
    await expect(request().then(response => response.json())).resolves.toEqual(sandbox.data.metadata);
    await close();
  });
});

test('the requests received can be looked into', async () => {
  await call('anonymous/branding/get-theme-by-id', { themeId: 2 });
  expect(sandbox.requests).toMatchObject([
    { method: 'POST', path: 'anonymous/branding/get-theme-by-id', body: { themeId: 2 }, status: 200 },
  ]);
});

function findAccount(key: string) {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${key}`);
  if (!account) throw new Error(`"${key}" has no account.`);
  return account;
}

function actingFor(as: string, customer: string) {
  return { as, headers: { 'Zud-User-Id-Impersonate': `user-${customer}` } };
}
