import type { Page } from '@playwright/test';
import { beginDay } from '@sandbox/cash/cashSales';
import type { Sandbox } from '@sandbox/createSandbox';
import { EAttendantModeWizardRetailWashApproach } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();

const enter = (page: Page, label: string, text: string) => page.getByLabel(label).last().fill(text);

/** Staff open one of their tools. The day of the drawers has begun. */
async function open(page: Page, sandbox: Sandbox, tool: string) {
  for (const drawer of sandbox.data.cashDrawers) beginDay(sandbox.data, drawer);
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText(tool).click();
}

async function payInCash(page: Page, cash: string) {
  await press(page, 'Pay with cash');
  await page.getByText('Counter Drawer').click();
  await enter(page, 'Cash Received', cash);
  await press(page, 'Tender Cash');
  await press(page, 'Complete Purchase');
}

async function typeCard(page: Page) {
  await press(page, 'Capture Card Manually');
  await press(page, /^Pay \$/);
}

async function sellTowels(page: Page) {
  await press(page, 'Increase Microfiber Towel');
  await press(page, 'Increase Microfiber Towel');
  await press(page, 'View Cart');
  await press(page, 'Checkout');
}

async function sendReceipt(page: Page) {
  await enter(page, 'Phone Number', '6085550199');
  await press(page, 'Send Receipt & Text to Download');
}

/** What was printed, which is then taken from the printer. */
async function takePaper(page: Page) {
  const paper = page.getByRole('img', { name: 'Printed paper' });
  const picture = decodeURIComponent((await paper.getAttribute('src')) ?? '');
  await paper.click();
  return picture.replaceAll(/<[^>]*>/g, ' ').replaceAll(/\s+/g, ' ');
}

test('a wash is paid in cash, with its change, its receipt and its ticket @tablet', async ({ page, sandbox }) => {
  const { configuration } = sandbox.data.attendantMode;
  configuration.attendant_mode_wizard_retail_wash_approach = EAttendantModeWizardRetailWashApproach.GuestOnly;
  configuration.auto_print_ticket = true;
  configuration.enable_automated_vehicle_detection = false;
  await open(page, sandbox, 'Attendant Wizard');
  await press(page, 'Select Wash');
  await press(page, /\$10.00/);
  await press(page, 'No, Single Wash');
  await press(page, 'Skip');

  if (page.viewportSize()?.width === 390) await press(page, /^Checkout/);
  await press(page, 'Pay with cash');
  await page.getByText('Lane Drawer').click();
  await enter(page, 'Cash Received', '5');
  await expect(page.getByText('Cash received cannot be less than amount due')).toBeVisible();
  await enter(page, 'Cash Received', '20');
  await lookAround(page);
  await press(page, 'Tender Cash');
  await expect(page.getByText('Change For Customer')).toBeVisible();
  await press(page, 'Complete Purchase');

  await press(page, 'Print Receipt');
  await page.getByRole('menuitem', { name: 'Counter Printer' }).click();
  expect(await takePaper(page)).toContain('Total: $10.55 Cash Received: $20.00 Change: $9.45');
  await press(page, 'WASH COMPLETED');
  await page.getByRole('menuitem', { name: 'Lane Printer' }).click();
  expect(await takePaper(page)).toContain('BRIGHT Thank you for visiting Dunbrisk');
  await expect(page.getByRole('button', { name: 'Select Wash' })).toBeVisible();
  expect(sandbox.charges).toMatchObject([{ amount: 1055, method: 'cash' }]);
});

