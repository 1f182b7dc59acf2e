import { createInvoice, finalizeInvoice, payInvoice } from '@sandbox/billing/invoices';
import { issueCode } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { layOut } from '@test/layout/layOut';
import { press, pressBeside } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { EProductCategory } from '@/common';
import { ReadOnlyCodeScreenAttendantApp } from './ReadOnlyCodeScreenAttendantApp';

const user = userEvent.setup();
const TABLET = { width: 1180, height: 820 };
const VISA = { brand: 'visa', last4: '4242' };

/** A wash that the member has paid: $14.00. */
async function open({
  as = 'lead',
  window = TABLET,
  payment = { card: VISA } as Parameters<typeof payInvoice>[2],
} = {}) {
  sandbox.data.billing.taxPercent = 0;
  const invoice = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  finalizeInvoice(sandbox.data, invoice);
  payInvoice(sandbox.data, invoice, payment);
  const wash = { userId: 'user-member', locationId: 'site-2', washTypeId: 2, vehicleId: 201, invoiceId: invoice.id };
  const params = { mobileUserHistoryId: issueCode(sandbox.data, wash)?.id };
  render(<ReadOnlyCodeScreenAttendantApp />, { wrapper: inAttendantApp(as, { params, window }) });
  await screen.findByText('Shine');
}

async function refund(dollars: string, choices = ['Reason']) {
  if (!screen.queryByLabelText('Refund Amount')) await press('Refund Transaction');
  const amount = await screen.findByLabelText('Refund Amount');
  await user.type(amount, dollars);
  for (const label of choices) {
    await user.press(screen.getByRole('combobox', { name: label }));
    turnWheel(1);
    await user.press(screen.getByRole('button', { name: 'Done' }));
  }
  await user.type(screen.getByLabelText('Comment'), 'Left half dry');
  await user.press(screen.getByRole('button', { name: 'Submit Refund' }));
}

const getRefunded = () => sandbox.charges.map(({ refunded }) => refunded);

test('a part of what was paid goes back, once, also when the answer is lost', async () => {
  await open();
  sandbox.loseNext('refund-stripe-payment');
  await refund('4.10');
  expect(await screen.findByText('Your refund was processed successfully.')).toBeOnTheScreen();
  expect(getRefunded()).toEqual([410]);
});

/** As a colleague does it. */
function giveBackElsewhere(cents: number) {
  for (const charge of sandbox.charges) charge.refunded = cents;
}

