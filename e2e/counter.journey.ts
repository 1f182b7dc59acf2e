import type { Page } from '@playwright/test';
import { beginDay } from '@sandbox/cash/cashSales';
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
  sandbox.data.billing.taxPercent = 0;
  for (const drawer of sandbox.data.cashDrawers) beginDay(sandbox.data, drawer);

  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText('Attendant Wizard').click();
  await press(page, 'Select Wash');
  await press(page, /\$10.00/);
  await press(page, 'No, Single Wash');
  await press(page, 'Skip');

  if (page.viewportSize()?.width === 390) await press(page, /^Checkout/);
  await press(page, 'Pay with cash');
  await page.getByText('Lane Drawer').click();
  await page.getByLabel('Cash Received').last().fill('5');
  await expect(page.getByText('Cash received cannot be less than amount due')).toBeVisible();
  await page.getByLabel('Cash Received').last().fill('20');
  await lookAround(page);
  await press(page, 'Tender Cash');
  await expect(page.getByText('Change For Customer')).toBeVisible();
  await press(page, 'Complete Purchase');

  await press(page, 'Print Receipt');
  await page.getByRole('menuitem', { name: 'Counter Printer' }).click();
  expect(await takePaper(page)).toContain('Total: $10.00 Cash Received: $20.00 Change: $10.00');
  await press(page, 'WASH COMPLETED');
  await page.getByRole('menuitem', { name: 'Lane Printer' }).click();
  expect(await takePaper(page)).toContain('BRIGHT Thank you for visiting Dunbrisk');
  await expect(page.getByRole('button', { name: 'Select Wash' })).toBeVisible();
  expect(sandbox.charges).toMatchObject([{ amount: 1000, method: 'cash' }]);
});