test('products are paid in cash and by card, each sale is noted, and its receipt sent @tablet', async ({
  page,
  sandbox,
}) => {
  await open(page, sandbox, 'Product Sales');
  await lookAround(page);
  await sellTowels(page);
  await payInCash(page, '20');
  await sendReceipt(page);

  // For a moment the screen that goes has the same title.
  await page.getByText('Product Sales').first().click();
  await sellTowels(page);
  await press(page, 'Pay with card');
  await typeCard(page);
  await sendReceipt(page);

  await expect(page.getByText('Product Sales').first()).toBeVisible();
  expect(sandbox.data.merchandiseSales).toHaveLength(2);
  expect(sandbox.charges.map(({ method }) => method)).toEqual(['cash', 'card']);
  expect(sandbox.data.reports.texts).toEqual(Array(2).fill(expect.objectContaining({ phoneNumber: '+16085550199' })));
});

test.describe('at a tablet', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('a gift card is sold, reloaded, and its balance read', async ({ page, sandbox }) => {
    await open(page, sandbox, 'Gift Cards');
    await press(page, 'Activate New Physical Gift Card');
    await enter(page, 'Gift Card Code', 'PLASTIC-1');
    await press(page, 'Load Physical Gift Card');
    await press(page, 'Give $50, pay $40');
    await press(page, 'Purchase');
    await payInCash(page, '50');
    await press(page, 'Skip');

    await page.getByText('Gift Cards').click();
    await press(page, 'Reload Existing Gift Card');
    await press(page, 'SEND ALTERNATE AMOUNT');
    await enter(page, 'Gift Card Code', 'PLASTIC-1');
    await page.getByText('$25', { exact: true }).last().click();
    await expect(page.getByText('Current gift card balance: $50.00')).toBeVisible();
    await lookAround(page);
    await press(page, 'Reload');
    await press(page, 'Purchase');
    await press(page, 'Pay with card');
    await typeCard(page);
    await press(page, 'Skip');

    await page.getByText('Gift Cards').click();
    await press(page, 'Check Gift Card Balance');
    await enter(page, 'Gift Card Code', 'PLASTIC-1');
    await press(page, 'CONTINUE');
    await expect(page.getByText('$75.00')).toBeVisible();
    await lookAround(page);
    expect(sandbox.charges).toMatchObject([
      { amount: 4000, method: 'cash' },
      { amount: 2500, method: 'card' },
    ]);
  });

  test('a wash book is sold on a card, and what is left on it is read', async ({ page, sandbox }) => {
    sandbox.data.billing.taxPercent = 0;
    await open(page, sandbox, 'Wash Books');
    await press(page, 'Purchase New Physical Wash Book');
    await press(page, /Shine Ten Pack/);
    await press(page, 'Next');
    await enter(page, 'Card Number', 'WB-7');
    await press(page, 'Add Card');
    await press(page, 'Next');
    await press(page, 'Purchase');
    await payInCash(page, '100');
    await press(page, 'Skip');

    await page.getByText('Wash Books').click();
    await press(page, 'Lookup Wash Book Balance');
    await enter(page, 'Wash Book Card Number', 'WB-7');
    await press(page, 'Continue');
    await expect(page.getByText('washes remaining')).toBeVisible();
    await lookAround(page);
    expect(sandbox.charges).toMatchObject([{ amount: 9900, method: 'cash' }]);
  });

  test('a prepaid plan is sold to someone, who gets it by e-mail', async ({ page, sandbox }) => {
    await open(page, sandbox, 'Prepaid Plans');
    await press(page, /A Month to Give/);
    await page.getByLabel('Select a plan').selectOption({ index: 1 });
    await press(page, 'Next');
    await enter(page, 'First Name', 'Ann');
    await enter(page, 'Last Name', 'Lee');
    await enter(page, 'Email', 'ann@friends.test');
    await lookAround(page);
    await press(page, 'Add Recipient');
    await press(page, 'Next');
    await press(page, 'Purchase');
    await press(page, 'Pay with card');
    await typeCard(page);
    await press(page, 'Skip');

    await expect(page.getByText('Prepaid Plans').first()).toBeVisible();
    expect(sandbox.charges).toMatchObject([{ method: 'card' }]);
    expect(sandbox.data.prepaidPurchases.at(-1)?.recipients).toMatchObject([{ email: 'ann@friends.test' }]);
  });
});
