import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { FITCHBURG, HILLDALE, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { EErrorId, EMobileUserActivityStatusId } from '@/common';
import { useModal } from '@/core';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useWashCompleteCustomerApp } from './codes/useWashCompleteCustomerApp';
import { payForWash } from './unclaimed-washes/payForWashForTests';
import { useRetailWashCheckoutWashWizard } from './useRetailWashCheckoutWashWizard';
import { useWashWizardSession } from './WashWizardSessionContext';

/** In the wizard at the site where the phone is. */
async function start(as: string, circumstances?: Parameters<typeof inCustomerApp>[1]) {
  const { result } = renderHook(
    () => ({
      ...useRetailWashCheckoutWashWizard(),
      onWashCompleted: useWashCompleteCustomerApp().onWashCompleted,
      wash: useGetWashContext(),
      session: useWashWizardSession(),
      modal: useModal(),
      vehicleId: useGarageContext().selectedVehicle?.id,
    }),
    { wrapper: inCustomerApp(as, circumstances) },
  );
  // The washes are asked for anew when it is known which vehicle is there.
  await waitFor(() => expect(result.current?.vehicleId).toBeTruthy());
  await waitFor(() => expect(result.current.wash.washData).toBeTruthy());
  act(() => result.current.session.initializeSession('1'));
  await waitFor(() => expect(result.current.session.initialized).toBe(true));

  const findWash = (name: string) => {
    const washType = result.current.wash.washData?.find(wash => wash.name === name);
    if (!washType) throw new Error(`"${name}" isn't sold here.`);
    return washType;
  };
  const order = (name: string, more: Partial<CheckoutRequest> = {}): CheckoutRequest => ({
    washType: findWash(name),
    locationExtId: result.current.wash.wizardLocation?.external_id__c ?? '',
    isRemoteWash: false,
    ...more,
  });
  return { app: () => result.current, findWash, order };
}

const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

/** The screen in front, with what it was given. */
function getScreen() {
  const [, given] = getRoute() as [string, { screen?: string; params?: object; state?: { routes: Screen[] } }?];
  const only = given?.state?.routes;
  return only ? { name: only[0]?.name, params: only[0]?.params } : { name: given?.screen, params: given?.params };
}
type Screen = { name: string; params: object };

describe('where a chosen wash leads', () => {
  test('to the payment, or without one to the code', async () => {
    const { app, order } = await start('member');
    await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
    expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { isMemberWash: true, addOns: [] } });

    await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
    expect(getScreen()).toEqual({ name: 'PayPerWash', params: { checkoutId: expect.any(Number) } });
    expect(app().wash.amountDue).toMatchObject({ washTypeAmountDue: { total: 1800 }, invoice: { status: 'draft' } });
  });

  test('to the vacuum or the gate, where the site reads no codes', async () => {
    placePhone(HILLDALE);
    const { app, order } = await start('member');
    // Nobody goes back from a code, to choose and pay for what they have.
    const isOnlyScreen = (name: string) =>
      expect(getRoute()).toMatchObject(['WashWizard', { state: { routes: [{ name }] } }]);
    await act(() => app().initiateCheckout(order('Vacuum')));
    isOnlyScreen('EdgeDeviceVacuumScan');
    await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
    isOnlyScreen('VOvevScanQRCode');
  });

  test.each(['no codes left', 'a wash that the site no longer sells'])(
    'to the word that there is none: %s',
    async reason => {
      const { app, order } = await start('member');
      const wanted = order('Vacuum');
      if (reason === 'no codes left') sandbox.data.codesLeft = {};
      else sandbox.data.washTypes.length = 0;
      await act(() => app().initiateCheckout(wanted));
      expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { code: false } });
    },
  );
});

