import type { Sandbox } from '@sandbox/createSandbox';
import { expect } from './journey';
import { test } from './signedInJourney';
import { signIn } from './signIn';

test.use({ signedInAs: 'family@dunbrisk.test' });

/** The address by which a browser opens what "dunbrisk://?menuOptionId=…" opens on a phone. */
function linkTo({ data }: Sandbox, menuOption: string, params?: object) {
  const id = data.branding.menuOptions.find(({ name }) => name === menuOption)?.id;
  return `/?menuOptionId=${id}${params ? `&params=${encodeURIComponent(JSON.stringify(params))}` : ''}`;
}

test('a link opens the tab, or the entry of the menu, that it names', async ({ page, sandbox }) => {
  await page.goto(linkTo(sandbox, 'Deals'));
  await expect(page.getByRole('tab', { name: 'Deals', selected: true })).toBeVisible();

  await page.goto(linkTo(sandbox, 'Locations'));
  await expect(page.getByRole('heading', { name: 'Locations' })).toBeVisible();
});

test('a link opens a vehicle, also on another account of the customer', async ({ page, sandbox }) => {
  const account = sandbox.data.accounts.find(({ name }) => name === 'Cabin');
  const vehicle = { accountId: account?.external_id__c, vehicleId: account?.vehicles[0]?.vehicleId };
  await page.goto(linkTo(sandbox, 'GarageTab', { screen: 'EditVehicle', ...vehicle }));
  await expect(page).toHaveTitle(/GarageRoot|Edit Vehicle/);
});

test('a link to what is for staff leaves a customer where they are', async ({ page, sandbox }) => {
  await page.goto(linkTo(sandbox, 'AttendantMode'));
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Attendant Mode' })).toBeHidden();
});

test('a tap on a notification opens the inbox', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The app hears of taps once it knows that the device gets notifications.
  await expect(async () => {
    await page.evaluate(() => dispatchEvent(new Event('notificationtap')));
    await expect(page).toHaveTitle(/Messages/, { timeout: 200 });
  }).toPass();
});

test.describe('before signing in', () => {
  test.use({ signedInAs: undefined });

  test('a link waits for the sign-in', async ({ page, sandbox }) => {
    await page.goto(linkTo(sandbox, 'Locations'));
    await signIn(page, 'member@dunbrisk.test');
    await expect(page.getByRole('heading', { name: 'Locations' })).toBeVisible();
  });
});
