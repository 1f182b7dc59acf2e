import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

/** Staff stand at the lane of "Capitol East", where cameras see the cars, and are sometimes wrong. */
const SITE = 'site-1';
const TABLET = { width: 1180, height: 820 };
test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openTool(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText(name).click();
}

const findVehicle = (sandbox: Sandbox, id: number) => {
  const vehicle = sandbox.data.accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === id);
  if (!vehicle) throw new Error(`There is no vehicle ${id}.`);
  return vehicle;
};

test('a customer is found by name, plate, VIN and tag, and staff see what they can do for them @tablet', async ({
  page,
  sandbox,
}) => {
  Object.assign(findVehicle(sandbox, 201), { vin: '1HGCM82633A004352', rfid: 'TAG00201' });
  await openTool(page, 'Look Up Existing Customer');
  const ways = [
    ['User Info', 'Email, Phone No. or Name', 'ember', 'Marcus Ember'],
    ['License Plate', 'License Plate', 'MBR2', 'WI MBR201'],
    ['VIN', 'VIN Number', '1hgcm8', 'Vin: 1HGCM82633A004352'],
    ['RFID Number', 'RFID Number', 'tag002', 'RFID Tag: TAG00201'],
  ] as const;

  for (const [way, field, text, found] of ways) {
    await press(page, way);
    await page.getByRole('textbox', { name: field }).fill(text);
    await page.getByText(found).click();
    await expect(page.getByText('Account Actions for Marcus Ember')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Start a Wash' })).toBeVisible();
    if (way === 'User Info') await lookAround(page);
    await press(page, 'Back');
    await press(page, 'Confirm');
    await expect(page.getByText('How would you like to search for the user?')).toBeVisible();
  }
});

test('a car gets its real customer, then its real plate, and staff go on with whoever that is @tablet', async ({
  page,
  sandbox,
}) => {
  const car = sandbox.lane.arrive('member', SITE);
  await openTool(page, 'Session Management');
  await page.getByText('Marcus E.').click();

  await press(page, 'Edit customer');
  await expect(page.getByText('608-555-0122')).toBeVisible();
  await lookAround(page);
  await press(page, 'No');
  await page.getByRole('textbox', { name: 'Email, Phone No. or Name' }).fill('milligan');
  await page.getByText('Fay Milligan').click();
  await press(page, 'Next');
  await page.getByText('WI FAM302').click();
  await press(page, 'Confirm');
  await expect(page.getByText('Welcome back, Fay Milligan!')).toBeVisible();
  expect(car).toMatchObject({ userId: 'user-family', vehicleId: 302 });

  await press(page, 'Edit vehicle');
  await page.getByRole('textbox', { name: 'License Plate Number' }).fill('NEW101');
  await press(page, 'Save');
  await expect(page.getByText('Nora N.').last()).toBeVisible();
  expect(car).toMatchObject({ userId: 'user-new', vehicleId: 101 });
});

test('at the lane a membership is shared, paused and cancelled, each for its own car', async ({ page, sandbox }) => {
  await page.setViewportSize(TABLET);
  await openTool(page, 'Look Up Existing Customer');
  await press(page, 'License Plate');
  await page.getByRole('textbox', { name: 'License Plate' }).fill('FAM301');
  await page.getByText('WI FAM301').click();
  await press(page, 'Manage Membership');
  const openPlan = async (plate: RegExp) => {
    await page.getByRole('button', { name: plate, pressed: true }).click();
    await page.getByText('Manage', { exact: true }).click();
  };
  await openPlan(/FAM301/);

  await page.getByText('Linked Accounts').click();
  await press(page, 'Add a user');
  await press(page, 'Add a user');
  await page.getByRole('textbox', { name: 'Name' }).fill('Ned');
  await page.getByRole('textbox', { name: 'Email Address' }).fill('ned@dunbrisk.test');
  await press(page, 'Continue');
  await expect(page.getByText('ned@dunbrisk.test')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('Success')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText('ned@dunbrisk.test')).toBeVisible();
  await press(page, 'Back');

  await page.getByText('Cancel Plan').click();
  await page.getByLabel('Why are you canceling?').selectOption('I have moved');
  await press(page, 'Proceed');
  await expect(page.getByText('Pending Cancellation')).toBeVisible();
  expect(findVehicle(sandbox, 301).subscription?.cancel_at_period_end).toBe(true);
  expect(findVehicle(sandbox, 302).subscription?.cancel_at_period_end).toBe(false);

  await press(page, 'Back');
  await press(page, 'Back');
  await page.getByRole('button', { name: /FAM302/ }).click();
  await openPlan(/FAM302/);
  await page.getByText('Pause Your Plan').click();
  await page.getByLabel('Pause Duration').selectOption('2 months');
  await press(page, 'confirm');
  await expect(page.getByText('Select a Vehicle')).toBeVisible();
  expect(findVehicle(sandbox, 302).subscription?.pause_collection).not.toBeNull();
  expect(findVehicle(sandbox, 301).subscription?.pause_collection).toBeNull();
});

test('from customer to customer nothing of the one before is shown or changed, also when answers are late or lost', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize(TABLET);
  await openTool(page, 'Look Up Existing Customer');
  const search = async (name: string) => {
    await page.getByRole('textbox', { name: 'Email, Phone No. or Name' }).fill(name);
    await page.getByText(name).click();
  };

  const release = sandbox.holdNext('user/me-compressed');
  await search('Marcus Ember');
  await press(page, 'Back');
  await press(page, 'Confirm');
  await search('Nora Newell');
  release();
  await expect(page.getByText('Account Actions for Nora Newell')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.getByText('Account Actions for Nora Newell')).toBeVisible();
  await expect(page.getByText(/Marcus/)).toHaveCount(0);

  // The removal was asked for Nora, and its answer never comes.
  await press(page, 'Manage Membership');
  await page.getByRole('button', { name: /NEW101/, pressed: true }).click();
  sandbox.loseNext('accounts/remove-vehicles');
  await press(page, 'Remove Vehicle');
  await press(page, 'Confirm');
  await expect.poll(() => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles).toEqual([]);
  await expect(page.getByText('WI NEW101')).toHaveCount(0);
  const served = sandbox.requests.filter(({ path }) => path.endsWith('remove-vehicles'));
  expect(served.map(({ headers }) => headers['zud-user-id-impersonate'])).toEqual(['user-new']);
});
