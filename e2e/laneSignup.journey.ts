import type { Page } from '@playwright/test';
import { ELegacyMemberMigrationId } from '@/common';
import { expect, lookAround } from './journey';
import { sign } from './sign';
import { test } from './signedInJourney';

/** Staff stand at the lane of "Capitol East", which works with tags. */
const SITE = 'site-1';
const TABLET = { width: 1180, height: 820 };
test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});
test.beforeEach(({ sandbox }) => {
  for (const site of sandbox.data.sites) site.legacy_pos_integration_id = 4;
});

async function press(page: Page, ...names: string[]) {
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
}

async function serve(page: Page, plate: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText('Session Management').click();
  await page.getByText(plate).click();
}

async function signTerms(page: Page) {
  await press(page, 'Click to Review & Sign');
  await sign(page);
  await press(page, 'Agree');
  await expect(page.getByText('Purchase complete!!')).toBeVisible();
  await press(page, 'Close');
}

test('somebody new is taken down on one screen, joins a plan, signs, and their car gets its tag @tablet', async ({
  page,
  sandbox,
}) => {
  const car = sandbox.lane.arrive({ plate: 'NEW4321' }, SITE);
  await serve(page, 'NEW4321');
  await press(page, 'Sell Membership', 'Shine Select Plan', 'Skip');
  await page.getByText('Monthly').click();

  await page.getByLabel('Phone Number').fill('6085550321');
  await page.getByLabel('Email Address').fill('member@');
  await press(page, '@gmail.com');
  await page.getByLabel('Email Address').fill('member@dunbrisk.test');
  await expect(page.getByText('Email is associated with an existing account')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue to Checkout' })).toBeDisabled();
  await lookAround(page);
  await page.getByLabel('Email Address').fill('zoe@lane.test');
  await page.getByLabel('Name', { exact: true }).fill('Zoe Lane');
  await lookAround(page);
  await press(page, 'Continue to Checkout');

  await expect(page.getByLabel('License Plate Number')).toHaveValue('NEW4321');
  await lookAround(page);
  await press(page, 'Add Vehicle', 'Capture Card Manually', 'Save card');
  await expect(page.getByText('Visa •••• 4242')).toBeVisible();
  await lookAround(page);
  await press(page, 'Checkout');
  await expect(page.getByText('Your email')).toBeVisible();
  await lookAround(page);
  await signTerms(page);

  await press(page, 'Enter Manually');
  await page.getByLabel('RFID Tag', { exact: true }).fill('12345+678901');
  await press(page, 'Save');
  await expect(page.getByText('Sign Up Complete!')).toBeVisible();
  await expect(page.getByText('Select a Wash')).toBeVisible();

  const account = sandbox.data.accounts.at(-1);
  expect(account?.vehicles).toMatchObject([{ license_plate_number: 'NEW4321', price_id: 201, rfid: '12345+678901' }]);
  expect(car).toMatchObject({ userId: account?.holderId, vehicleId: account?.vehicles[0]?.vehicleId });
  expect(sandbox.charges).toHaveLength(1);
});

test('elsewhere somebody new texts their e-mail address, and staff go on with it', async ({ page, sandbox }) => {
  await page.setViewportSize(TABLET);
  for (const site of sandbox.data.sites) site.enable_quick_customer_sign_up = false;
  sandbox.lane.arrive({ plate: 'NEW4321' }, SITE);
  await serve(page, 'NEW4321');
  await press(page, 'Sell Membership', 'Bright Select Plan');
  await page.getByText('Monthly').click();

  await page.getByLabel('Name').fill('Zoe Lane');
  await page.getByLabel('Phone Number').fill('6085550122');
  await expect(page.getByText('Marcus Ember')).toBeVisible();
  await lookAround(page);
  await page.getByLabel('Phone Number').fill('6085550321');
  await expect(page.getByText('Marcus Ember')).toBeHidden();
  await press(page, 'Continue');
  await expect(page.getByText('Waiting for customer to respond with their email')).toBeVisible();
  await lookAround(page);
  sandbox.data.textReplies['6085550321'] = 'Zoe@Lane.test';

  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('zoe@lane.test');
  await lookAround(page);
  await press(page, 'Confirmed', 'Add Vehicle');
  await expect(page.getByText('$19.99 per month')).toBeVisible();
  expect(sandbox.data.users.at(-1)).toMatchObject({ name: 'Zoe Lane', email__c: 'zoe@lane.test' });

  await press(page, 'Capture Card Manually', 'Save card', 'Checkout');
  await signTerms(page);
  // Whoever goes back instead of giving the car its tag doesn't come to a checkout again.
  await press(page, 'Go back');
  await expect(page.getByText(/^Welcome back, Zoe/)).toBeVisible();
});

test('a plan of the earlier system is found, put on its car, and the next one is offered', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize(TABLET);
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
  sandbox.lane.arrive('new', SITE, { vehicleId: null });
  await serve(page, 'Nora N.');
  await press(page, 'Migrate Membership');
  await page.getByLabel('Email, Phone No. or Name').fill('Olive');
  await lookAround(page);
  await page.getByText('WI OLD101').click();
  await expect(page.getByText('Shine Club')).toBeVisible();
  await lookAround(page);
  await press(page, "That's Me", 'Checkout');
  await signTerms(page);
  await press(page, 'Skip');

  await expect(page.getByText('WI OLD102')).toBeVisible();
  await lookAround(page);
  await press(page, 'Migrate Plan');
  await expect(page.getByText('Shine Year')).toBeVisible();
  await press(page, "That's Me", 'Checkout');
  await expect(page.getByText('Purchase complete!!')).toBeVisible();

  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  expect(account?.vehicles.map(vehicle => [vehicle.license_plate_number, vehicle.price_id])).toEqual([
    ['NEW101', null],
    ['OLD101', 201],
    ['OLD103', 202],
  ]);
});

test("a member's new car brings its own earlier plan along, and the wash is for the car at the lane", async ({
  page,
  sandbox,
}) => {
  const { branding, posCustomers, accounts } = sandbox.data;
  branding.generalInformation.legacy_member_migration_strategy_id = ELegacyMemberMigrationId.SearchAndMigrate;
  posCustomers[0]?.posPlans.splice(1);
  sandbox.lane.arrive('member', SITE);
  await serve(page, 'Marcus E.');
  await press(page, 'Manage Membership', 'Add New');
  await page.getByRole('button', { name: /^Year/ }).click();
  await press(page, '2013', 'License Plate');
  await page.getByLabel('License Plate State').selectOption('WI');
  await page.getByLabel('License Plate Number').fill('old101');
  await press(page, 'Update', 'Add', 'Yes, migrate membership', "That's Me");

  // The saved card is too old to be charged by staff.
  await expect(page.getByText('Visa •••• 4242')).toBeVisible();
  await press(page, 'Checkout', 'Capture Card Manually', 'Save card', 'Checkout');
  await expect(page.getByText('Purchase complete!!')).toBeVisible();
  await press(page, 'Close', 'Skip');
  const vehicles = accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles;
  expect(vehicles?.map(vehicle => [vehicle.license_plate_number, vehicle.price_id])).toEqual([
    ['MBR201', 301],
    ['OLD101', 201],
  ]);

  await page.getByRole('button', { name: /^Gloss/ }).click();
  await press(page, 'Skip');
  await expect.poll(() => sandbox.data.activities).toMatchObject([{ vehicleId: 201 }]);
  expect(sandbox.charges).toEqual([]);
});