test('an upgrade is ordered as the better wash, with the offers of all add-ons', async () => {
  const { app, order, findWash } = await start('new');
  const addOns = findWash('Shine').availableAddOns.filter(({ name }) => /Gloss|Tire/.test(name));
  await act(() => app().initiateCheckout(order('Shine', { addOns, hasAttachments: false, tunnelSessionId: null })));

  expect(callsTo('initiate-checkout')[0]?.body).toEqual({
    ...{ locationExtId: 'site-2', washTypeId: 3, washTypeAddOnAvailableIds: [2103, 2031] },
    ...{ firstDeviceWashDate: null, timezoneOffset: new Date().getTimezoneOffset(), paymentType: 2 },
    ...{ isRemoteWash: false, tunnelSessionId: null, hasAttachments: false },
    ...{ interiorWashTypeAddOnAvailableIds: [], detailWashTypeAddOnAvailableIds: [] },
  });
  expect(app().wash.amountDue?.invoice?.subtotal).toBe(2100);
});

test('what is paid and handed over is what was ordered, not what was chosen and given up before', async () => {
  placePhone(FITCHBURG);
  const { app, order, findWash } = await start('new');
  const interior = findWash('Interior Refresh');
  act(() => {
    app().wash.mergeWashSelections({ addOns: findWash('Shine').availableAddOns });
    app().wash.mergeInteriorWashSelections({ washType: interior, addOns: interior.availableAddOns });
    app().wash.mergeDetailWashSelections({ washType: findWash('Hand Wax') });
  });
  await act(() => app().initiateCheckout(order('Shine', { interiorWashType: interior })));
  expect(getPurchasedWashes(app().wash)).toEqual({ washType: findWash('Shine'), interiorWashType: interior });

  await act(() => app().initiateCheckout(order('Interior Refresh')));
  expect(getPurchasedWashes(app().wash)).toEqual({ washType: interior });
});

/** The checkout's answer arrives when the function given back is called. */
function startCheckout(initiate: () => Promise<void>) {
  const release = sandbox.holdNext('initiate-checkout');
  let checkout: Promise<void>;
  act(() => {
    checkout = initiate();
  });
  return () =>
    act(async () => {
      release();
      await checkout;
    });
}

test('a second press while the first waits for its answer asks for nothing', async () => {
  const { app, order } = await start('new');
  const arrive = startCheckout(() => app().initiateCheckout(order('Shine')));
  await act(() => app().initiateCheckout(order('Mirror')));
  await arrive();
  expect(callsTo('initiate-checkout')).toHaveLength(1);
  expect(getScreen().name).toBe('PayPerWash');
});

test('a free wash whose answer is lost shows its code, and is not ordered once more for money', async () => {
  const { app, order } = await start('member');
  sandbox.loseNext('initiate-checkout');
  await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
  expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { isMemberWash: true, siteId: 'site-2' } });
  expect(app().modal.isVisible).toBe(false);
});

test.each([
  [
    'a wash of the plan whose answer is lost is found in the wallet, beside one like it',
    'member',
    'RwThankYouForPurchase',
  ],
  ['a wash that has to be paid is no matter of those that the wallet holds', 'new', 'PayPerWash'],
])('away from the site %s', async (_, as, screenName) => {
  const { app, order, findWash } = await start(as);
  const created = new Date().toISOString();
  const before = { id: 1, userId: `user-${as}`, locationExtId: 'site-2', addOns: [], vehicleId: null, created };
  sandbox.data.remoteWashes.push({ ...before, washType: findWash('Gloss') });
  const orderFromAfar = () =>
    act(() => app().initiateCheckout(order('Gloss', { vehicleId: app().vehicleId, isRemoteWash: true })));

  sandbox.loseNext('initiate-checkout');
  await orderFromAfar();
  if (as === 'new') await orderFromAfar();
  expect(getScreen().name).toBe(screenName);
  expect(sandbox.data.remoteWashes.map(({ id }) => id)).toEqual(as === 'new' ? [1] : [1, 2]);
  if (as === 'member') expect(getScreen().params).toMatchObject({ remoteWash: { id: 2 } });
});

