import { getBalance, moveCash } from '@sandbox/cash/cashMovements';
import { beginDay, findDrawer } from '@sandbox/cash/cashSales';
import { inAttendantApp } from '@test/inAttendantApp';
import { layOut, type Size } from '@test/layout/layOut';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { pressTopmost as press, pressBeside, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { navigationRef, outsideNavigate, TEST_IDS, wait } from '@/core';
import { AttendantCashManagementNavigator } from './AttendantCashManagementNavigator';

const user = userEvent.setup();
const count = async (label: string, quantity: number) =>
  fireEvent.changeText(await screen.findByLabelText(label), String(quantity));

/** All at Monona Shore, the second site. */
const DRAWER = '2001';
const SAFE = '2021';
const cents = (place: `${number}`) => getBalance(sandbox.data, place).cents;
const events = () => sandbox.requests.filter(({ path }) => path.includes('cash-events'));

async function openDevice(name: RegExp, window?: Size) {
  render(<AttendantCashManagementNavigator />, { wrapper: inAttendantApp('lead', { window }) });
  await user.press(await screen.findByRole('button', { name }));
}

async function begin(action: string) {
  await press('Cash Actions');
  await press(action);
}

async function openDrawer() {
  await openDevice(/^Counter Drawer/);
  await press('Open Drawer');
  await screen.findByText('Opening Procedure - Cash Drawer');
  const [, confirm] = screen.getAllByRole('button', { name: 'Open Drawer' });
  if (!confirm) throw new Error('Nothing confirms the opening.');
  return confirm;
}

test('a drawer that is opened twice in one go begins one day, with what was counted and added', async () => {
  const confirm = await openDrawer();
  await count('$5 Verified Existing', 8);
  await count('$20 Additional', 2);
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await screen.findByText('Cash Actions');

  expect(events().map(({ body }) => body)).toEqual([
    expect.objectContaining({
      cashDrawerSourceId: 2001,
      cashDrawerOpeningEventId: 7001,
      locationId: 'site-2',
      safeTransferAmountInCents: 4000,
      reconciliationData: expect.objectContaining({
        countedTotalAmount: 9500,
        expectedTotalAmount: 10000,
        varianceComments: 'Opening variance: $-5.00',
      }),
    }),
  ]);
  expect([cents(DRAWER), cents(SAFE)]).toEqual([13500, 236000]);
});

test('a withdrawal whose answer was lost is not sent again before the balance is there', async () => {
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/);
  await begin('Withdraw Cash');
  await count('$5 Bills', 3);
  sandbox.loseNext('withdraw-to-safe');
  sandbox.failAlways('get-cash-drawer-open-state', 500);
  await press('Process Withdrawal');
  await screen.findByText(/may have recorded this all the same/);
  await press('Close');
  // The withdrawal isn't among the totals yet.
  await screen.findByText(/What you see may be out of date/);

  await begin('Withdraw Cash');
  await press('Close');
  expect(screen.queryByText('Process Withdrawal')).toBeNull();
  sandbox.recover();
  await begin('Withdraw Cash');
  await screen.findByText('Process Withdrawal');
  expect(screen.getAllByText('-$15.00')).toHaveLength(2);
  expect([cents(DRAWER), cents(SAFE), events().length]).toEqual([8500, 241500, 1]);
});

test('staff see a withdrawal that the server has recorded after its gateway gave up', async () => {
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/);
  await begin('Withdraw Cash');
  await count('$5 Bills', 3);
  sandbox.finishLate('withdraw-to-safe');
  await press('Process Withdrawal');
  await screen.findByText(/may have recorded this all the same/);
  await press('Close');
  expect(await screen.findAllByText('-$15.00')).toHaveLength(2);
});

test('a deposit that a busy device refuses can be counted again', async () => {
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/);
  await begin('Deposit Cash');
  await count('$100 Bills', 4);
  await screen.findByText(/exceed the available inventory/);
  expect(screen.getByRole('button', { name: 'Deposit Cash' })).toBeDisabled();
  await count('$100 Bills', 3);
  sandbox.failNext('receive-from-safe', 409, { id: 'ACTION_LOCKED' });
  await press('Deposit Cash');
  await screen.findByText(/currently processing another transaction/);
  await press('Close');
  expect(screen.getByLabelText('$100 Bills').props.value).toBe('0');
  await count('$100 Bills', 1);
  await press('Deposit Cash');
  await waitFor(() => expect([cents(DRAWER), cents(SAFE)]).toEqual([20000, 230000]));
});

