import { changeSession } from '@sandbox/lane/tunnelSessions';
import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EMobileUserActivityStatusId } from '@/common';
import { navigationRef } from '@/core';
import { ScanCodeScreen } from './ScanCodeScreen';

const user = userEvent.setup();

async function open(params?: object) {
  render(<ScanCodeScreen />, { wrapper: inAttendantApp('attendant', { serving: 'user-guest', params }) });
  await screen.findByRole('button', { name: 'Enter Code Manually' });
}

async function enter(code: string) {
  await user.press(screen.getByRole('button', { name: 'Enter Code Manually' }));
  await user.paste(await screen.findByLabelText('Enter Code'), code);
  await user.press(screen.getByRole('button', { name: 'Apply Code' }));
}

function issue(locationId = 'site-2', isMemberWash = false) {
  const customer = { userId: 'user-member', vehicleId: 201 };
  const wash = issueCode(sandbox.data, { ...customer, locationId, washTypeId: 2, isMemberWash });
  if (!wash) throw new Error('There is no code left.');
  return wash;
}

const describeCustomer = (userId: string) =>
  JSON.stringify({ userId, token: 'secret', expires: new Date(Date.now() + 60_000), permissions: [] });

test('the code of a customer opens what can be done for them, and then comes the next one', async () => {
  await open();
  await enter(describeCustomer('user-new'));
  await waitFor(() =>
    expect(getRoute()).toMatchObject(['AttendantWizard', { screen: expect.stringMatching(/AccountActions|Garage/) }]),
  );
  expect(sandbox.requests.some(({ path }) => path.endsWith('scan-code'))).toBe(false);

  await act(async () => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: 'Enter Code Manually' })).toBeOnTheScreen();
});

test('a customer who could not be loaded is not served, and asked for again at the next scan', async () => {
  await open();
  sandbox.failNext('user/me-compressed', 500);
  await enter(describeCustomer('user-new'));
  await screen.findByText(/could not load the customer's data/);
  await press('Close');

  await enter(describeCustomer('user-new'));
  await waitFor(() => expect(getRoute()[0]).toBe('AttendantWizard'));
});

test('nobody is served for the code of somebody unknown, and it is not shown', async () => {
  await open();
  await enter(describeCustomer('user-nobody'));
  expect(await screen.findByText('Invalid Code')).toBeVisible();
  expect(screen.queryByText(/Scanned code/)).toBeNull();
});

test('the code of a wash opens that wash, and no other', async () => {
  issue();
  const { code } = issue('site-2', true);
  await open();
  await enter(code.name);
  await waitFor(() =>
    expect(getRoute()).toMatchObject([
      'AttendantWizard',
      { screen: 'ScannedCodeScreen', params: { code: { external_id__c: code.external_id__c }, isMemberWash: true } },
    ]),
  );
});

test('a used code tells when and by whom, and another one can be scanned', async () => {
  const wash = issue();
  setStatus(wash, EMobileUserActivityStatusId.Finished);
  await open();
  await enter(wash.code.name);
  expect(await screen.findByText('Already Redeemed')).toBeVisible();
  expect(screen.getByText('Marcus Ember')).toBeVisible();
  await user.press(screen.getByRole('button', { name: 'Scan Another Code' }));
  expect(await screen.findByRole('button', { name: 'Enter Code Manually' })).toBeVisible();
});

test('a code that the server fails to check is not taken', async () => {
  const { code } = issue();
  sandbox.failNext('scan-code', 500);
  await open();
  await enter(code.name);
  expect(await screen.findByText(`Scanned code: ${code.name}`)).toBeVisible();
});

/** A car at the gate, whose customer has brought a code. */
async function scanAtCar(code: string) {
  const car = sandbox.lane.arrive('member');
  await open({ tunnelSessionId: car.id });
  return { car, scan: () => enter(code) };
}

test.each([
  ['was lost', 'loseNext'],
  ['came from a gateway before the server was done', 'finishLate'],
] as const)('a code whose answer %s has been used for the car that has its wash now', async (_, disturb) => {
  const { car, scan } = await scanAtCar(issue().code.name);
  sandbox[disturb]('scan-code');
  await scan();
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'Home' }]), { timeout: 8000 });
  expect(car.activityId).toBe('activity-1');
});

test('a code can be used though the server is slow to tell of the car', async () => {
  const { car, scan } = await scanAtCar(issue().code.name);
  sandbox.holdNext('get-tunnel-session');
  await scan();
  await screen.findByText(/could not check whether this vehicle already has a wash/, {}, { timeout: 8000 });
  await press('Use Code');
  await waitFor(() => expect(car.activityId).toBe('activity-1'));
});

test('nobody reads that a code is invalid that never reached the server', async () => {
  const { scan } = await scanAtCar(issue().code.name);
  sandbox.failNext('scan-code', 502);
  await scan();
  expect(await screen.findByText(/could not reach our server/, {}, { timeout: 10_000 })).toBeOnTheScreen();
  expect(screen.queryByText('Invalid Code')).toBeNull();
});

test('a customer keeps their code for a car that a colleague has sold a wash meanwhile', async () => {
  const { external_id__c: activityId } = issue();
  const { car, scan } = await scanAtCar(issue().code.name);
  changeSession(sandbox.data, car, { activityId });
  await scan();
  expect(await screen.findByText(/already has Shine/)).toBeVisible();
  await press('Cancel');
  expect(sandbox.requests.some(({ path }) => path.endsWith('scan-code'))).toBe(false);
});

test('a car whose wash was given up takes a code without a question', async () => {
  const givenUp = issue();
  setStatus(givenUp, EMobileUserActivityStatusId.Void);
  const { external_id__c: activityId, code } = issue();
  const { car, scan } = await scanAtCar(code.name);
  changeSession(sandbox.data, car, { activityId: givenUp.external_id__c });
  await scan();
  await waitFor(() => expect(car.activityId).toBe(activityId));
});

test('a card from a wash book pays for washes until none is left', async () => {
  const { car, scan } = await scanAtCar('WB-1000-2000');
  const uses = sandbox.data.prepaidPurchases.flatMap(({ recipients }) => recipients).at(-1)?.uses;
  if (uses) uses.redeemed = 8;
  await scan();
  await waitFor(() => expect(car.activityId).toBeTruthy());
  changeSession(sandbox.data, car, { activityId: null });
  act(() => navigationRef.goBack());
  await enter('WB-1000-2000');
  expect(await screen.findByText('No Washes Remaining')).toBeVisible();
});

test('a promotion begins a sale of the washes that it is for', async () => {
  await open();
  await enter('MIRROR4');
  await press('Continue');
  expect(getRoute()).toMatchObject([
    'AttendantWizard',
    { screen: 'SelectWash', params: { initialPromoCode: 'MIRROR4', validForWashTypeIds: [4], skipToCheckout: false } },
  ]);
});

test('a promotion that has ended says so, and the next code can be scanned', async () => {
  await open();
  await enter('LASTYEAR');
  expect(await screen.findByText('This promo code has expired.')).toBeVisible();
  await user.press(screen.getByRole('button', { name: 'Try Another Code' }));
  expect(screen.getByRole('button', { name: 'Enter Code Manually' })).toBeVisible();
});