test('a free wash that could not be found at first is not sold at the next press', async () => {
  const { app, order } = await start('member');
  sandbox.loseNext('initiate-checkout');
  sandbox.failAlways('get-incomplete-activity', 504);
  await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
  expect(await screen.findByText(/Nothing will be done twice/)).toBeOnTheScreen();

  sandbox.recover();
  await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
  expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { isMemberWash: true } });
});

test.each([
  ['that the site has not taken comes before the payment of another one', false, 'GeneratedCode'],
  ['that the site has taken is no matter when the next one is ordered', true, 'PayPerWash'],
])('a code %s', async (_, isTaken, screenName) => {
  const { app, order } = await start('member');
  await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
  const [activity] = sandbox.data.activities;
  await act(() => app().onWashCompleted(activity?.code.external_id__c ?? '', true));
  await press('Close');
  if (isTaken && activity) activity.status_id = EMobileUserActivityStatusId.Finished;

  // Without an answer nobody knows that it was used.
  if (!isTaken) sandbox.failNext('get-incomplete-activity', 500);
  await act(() => app().initiateCheckout(order('Gloss', { vehicleId: 201 })));
  if (!isTaken) {
    await screen.findByText(/Its code is still good: Gloss at Monona/);
    await press('Get It Now');
  }
  await waitFor(() => expect(getScreen().name).toBe(screenName));
  expect(sandbox.data.invoices.at(-1)?.status).toBe(isTaken ? 'draft' : 'deleted');
});

test('who has started over is not asked to pay for what they wanted before', async () => {
  const { app, order } = await start('new');
  const arrive = startCheckout(() => app().initiateCheckout(order('Shine')));
  act(() => app().session.initializeSession('2'));
  await arrive();
  expect(getRoute()).toEqual(['Here']);
  await waitFor(() => expect(sandbox.data.invoices.map(({ status }) => status)).toEqual(['deleted']));
});

test.each<[string, Parameters<typeof sandbox.failNext>, RegExp]>([
  [
    'a card that is declined is explained',
    ['initiate-checkout', 402, { id: EErrorId.StripeCardError, data: { decline_code: 'insufficient_funds' } }],
    /insufficient funds/i,
  ],
  ['any other failure leads to support', ['initiate-checkout', 500], /trouble generating a wash code/],
])('%s, also when the screen closes its own loading modal at the end', async (_, failure, message) => {
  const { app, order } = await start('new');
  sandbox.failNext(...failure);
  await act(() => app().initiateCheckout(order('Shine')).then(app().modal.close));
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(app().modal.isVisible).toBe(true);
  expect(app().initiatingCheckout).toBe(false);
});