test('support that staff ask for while they count is not covered by their count, which is there afterwards', async () => {
  await openDevice(/^Office Safe/);
  await begin('Prepare Bank Deposit');
  await count('$20 Bills', 2);
  act(() => outsideNavigate('CreateTicketScreen'));
  await waitFor(() => expect(screen.queryByLabelText('$20 Bills')).toBeNull());
  act(() => navigationRef.goBack());
  expect((await screen.findByLabelText('$20 Bills')).props.value).toBe('2');
});

test('a closed drawer gives the safe no more than was counted last, and a difference has to be explained', async () => {
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/);
  await begin('Close Drawer');
  await count('$5 Bills', 9);
  await press('Next: Variance Analysis');
  expect(screen.getByRole('button', { name: 'Next: Transfer to Safe' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Reconciliation Notes'), ' The rest is gone ');
  await press('Next: Transfer to Safe');
  await press('Transfer All to Safe');
  for (const _ of ['variance', 'count']) await press('Back');
  await count('$5 Bills', 6);
  for (const step of ['Variance Analysis', 'Transfer to Safe', 'Final Review']) await press(`Next: ${step}`);
  await press('Complete & Close Drawer');
  await screen.findByText('Closed');
  expect(events()[0]?.body).toMatchObject({
    reconciliationData: { countedTotalAmount: 3000, varianceComments: 'The rest is gone' },
    safeTransferAmountInCents: 3000,
  });
  expect([cents(DRAWER), cents(SAFE)]).toEqual([0, 243000]);
});

test('recyclers that refuse to be filled are not said to be filling', async () => {
  await openDevice(/^Tunnel Kiosk/);
  await begin('Replenish Cash to Recyclers');
  await press('Replenish All to Recyclers');
  const [kiosk] = sandbox.data.kiosks.filter(({ id }) => id === 211);
  if (kiosk) kiosk.isBusy = true;
  await press('Process');
  await screen.findByText('Error replenishing bill recyclers');
  expect(screen.queryByText('Replenishment Process in Progress')).toBeNull();
});

test('a count of part of a kiosk includes what its recyclers hold, and must find a place for every bill', async () => {
  await openDevice(/^Tunnel Kiosk/);
  await begin('Cash Reconciliation');
  await pressText('Reconcile Entire Kiosk');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await user.press(screen.getByText('Reconcile Cashbox & Cassette Only'));
  await press('Next');
  for (const [bills, quantity] of [
    ['$1 Bills', 92],
    ['$5 Bills', 38],
    ['$20 Bills', 6],
  ] as const) {
    await count(bills, quantity);
  }
  for (const _ of ['variance', 'safe', 'cassette', 'cashbox']) await press('Next');
  await press('Next');
  await screen.findByText('Allocation Mismatch');
  expect(screen.getByRole('button', { name: 'Confirm & Complete Reconciliation' })).toBeDisabled();
  await press('Back');
  await press('Allocate All to Cashbox');
  await press('Next');
  await press('Confirm & Complete Reconciliation');
  await waitFor(() => expect(getBalance(sandbox.data, '2011/cashbox').cents).toBe(40200));
  expect(events()[0]?.body).toMatchObject({
    reconciliationType: 2,
    reconciliationData: { countedTotalAmount: 40200, expectedTotalAmount: 112200, varianceComments: '' },
  });
  expect(cents('2011')).toBe(112200);
});

test('a count stays with the safe it began at, wherever the tablet is meanwhile', async () => {
  await openDevice(/^Office Safe/);
  await begin('Cash Reconciliation');
  await count('$100 Bills', 2);
  await act(async () => placePhone(HILLDALE));
  expect(screen.getByLabelText('$100 Bills').props.value).toBe('2');
  await press('Next: Variance Analysis');
  fireEvent.changeText(screen.getByLabelText('Reconciliation Notes'), 'Stolen');
  await press('Next: Review');
  await press('Confirm & Complete Reconciliation');
  await waitFor(() => expect([cents(SAFE), cents('1021')]).toEqual([20000, 240000]));
});

test('a drawer opens for the site where it stands, wherever the tablet is meanwhile', async () => {
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/);
  await screen.findByText('Cash Actions');
  await act(async () => placePhone(HILLDALE));
  await begin('Withdraw Cash');
  await count('$5 Bills', 3);
  await press('Process Withdrawal');
  await waitFor(() => expect([cents(DRAWER), cents(SAFE)]).toEqual([8500, 241500]));
});

/** Up to the last step. */
async function countKiosk() {
  await openDevice(/^Tunnel Kiosk/);
  await begin('Cash Reconciliation');
  await user.press(await screen.findByText('Reconcile Cashbox & Cassette Only'));
  await press('Next');
  await count('$5 Bills', 20);
  await press('Next');
  fireEvent.changeText(screen.getByLabelText('Reconciliation Notes'), 'Stolen');
  await press('Next');
  await press('Transfer All Bills to Safe');
  await press('Next');
}

const failCount = () => sandbox.failNext('kiosk/reconciliate', 504);
const loseCount = () => sandbox.loseNext('kiosk/reconciliate', 504);
/** Staff go back, and let some of the bills stay. */
async function keepSome() {
  await press('Back');
  await count('$5 Bills', 12);
  for (const _ of ['safe', 'cassette']) await press('Next');
  await press('Allocate All to Cashbox');
  await press('Next');
}

/** The server is still at the first attempt when it gets the second one, and ends it then. */
async function refuseUntilRecorded() {
  sandbox.failNext('kiosk/reconciliate', 409, { id: 'ACTION_LOCKED' });
  await press('Confirm & Complete Reconciliation');
  await screen.findByText(/currently processing another transaction/);
  await press('Close');
  const { path, headers, body } = events()[0] ?? {};
  await sandbox.fetch(`http://sandbox/api/${path}`, { method: 'POST', headers, body: JSON.stringify(body) });
}

/** The answer is missing, and the connection still away when the balances are asked for. */
async function confirmWithoutBalances() {
  sandbox.failAlways('get-cashbox-levels', 504);
  await press('Confirm & Complete Reconciliation');
  await screen.findByText(/may have recorded this all the same/);
  await press('Close');
  await press('Confirm & Complete Reconciliation');
  await screen.findByText(/could not load the balances/);
}

test.each([
  ['never arrived is sent again as it was typed', failCount, undefined, 2],
  ['was recorded, though its answer was lost, is not sent again', loseCount, undefined, 1],
  ['was recorded is not sent again either once staff have changed it', loseCount, keepSome, 1],
  ['the kiosk was still busy with is not sent again once it is recorded', failCount, refuseUntilRecorded, 3],
])('a count of a kiosk that %s', async (_, disturb, change, attempts) => {
  await countKiosk();
  disturb();
  await confirmWithoutBalances();
  await press('Close');
  sandbox.recover();
  await change?.();
  await press('Confirm & Complete Reconciliation');
  await waitFor(() => expect(screen.queryByText('Allocation Summary')).toBeNull());
  expect([cents(SAFE), events().length]).toEqual([250000, attempts]);
});

const takeFromSafe = () => moveCash(sandbox.data, 'internalTransfers', SAFE, DRAWER, { 2000: 5 });
const payAtKiosk = () => moveCash(sandbox.data, 'sales', 'customers', '2011/cashbox', { 1000: 1 });

test.each([
  ['used the safe before', [takeFromSafe], [], 240000],
  ['used the safe since', [], [takeFromSafe], 240000],
  ['paid at the kiosk since', [], [payAtKiosk], 250000],
])('a count of a kiosk that never arrived is sent again also where others have %s', async (_, before, since, safe) => {
  await countKiosk();
  for (const move of before) move();
  sandbox.failNext('kiosk/reconciliate', 504);
  await press('Confirm & Complete Reconciliation');
  await screen.findByText(/may have recorded this all the same/);
  for (const move of since) move();
  await press('Close');
  await press('Confirm & Complete Reconciliation');
  await waitFor(() => expect(screen.queryByText('Allocation Summary')).toBeNull());
  expect(cents(SAFE)).toBe(safe);
});

test('staff decide whether a count goes out again where the balances of kiosk and safe no longer tell', async () => {
  await countKiosk();
  sandbox.loseNext('kiosk/reconciliate', 504);
  await confirmWithoutBalances();
  sandbox.recover();
  takeFromSafe();
  payAtKiosk();
  await press('Close');
  await press('Confirm & Complete Reconciliation');
  await screen.findByText(
    /has \$730\.00 on record\. Before your count it had \$1,122\.00, and right after it \$720\.00/,
  );
  expect(events()).toHaveLength(1);
  await press('Close');
  expect(screen.getByText('Allocation Summary')).toBeTruthy();
});

test('cash moves between kiosk and safe by what they hold now, not by what they held when the screen opened', async () => {
  await openDevice(/^Tunnel Kiosk/);
  await screen.findByText('Cash Actions');
  moveCash(sandbox.data, 'internalTransfers', '2011/cashbox', SAFE, { 2000: 5 });
  await begin('Transfer Cash to Safe');
  await press('Set All Available');
  expect(screen.getByLabelText('$20 Bills').props.value).toBe('1');
  await press('Cancel');

  await begin('Add Cash to Kiosk');
  await count('$20 Bills', 50);
  moveCash(sandbox.data, 'internalTransfers', SAFE, DRAWER, { 2000: 45 });
  await press('Process Transfer');
  await press('Close');
  expect(screen.getByLabelText('$20 Bills').props.value).toBe('10');
  await press('Process Transfer');
  await waitFor(() => expect(getBalance(sandbox.data, '2011/cassette').pieces[2000]).toBe(10));
});

test.each([
  ['tablet', 'Cash Reconciliation', { width: 1180, height: 820 }],
  ['tablet', 'Add Cash from Bank', { width: 1180, height: 820 }],
  ['phone', 'Cash Reconciliation', { width: 360, height: 740 }],
  ['phone', 'Add Cash from Bank', { width: 360, height: 740 }],
])('on a %s a touch beside "%s" takes away nothing that was counted', async (_, action, window) => {
  await openDevice(/^Office Safe/, window);
  await begin(action);
  await count('$100 Bills', 7);
  pressBeside();
  expect(screen.queryByLabelText('Drag the sheet down')).toBeNull();
  // A sheet takes a moment to go down.
  await act(() => wait(500));
  expect(screen.getByLabelText('$100 Bills')).toHaveDisplayValue('7');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByLabelText('$100 Bills')).toBeNull());
});

