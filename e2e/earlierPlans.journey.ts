import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { createVehicle } from '@sandbox/data/accounts';
import { inDays } from '@sandbox/data/inDays';
import { ELegacyMemberMigrationId, EZudUserLegacyMigrationStatusId, toDisplayDate } from '@/common';
import { expect, lookAround } from './journey';
import { sign } from './sign';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

function findAccount(sandbox: Sandbox) {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('No sample member.');
  return account;
}

test.beforeEach(({ sandbox }) => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
});

test.describe('someone new', () => {
  /** At a site that takes part. */
  test.use({
    signedInAs: 'new@dunbrisk.test',
    permissions: ['geolocation'],
    geolocation: { latitude: 43.0571, longitude: -89.3266 },
  });

  test('is asked for an earlier plan, finds it by its tag and is a member; a prepaid one follows @tablet', async ({
    page,
    sandbox,
  }) => {
    const { data } = sandbox;
    data.users = data.users.filter(({ external_id__c }) => external_id__c !== 'user-new');
    data.accounts = data.accounts.filter(({ holderId }) => holderId !== 'user-new');
    data.branding.generalInformation.require_sms_verification__c = false;
    const press = pressIn(page);
    const addVehicle = async () => {
      await press(/^Year/);
      await press('2013');
      await press('Next');
    };

    await page.goto('/');
    await page.getByLabel('First Name').fill('Olive');
    await page.getByLabel('Last Name').fill('Older');
    await page.getByLabel('Phone Number').fill('6085550100');
    await page.getByLabel('ZIP Code').fill('53703');
    await page.getByLabel('How Did You Hear About Us?').selectOption('A friend');
    await press('COMPLETE');

    await expect(page.getByText('Do you have an existing membership to migrate?')).toBeVisible();
    await lookAround(page);
    await press('YES');
    await page.getByRole('textbox', { name: 'License Plate' }).fill('old104');
    await press('Search');
    await expect(page.getByText('This plan was cancelled.')).toBeVisible();
    await lookAround(page);
    await press('RFID Number');
    await page.getByRole('textbox', { name: 'RFID Number' }).fill('e280117011');
    await press('Search');

    // The server names a day by Greenwich: in an American evening that is one later.
    const nextBilling = toDisplayDate(inDays(12).slice(0, 'YYYY-MM-DD'.length));
    await expect(page.getByText(nextBilling)).toBeVisible();
    await lookAround(page);
    await press("That's Me");
    await addVehicle();
    await sign(page);
    await press('Agree');
    await expect(page.getByText(`Due on ${nextBilling}`)).toBeVisible();
    await press('Continue');

    await expect(page.getByText('WI OLD102')).toBeVisible();
    await page.getByRole('button', { name: 'Migrate Plan' }).nth(1).click();
    await press("That's Me");
    await addVehicle();
    await expect(page.getByText(/^Expires on/)).toBeVisible();
    await lookAround(page);
    await press('Continue');

    await expect(page.getByRole('button', { name: 'Migrate Plan' })).toHaveCount(1);
    await press('Skip for now');
    await page.getByRole('tab', { name: 'Garage' }).click();
    await expect(page.getByRole('button', { name: /OLD101/ })).toBeVisible();
    await expect(page.getByRole('button', { name: /OLD103/ })).toBeVisible();
    // Both are paid already.
    expect(sandbox.charges).toEqual([]);
  });
});

test('whom the server knows from the earlier system, it brings over before they get into the app', async ({
  page,
  sandbox,
}) => {
  const member = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  if (member) member.zud_user_legacy_migration_status_id = EZudUserLegacyMigrationStatusId.NOT_MIGRATED;
  const press = pressIn(page);
  await page.goto('/');
  await expect(page.getByText("You're all set!")).toBeVisible();
  await lookAround(page);
  await press('Continue');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(sandbox.requests.filter(({ path }) => path.endsWith('zud-legacy-migration/migrate'))).toHaveLength(1);
});

test('a new car brings its earlier plan along, once the customer wants to @tablet', async ({ page, sandbox }) => {
  const press = pressIn(page);
  const { vehicles } = findAccount(sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await press('Add New');
  await press(/^Year/);
  await press('2013');
  await page.getByRole('button', { name: 'License Plate' }).click();
  await page.getByLabel('License Plate State').selectOption('WI');
  await page.getByLabel('License Plate Number').fill('old101');
  await press('Update');
  await press('Add');
  await expect(page.getByText('We know this car!')).toBeVisible();
  await lookAround(page);
  await press('Do not add vehicle');
  await expect(page.getByRole('button', { name: 'WI OLD101' })).toBeVisible();
  expect(vehicles).toHaveLength(1);

  await press('Add');
  await press('Yes, migrate membership');
  await expect(page.getByText('Is this your account?')).toBeVisible();
  await lookAround(page);
  await press("That's Me");
  await expect(page.getByRole('button', { name: 'Tesla' })).toBeVisible();
  await lookAround(page);

  // Whoever thinks better of it, and better of that, finds all as it was.
  await press('Go back');
  await press('Try a different search');
  await press('Do not add vehicle');
  await expect(page.getByRole('button', { name: 'Tesla' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'WI OLD101' })).toBeVisible();
  await press('Add');
  await press('Yes, migrate membership');
  await press("That's Me");
  await expect(page.getByRole('button', { name: 'Tesla' })).toBeVisible();
  await press('Next');
  await expect(page.getByText('Final Step')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeEnabled();
  await lookAround(page);
  await press('Continue');

  await expect(page.getByText('We found additional plans associated with your account')).toBeVisible();
  await lookAround(page);
  expect(vehicles.find(({ license_plate_number }) => license_plate_number === 'OLD101')?.subscription?.status).toBe(
    'active',
  );
});

test('whose plan nobody finds names the site that sold it, and can search again', async ({ page, sandbox }) => {
  findAccount(sandbox).vehicles.push(createVehicle(290, 'NOBODY1', 708, 7081));
  const press = pressIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await press(/NOBODY1/);
  await press(/NOBODY1/);
  await press('Migrate Membership');
  await press('Search');
  await expect(page.getByText('Which location did you sign up at?')).toBeVisible();
  await lookAround(page);
  await page.getByRole('button', { name: /^Monona Shore 6402/ }).click();
  await expect(page.getByText(/^Hmm... we couldn't find you/)).toBeVisible();
  await lookAround(page);
  await press('Not right? Try a different search');
  await expect(page.getByText('Which location did you sign up at?')).toBeVisible();
});