describe('a wash that is paid, and whose code never came, is not sold again', () => {
  /** How a wash is ordered once the code that is due has not come by itself. */
  async function orderAnother(as: string) {
    const { app, order } = await start(as);
    await act(() => app().initiateCheckout(order('Gloss')));
  }
  const isGivenUp = () => waitFor(() => expect(sandbox.data.invoices.at(-1)?.status).toBe('deleted'));

  test('its code comes in place of the next payment, also where the start could not ask for it', async () => {
    await payForWash();
    sandbox.failNext('get-invoice-by-id', 500);
    await orderAnother('new');
    expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { siteId: 'site-2', isMemberWash: false } });
    await isGivenUp();
    expect(await unclaimedPurchases.list()).toEqual([]);
  });

  test('at another site it is named with its own, and who wants another one can pay for it', async () => {
    placePhone(FITCHBURG);
    await payForWash();
    await orderAnother('new');
    await screen.findByText(/Shine at Monona/);
    expect(getRoute()).toEqual(['Here']);
    await press('Cancel');
    await isGivenUp();

    await orderAnother('new');
    await press('Buy Another');
    await waitFor(() => expect(getScreen().name).toBe('PayPerWash'));

    // The customer hasn't paid for that one.
    screen.unmount();
    await orderAnother('new');
    await screen.findByText(/Shine at Monona/);

    screen.unmount();
    const [{ invoiceId = '' } = {}] = await unclaimedPurchases.list();
    await unclaimedPurchases.note(invoiceId, { isPassedUp: true });
    await orderAnother('new');
    await waitFor(() => expect(getScreen().name).toBe('PayPerWash'));
    expect(screen.queryByText(/Shine at Monona/)).not.toBeOnTheScreen();
  });

  test('unless the server has given it up: then the customer hears of that once', async () => {
    await payForWash();
    sandbox.failNext('validate-and-redeem', 400, { id: EErrorId.PaymentValidationFailed });
    await orderAnother('new');
    await screen.findByText(/Shine can't be used any more/);
    await press('Close');
    await waitFor(() => expect(getScreen().name).toBe('PayPerWash'));
    expect(await unclaimedPurchases.list()).toEqual([]);
  });

  test('and it is kept where the server can not hand it over yet', async () => {
    await payForWash();
    sandbox.failNext('validate-and-redeem', 400, { id: EErrorId.WashTypeOrAddOnsUnavailable });
    await orderAnother('new');
    await screen.findByText(/Shine at Monona/);
    sandbox.data.codesLeft = {};
    await press('Get It Now');
    await screen.findByText(/Your wash is paid/);
    expect(await unclaimedPurchases.list()).toHaveLength(1);
  });

  test('nobody reads that they have a paid wash whose payment was broken off, though it could not be given up', async () => {
    const { invoice } = await payForWash();
    if (invoice) invoice.status = 'draft';
    sandbox.failNext('cleanup-invoice', 500);
    sandbox.failNext('cleanup-invoice', 500);
    await orderAnother('new');
    await waitFor(() => expect(getScreen().name).toBe('PayPerWash'));
    expect(screen.queryByText(/Shine at Monona/)).toBeNull();
  });

  test('with a car of another account selected it is named, and can be had', async () => {
    await payForWash({ as: 'family', accountName: 'Cabin' });
    await orderAnother('family');
    await screen.findByText(/Shine at Monona/);
    await press('Get It Now');
    await waitFor(() => expect(getScreen().name).toBe('GeneratedCode'));
    await isGivenUp();
  });
});

test('the first code for a car on this device is remembered, and the server is told', async () => {
  const { app, order } = await start('member');
  for (const name of ['Vacuum', 'Gloss', 'Vacuum']) {
    await act(() => app().initiateCheckout(order(name, { vehicleId: 201 })));
  }
  const dates = callsTo('initiate-checkout').map(
    ({ body }) => (body as { firstDeviceWashDate: unknown }).firstDeviceWashDate,
  );
  expect(dates).toEqual([null, null, expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/)]);
});

test('a wash that the site lacks can be redeemed where the customer goes next', async () => {
  placePhone(FITCHBURG);
  const { app, findWash } = await start('member');
  const created = new Date().toISOString();
  const washType = findWash('Interior Refresh');
  const wash = { id: 7, userId: 'user-member', locationExtId: 'site-4', washType, addOns: [], vehicleId: 201, created };
  sandbox.data.remoteWashes.push(wash);

  const request = { checkoutId: 7, locationExtId: 'site-1', isRemoteWash: true, isCashPayment: false };
  await act(() => app().validateAndRedeemCheckout(request).then(app().modal.close));
  await pressText('Retry');
  await waitFor(() => expect(getScreen()).toMatchObject({ name: 'GeneratedCode', params: { remoteWashId: 7 } }));
  await waitFor(() => expect(screen.queryByText('Retry')).not.toBeOnTheScreen());
  const sites = callsTo('validate-and-redeem').map(({ body }) => (body as CheckoutRequest).locationExtId);
  expect(sites).toEqual(['site-1', 'site-4']);
});