test.each([
  ['phone', { width: 360, height: 740 }],
  ['small tablet', { width: 960, height: 600 }],
  ['tablet', { width: 1180, height: 820 }],
  ['tablet with room to spare', { width: 1366, height: 1366 }],
])('on a %s the warning about counted cash comes and goes in view, and moves nothing', async (_, window) => {
  Dimensions.set({ window: { ...window, scale: 2, fontScale: 1 } });
  beginDay(sandbox.data, findDrawer(sandbox.data, 201));
  await openDevice(/^Counter Drawer/, window);
  await begin('Make Change');
  const drawControls = async () => {
    const boxes = await layOut(window);
    const list = screen.getByTestId(TEST_IDS.ZudModal_ScrollView_Children);
    return [list, ...screen.getAllByRole('button')].map(part => [part.props.accessibilityLabel, boxes.get(part)]);
  };
  await screen.findByLabelText('Increase $20 Cash Received');
  const before = await drawControls();

  await press('Increase $20 Cash Received');
  const warning = (await layOut(window)).get(await screen.findByText(/The net change must be zero/));
  expect(warning && warning.top + warning.height).toBeLessThan(window.height);
  expect(await drawControls()).toEqual(before);
  await press('Increase $20 Change Given');
  expect(screen.queryByText(/The net change must be zero/)).toBeNull();
  expect(await drawControls()).toEqual(before);
});