test('two who settle the same complaint give the money back once', async () => {
  await open();
  giveBackElsewhere(300);
  await press('Refund Transaction');
  expect(await screen.findByText('$11.00')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Cancel' }));

  const release = sandbox.holdNext('get-refund-summary');
  await press('Refund Transaction');
  expect(screen.queryByText('Available for Refund')).toBeNull();
  release();
  await screen.findByText('Available for Refund');
  giveBackElsewhere(410);
  await refund('4.10');
  expect(await screen.findByText(/^Money has gone back for this wash meanwhile/)).toBeOnTheScreen();
  expect(getRefunded()).toEqual([410]);
  expect(screen.getByText('$9.90')).toBeOnTheScreen();
  expect(screen.getByLabelText('Comment')).toHaveDisplayValue('Left half dry');
});

test('a refund of which nobody could tell the outcome is not sent again by who fills in the form once more', async () => {
  await open();
  await press('Refund Transaction');
  await screen.findByLabelText('Refund Amount');
  const release = sandbox.holdNext('get-refund-summary');
  sandbox.loseNext('refund-stripe-payment');
  await refund('4.10');
  sandbox.failAlways('get-refund-summary', 504);
  release();
  await screen.findByText(/Nothing will be done twice/, {}, { timeout: 9000 });
  await press('Close');
  sandbox.recover();
  await press('Try Again');
  await refund('4.10');
  expect(await screen.findByText(/^Money has gone back for this wash meanwhile/)).toBeOnTheScreen();
  expect(getRefunded()).toEqual([410]);
  // Who has read that may still want to.
  await press('Close');
  await press('Submit Refund');
  expect(await screen.findByText('Your refund was processed successfully.')).toBeOnTheScreen();
  expect(getRefunded()).toEqual([820]);
});

test('a refund that the server finishes after its gateway has given up is not sent again', async () => {
  await open();
  sandbox.finishLate('refund-stripe-payment');
  await refund('4.10');
  expect(await screen.findByText('Your refund was processed successfully.', {}, { timeout: 8000 })).toBeOnTheScreen();
  expect(getRefunded()).toEqual([410]);
});

test.each([599, 504])(
  'cash goes back out of the drawer that staff name, once, also when %d is all they hear',
  async status => {
    await open({ payment: 'cash' });
    sandbox.loseNext('refund-cash-payment-and-open-drawer', status);
    await refund('14', ['Cash Drawer', 'Reason']);
    expect(await screen.findByText('Your refund was processed successfully.')).toBeOnTheScreen();
    expect(getRefunded()).toEqual([1400]);
    const [drawer] = sandbox.data.cashDrawers.filter(({ location_id }) => location_id === 'site-2');
    expect(sandbox.data.cashMovements.filter(({ kind }) => kind === 'refunds')).toMatchObject([
      { from: `${drawer?.cash_source_id}`, to: 'customers', cents: 1400 },
    ]);
  },
);

test('a receipt whose invoice could not be loaded is there at the next press', async () => {
  sandbox.failNext('get-invoice-by-id', 500);
  await open();
  await press('Text / Print Receipt');
  expect(await screen.findByRole('button', { name: 'Print Receipt' })).toBeOnTheScreen();
});

test('staff who may not refund are not offered to', async () => {
  await open({ as: 'attendant' });
  expect(screen.queryByRole('button', { name: 'Refund Transaction' })).toBeNull();
});

test('on a small tablet staff see that the wash and its buttons follow below the code', async () => {
  const window = { width: 960, height: 600 };
  await open({ window });
  const wash = (await layOut(window)).get(screen.getByText('Shine'));
  // The headers, what stands at the bottom and the system's bars take the rest.
  expect(wash?.top).toBeLessThan(window.height - 200);
});

test.each([
  ['phone', { width: 360, height: 740 }],
  ['small tablet', { width: 960, height: 600 }],
])('on a %s staff read right above the button what a refund still needs', async (_, window) => {
  Dimensions.set({ window: { ...window, scale: 2, fontScale: 1 } });
  await open({ window });
  await press('Refund Transaction');
  const missing = await screen.findByText('Still needed: Refund Amount, Reason, Comment');
  const boxes = await layOut(window);
  const line = boxes.get(missing);
  const button = boxes.get(screen.getByRole('button', { name: 'Submit Refund' }));
  if (!line || !button) throw new Error('Both are drawn.');
  expect(button.top - line.top - line.height).toBeLessThan(20);
  expect(button.top + button.height).toBeLessThan(window.height);
  await user.type(screen.getByLabelText('Comment'), 'Left half dry');
  // A touch beside the form doesn't take it away.
  pressBeside();
  expect(screen.getByText('Still needed: Refund Amount, Reason')).toBeOnTheScreen();
});

test('what could not be loaded is not called refunded, and can be tried again', async () => {
  await open();
  sandbox.failAlways('get-refund-summary', 500);
  await press('Refund Transaction');
  expect(await screen.findByText('Refund Options Not Loaded')).toBeOnTheScreen();
  sandbox.recover();
  await user.press(screen.getByRole('button', { name: 'Try Again' }));
  await waitFor(() => expect(screen.getByText('Available for Refund')).toBeOnTheScreen());
});

test('a code that was not used yet goes to a kiosk in the name of its owner', async () => {
  await open();
  await press('Scan the Kiosk Instead');
  expect(getRoute()).toMatchObject(['AttendantWizard', { screen: 'KioskCodeScannerScreen' }]);
  const findOwner = ({ headers }: { headers: object }) => 'user-member' === Object(headers)['zud-user-id-impersonate'];
  await waitFor(() => expect(sandbox.requests.some(findOwner)).toBe(true));
});
