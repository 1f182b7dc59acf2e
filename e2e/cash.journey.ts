import type { Page } from '@playwright/test';
import { getBalance } from '@sandbox/cash/cashMovements';
import type { Sandbox } from '@sandbox/createSandbox';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({
  // The lead of the site may manage its cash.
  signedInAs: 'lead@dunbrisk.test',
  permissions: ['geolocation'],
  // At Hilldale.
  geolocation: { latitude: 43.0729, longitude: -89.4536 },
});

const TOTAL = 'Total Cash Balance$3,894.00';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, /^Attendant/);
  await press(page, 'Cash Management');
  await expect(page.getByText('Total Cash Balance').locator('..')).toHaveText(TOTAL);
});

test('a drawer is opened, used, reconciled and closed, and nothing is lost @tablet', async ({ page, sandbox }) => {
  await lookAround(page);
  await press(page, /^Counter Drawer/);
  await press(page, 'Open Drawer');
  await count(page, { '$20 Additional': 2 });
  await lookAround(page);
  await press(page, 'Open Drawer');
  await expect(page.getByText('Transaction Total')).toBeVisible();
  await lookAround(page);

  await begin(page, 'Deposit Cash');
  await count(page, { '$50 Bills': 1 });
  await lookAround(page);
  await press(page, 'Deposit Cash');
  await expect(page.getByText('+$50.00').first()).toBeVisible();

  await begin(page, 'Withdraw Cash');
  await count(page, { '$10 Bills': 2 });
  await press(page, 'Process Withdrawal');
  await expect(page.getByText('-$20.00').first()).toBeVisible();

  await begin(page, 'Make Change');
  await count(page, { '$10 Cash Received': 1, '$5 Change Given': 1 });
  await expect(page.getByText('Variance Detected')).toBeVisible();
  await lookAround(page);
  await count(page, { '$5 Change Given': 2 });
  await press(page, 'Process Change Transaction');

  // 25 singles, 7 fives, 2 tens, 2 twenties and a fifty.
  const held = { '$1 Bills': 25, '$5 Bills': 7, '$10 Bills': 2, '$20 Bills': 2, '$50 Bills': 1 };
  await begin(page, 'Cash Reconciliation');
  await count(page, held);
  await press(page, 'Next: Variance Analysis');
  await lookAround(page);
  await press(page, 'Next: Final Review');
  await press(page, 'Confirm & Submit Reconciliation');

  await begin(page, 'Close Drawer');
  await count(page, held);
  await press(page, 'Next: Variance Analysis');
  await press(page, 'Next: Transfer to Safe');
  await press(page, 'Transfer All to Safe');
  await lookAround(page);
  await press(page, 'Next: Final Review');
  await lookAround(page);
  await press(page, 'Complete & Close Drawer');
  await expect(page.getByText('Closed')).toBeVisible();

  expect(listEvents(sandbox)).toEqual([
    'cash-drawer/open-drawer',
    'cash-drawer/receive-from-safe',
    'cash-drawer/withdraw-to-safe',
    'cash-drawer/make-change',
    'cash-drawer/reconciliate',
    'cash-drawer/close-drawer',
  ]);
  expect(getBalance(sandbox.data, '3001').cents).toBe(0);
  await press(page, 'Back');
  await expect(page.getByText('Total Cash Balance').locator('..')).toHaveText(TOTAL);
});

