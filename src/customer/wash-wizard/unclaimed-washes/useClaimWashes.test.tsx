import { StackActions } from '@react-navigation/native';
import { issueCode } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { EErrorId } from '@/common';
import { navigationRef } from '@/core';
import { useShowPaidCodeAtStart } from '@/customer/wash-tab/useShowPaidCodeAtStart';
import { WashScreen } from '@/customer/wash-tab/WashScreen';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { payForWash } from './payForWashForTests';

const open = (params?: object) => render(<WashScreen />, { wrapper: inCustomerApp('new', { params }) });

const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

const expectCode = () =>
  waitFor(() => expect(getRoute()).toMatchObject(['WashWizard', { state: { routes: [{ name: 'GeneratedCode' }] } }]));

test('a wash that is paid comes before a vacuum that was asked for elsewhere', async () => {
  await payForWash();
  open({ washTypeId: 'wash-5' });
  await expectCode();
  expect(callsTo('initiate-checkout')).toEqual([]);
});

test('a wash that is paid comes when the customer drives to its site', async () => {
  placePhone({ latitude: 43.0338, longitude: -89.4652 });
  await payForWash();
  open();
  expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
  placePhone(MONONA);
  await expectCode();
});

test('a wash that was bought from afar goes to the wallet, and uses up no other one on the way', async () => {
  const checkout = await payForWash({ isRemoteWash: true });
  const { id, locationExtId, washType } = checkout;
  const created = new Date().toISOString();
  const earlier = { id, userId: 'user-new', locationExtId, washType, addOns: [], vehicleId: null, created };
  sandbox.data.remoteWashes.push(earlier);
  open();
  await waitFor(() => expect(sandbox.data.remoteWashes).toHaveLength(2));
  expect(await screen.findByText('Shine is in your wash wallet now.')).toBeTruthy();
  expect(sandbox.data.activities).toEqual([]);
});

test.each([
  ['at the site', 'validate-and-redeem', false],
  ['bought from afar', 'validate-remote-wash-payment', true],
])('a wash that the server has given up is let go, and its customer hears of it: %s', async (_, path, isRemoteWash) => {
  await payForWash({ isRemoteWash });
  sandbox.failNext(path, 404, { id: EErrorId.InvoiceNotFound });
  open();
  expect(await screen.findByText(/Shine can't be used any more/)).toBeTruthy();
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
});

test('a wash whose code came before the app was closed is not asked for again', async () => {
  await payForWash();
  const [checkout] = sandbox.data.checkouts;
  const invoiceId = checkout?.invoice?.id;
  issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-2', washTypeId: 2, invoiceId });
  render(<AtStart />, { wrapper: inCustomerApp('new') });
  await expectCode();
  expect(await unclaimedPurchases.list()).toEqual([]);
});

function AtStart() {
  useShowPaidCodeAtStart();
  return null;
}

test('a wash that is paid waits until its site opens', async () => {
  await payForWash();
  const site = sandbox.data.sites.find(({ external_id__c }) => external_id__c === 'site-2');
  Object.assign(site ?? {}, { prevent_wash_redemption_when_closed: true });
  const hours = sandbox.data.tables.kioskAutomation?.find(({ location_id }) => location_id === 'site-2') ?? {};
  const setClosing = (time: string) => {
    for (const column of Object.keys(hours)) {
      if (column.endsWith('_open_time')) hours[column] = '00:00:00';
      if (column.endsWith('_close_time')) hours[column] = time;
    }
  };

  setClosing('00:00:00');
  open();
  expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
  expect(callsTo('validate-and-redeem')).toEqual([]);
  screen.unmount();

  setClosing('23:59:59');
  open();
  await expectCode();
});

test('what a visit before still asks for does not hold up the next one', async () => {
  await payForWash();
  for (const { invoice } of sandbox.data.checkouts) if (invoice) invoice.status = 'void';
  const release = sandbox.holdNext('get-invoice-by-id');
  open();
  await waitFor(() => expect(callsTo('get-invoice-by-id')).toHaveLength(1));
  act(() => navigationRef.dispatch(StackActions.push('GarageRoot')));
  act(() => navigationRef.dispatch(StackActions.popTo('Here')));
  expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();

  await act(async () => release());
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.getByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
});

test('a payment that was broken off is given up, so that nobody pays it beside a new one', async () => {
  await payForWash();
  const [checkout] = sandbox.data.checkouts;
  if (checkout?.invoice) checkout.invoice.status = 'open';
  open();
  expect(await screen.findByRole('button', { name: 'Pay Per Wash' })).toBeOnTheScreen();
  await waitFor(() => expect(checkout?.invoice?.status).toBe('void'));
  await waitFor(async () => expect(await unclaimedPurchases.list()).toEqual([]));
});
