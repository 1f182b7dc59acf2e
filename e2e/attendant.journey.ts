import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };
test.use({ permissions: ['geolocation'], geolocation: CAPITOL_EAST });

async function enterPin(page: Page, pin: string) {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
}

async function jumpTo(page: Page, site: string) {
  await page.getByRole('button', { name: /jump to another location/ }).click();
  await page.getByLabel('Search input').fill(site);
  await lookAround(page);
  await page.getByRole('button', { name: new RegExp(`${site}$`) }).click();
  await expect(page.getByRole('button', { name: `${site}, jump to another location` })).toBeVisible();
}

test.describe('on the tablet of a site', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('an attendant signs in with a PIN, hands the tablet over, and the next one signs out', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Attendant Login' }).click();
    await lookAround(page);
    await enterPin(page, '9999');
    await expect(page.getByText(/incorrect|invalid/i)).toBeVisible();
    await lookAround(page);

    // The attendant app comes on demand, and the connection may have gone by then.
    await page.route('**/AttendantApp*', route => route.abort(), { times: 1 });
    await enterPin(page, '1234');
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('Look Up Existing Customer')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Maintenance' })).toBeHidden();
    await expect(page.getByRole('button', { name: /jump to another location/ })).toBeHidden();
    await lookAround(page);

    await page.getByRole('button', { name: 'Switch attendant' }).click();
    await enterPin(page, '9999');
    await expect(page.getByText(/incorrect|invalid/i)).toBeVisible();
    await lookAround(page);
    await enterPin(page, '2345');
    await expect(page.getByText('Attendant Mode: Leah Steward')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Maintenance' })).toBeVisible();
    await jumpTo(page, 'Hilldale');

    await page.getByRole('button', { name: 'Attendant mode overflow menu button' }).click();
    await page.getByRole('menuitem', { name: 'Logout' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByRole('button', { name: 'Attendant Login' })).toBeVisible();
  });
});

test.describe('on their own phone', () => {
  test.use({ signedInAs: 'lead@dunbrisk.test' });

  test('staff work for another site, and go back to being a customer', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByRole('button', { name: /^Attendant/ }).click();
    await jumpTo(page, 'Hilldale');
    await lookAround(page);
    await page.getByRole('button', { name: 'Refresh' }).click();
    await expect(page.getByRole('button', { name: /^Capitol East/ })).toBeVisible();

    await page.getByRole('button', { name: 'Attendant mode overflow menu button' }).click();
    await page.getByRole('menuitem', { name: 'Exit Attendant Mode' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByRole('tab', { name: 'Garage' })).toBeVisible();
  });

  test('staff hand the phone over by PIN, and whoever has it then can only sign out', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByRole('button', { name: /^Attendant/ }).click();
    await page.getByRole('button', { name: 'Switch attendant' }).click();
    await lookAround(page);
    await enterPin(page, '1234');
    await expect(page.getByText('Attendant Mode: Andy Tennant')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Maintenance' })).toBeHidden();

    await page.getByRole('button', { name: 'Attendant mode overflow menu button' }).click();
    await expect(page.getByRole('menuitem', { name: 'Exit Attendant Mode' })).toBeDisabled();
    await page.getByRole('menuitem', { name: 'Logout' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
  });
});