test.describe('on the tablet of a site', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('a dialog fits the tablet, also after somebody has turned it', async ({ page }) => {
    await press(page, /^Office Safe/);
    await begin(page, 'Add Cash from Bank');
    await page.setViewportSize({ width: 820, height: 1180 });
    await expect.poll(async () => (await page.getByRole('dialog').boundingBox())?.width).toBeLessThan(820);
  });

  test('the safe takes cash from the bank, gives as much back, and is reconciled', async ({ page, sandbox }) => {
    await press(page, /^Office Safe/);
    await begin(page, 'Add Cash from Bank');
    await count(page, { '$100 Bills': 5 });
    await lookAround(page);
    await press(page, 'Process Deposit');
    await expect(page.getByText('$2,900.00').last()).toBeVisible();

    await begin(page, 'Prepare Bank Deposit');
    await count(page, { '$100 Bills': 9 });
    await expect(page.getByText('One or more quantities exceed available inventory.')).toBeVisible();
    await lookAround(page);
    await count(page, { '$100 Bills': 5 });
    await press(page, 'Prepare Deposit');
    await expect(page.getByText('$2,400.00').last()).toBeVisible();
    await lookAround(page);

    await begin(page, 'Cash Reconciliation');
    await count(page, { '$1 Bills': 200, '$5 Bills': 60, '$10 Bills': 40, '$20 Bills': 50, '$50 Bills': 4 });
    await press(page, 'Next: Variance Analysis');
    await expect(page.getByRole('button', { name: 'Next: Review' })).toBeDisabled();
    await lookAround(page);
    await press(page, 'Back');
    await count(page, { '$100 Bills': 3 });
    await press(page, 'Next: Variance Analysis');
    await press(page, 'Next: Review');
    await press(page, 'Confirm & Complete Reconciliation');
    await expect(page.getByRole('dialog')).toHaveCount(0);

    expect(listEvents(sandbox)).toEqual(['safe/add-from-bank', 'safe/deposit-to-bank', 'safe/reconciliate']);
    await press(page, 'Back');
    await expect(page.getByText('Total Cash Balance').locator('..')).toHaveText(TOTAL);
  });

  test('a kiosk is filled, emptied and reconciled, and each bill has its place', async ({ page, sandbox }) => {
    await press(page, /^Tunnel Kiosk/);
    await lookAround(page);
    await begin(page, 'Add Cash to Kiosk');
    await count(page, { '$1 Bills': 30 });
    await press(page, 'Process & Replenish');
    await expect(page.getByText(/currently moving 30 bills/)).toBeVisible();
    await lookAround(page);
    await press(page, 'Continue');
    await expect(page.getByText('50/70')).toBeVisible();

    await begin(page, 'Transfer Cash to Safe');
    await press(page, 'Set All Available');
    await lookAround(page);
    await press(page, 'Process Transfer');
    await expect(page.getByText('0/1000')).toBeVisible();

    await begin(page, 'Empty Recyclers to Cashbox');
    await expect(page.getByText('Cash Machine is Busy')).toBeVisible();
    await press(page, 'Confirm');
    await expect(page.getByText('110/1000')).toBeVisible();

    await begin(page, 'Cash Reconciliation');
    await page.getByText('Reconcile Entire Kiosk').click();
    await lookAround(page);
    await press(page, 'Next');
    await count(page, { '$1 Bills': 130, '$5 Bills': 50, '$10 Bills': 20, '$20 Bills': 20 });
    await press(page, 'Next');
    await press(page, 'Next');
    await count(page, { '$20 Bills': 20 });
    await lookAround(page);
    await press(page, 'Next');
    await count(page, { '$1 Bills': 100 });
    await press(page, 'Next');
    await press(page, 'Allocate All to Cashbox');
    await press(page, 'Next');
    await lookAround(page);
    await press(page, 'Confirm & Complete Reconciliation');
    await expect(page.getByText('100/400')).toBeVisible();
    await expect(page.getByText('Bill Discrepancy')).toBeHidden();

    expect(listEvents(sandbox)).toEqual(['kiosk/transfer-to-safe', 'kiosk/reconciliate']);
    await press(page, 'Back');
    await expect(page.getByText('Total Cash Balance').locator('..')).toHaveText(TOTAL);
  });
});

/** Where two buttons have the same name, that of the dialog on top. */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();

async function begin(page: Page, action: string) {
  await press(page, 'Cash Actions');
  await press(page, action);
}

async function count(page: Page, quantities: Record<string, number>) {
  for (const [label, quantity] of Object.entries(quantities)) {
    await page.getByLabel(label, { exact: true }).fill(String(quantity));
  }
}

/** Each thing that staff have done with cash, as the server heard of it. */
const listEvents = ({ requests }: Sandbox) =>
  requests.flatMap(({ path }) => path.match(/cash-events\/(.*)/)?.[1] ?? []);
