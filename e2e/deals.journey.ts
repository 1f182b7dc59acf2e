import { issueCode } from '@sandbox/washes/washCodes';
import { expect, lookAround } from './journey';
import { readAmountDue } from './readAmountDue';
import { test } from './signedInJourney';
import { at, press } from './washVisit';

test.use({ signedInAs: 'member@dunbrisk.test', ...at('Hilldale') });

test('a customer finds a deal of their site and redeems it @tablet', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Deals' }).click();
  await expect(page.getByText('Hot dogs at Hilldale')).toBeVisible();
  await expect(page.getByText('Coffee while you wait')).toBeHidden();
  await lookAround(page);

  await page.getByRole('tab', { name: 'All Deals' }).click();
  await press(page, 'Dining', 'Coffee while you wait');
  await expect(page.getByText('once a month')).toBeVisible();
  await lookAround(page);
  await press(page, 'Redeem Now', 'Confirm');
  await expect(page.getByText('BEANS')).toBeVisible();
  await lookAround(page);

  await press(page, /^Close$/);
  await press(page, 'Coffee while you wait');
  await expect(page.getByText(/^Redeemed On/)).toBeVisible();
  await expect(page.getByText('BEANS')).toBeHidden();
});

test('a deal for a wash goes on with its code', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Deals' }).click();
  await press(page, /Salt off, half off/, 'Redeem Now');
  await expect(page.getByRole('tab', { name: 'Wash', selected: true })).toBeVisible();
  await expect(page.getByText('Select a Service')).toBeVisible();
});

test('a deal gives a member a larger plan, and takes nothing for it now', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Deals' }).click();
  await press(page, /More shine for members/, 'Redeem Now', /MBR201/, 'Mirror Select Plan', /^Monthly/);
  expect(await readAmountDue(page)).toBe(0);
  await lookAround(page);
  await press(page, 'Checkout');
  await expect(page.getByRole('button', { name: /^Mirror.*MBR201/ })).toBeVisible();
  expect(sandbox.charges).toEqual([]);
});

test.describe('without a plan', () => {
  test.use({ signedInAs: 'new@dunbrisk.test' });

  test('the code of a deal counts also after an earlier code and a look at another tab', async ({ page, sandbox }) => {
    sandbox.data.billing.taxPercent = 0;
    issueCode(sandbox.data, { userId: 'user-new', locationId: 'site-1', washTypeId: 1 });
    await page.goto('/');
    await page.getByRole('tab', { name: 'Deals' }).click();
    await press(page, /Salt off, half off/, 'Redeem Now');
    await expect(page.getByText('Your code works once')).toBeVisible();
    await press(page, 'Close');

    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('tab', { name: 'Wash' }).click();
    await press(page, 'Pay Per Wash', 'Exterior Cleaning', /^Shine/, 'Skip');
    await expect(page.getByText('($7.00)').first()).toBeVisible();
  });
});
