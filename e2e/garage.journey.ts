import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { createVehicle } from '@sandbox/data/accounts';
import { SAMPLE_VIN } from '@sandbox/data/createData';
import { EAccountApproach } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

function findAccount(sandbox: Sandbox, key = 'member') {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${key}`);
  if (!account) throw new Error(`No account of "${key}".`);
  return account;
}

async function enterPlate(page: Page, plate: string) {
  await page.getByRole('button', { name: /^(License Plate|WI )/ }).click();
  await page.getByLabel('License Plate State').selectOption('WI');
  await page.getByLabel('License Plate Number').fill(plate);
}

test('a customer adds a car of which there is only one, and another that nobody knows @tablet', async ({
  page,
  sandbox,
}) => {
  // A plan for the new vehicle would be next otherwise.
  findAccount(sandbox).account_approach__c = EAccountApproach.ChargePerUser;
  const press = pressIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await expect(page.getByRole('button', { name: /MBR201/ })).toBeVisible();
  await lookAround(page);

  await press('Add New');
  await press(/^Year/);
  await lookAround(page);
  await press('2013');
  await expect(page.getByRole('button', { name: 'Midnight Black' })).toBeVisible();
  await enterPlate(page, 'mbr201');
  await expect(page.getByText('Duplicate License Plate')).toBeVisible();
  await page.getByLabel('License Plate Number').fill('evl123');
  await lookAround(page);
  await press('Update');
  await expect(page.getByRole('button', { name: 'WI EVL123' })).toBeVisible();
  await lookAround(page);
  await press('Add');

  const added = page.getByRole('button', { name: /Tesla\s*Model S.*EVL123/i });
  await expect(added).toHaveAttribute('aria-pressed', 'true');
  await expect(added.locator('img')).toHaveAttribute('src', /sedan\/black/);

  await press('Add New');
  await press(/^Year/);
  await press('OTHER');
  await page.getByLabel('Custom year').fill('1934');
  await press('Update');
  await press(/^Make/);
  await page.getByLabel('Custom make').fill('Duesenberg');
  await press('Update');
  await press(/^Model/);
  await page.getByLabel('Custom model').fill('Model J');
  await press('Update');
  await press(/^Body Style/);
  await press('Roadster');
  await press(/^Color/);
  await press('Green');
  await enterPlate(page, 'DUESY1');
  await press('Update');
  await press('Add');
  await expect(page.getByRole('button', { name: /Duesenberg\s*Model J.*DUESY1/i })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
});

test('a customer with 300 vehicles finds one, corrects its plate, reads its VIN and removes it', async ({
  page,
  sandbox,
}) => {
  const { vehicles } = findAccount(sandbox);
  const colors = sandbox.data.vehicleColors;
  for (let index = 1; index < 300; index++) {
    const { id, vif_id } = colors[(index * 7) % colors.length] as (typeof colors)[number];
    vehicles.push(createVehicle(5000 + index, `FLT${1000 + index}`, vif_id, id));
  }
  sandbox.data.branding.generalInformation.capture_vin_on_vehicle = true;
  const press = pressIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await expect(page.getByRole('button', { name: /FLT1001/ })).toBeVisible();
  await page.mouse.move(200, 500);
  while (!(await page.getByText('WI FLT1040').isVisible())) await page.mouse.wheel(0, 400);
  await page.mouse.wheel(0, -100_000);
  await page.getByPlaceholder('Enter license plate number').fill('flt1250');
  const found = page.getByRole('button', { name: /FLT1250/ });
  await found.click();
  await expect(found).toHaveAttribute('aria-pressed', 'true');
  await found.click();
  await lookAround(page);

  await press('Update Vehicle');
  await enterPlate(page, 'NEW1250');
  await press('Update');
  await press(/^VIN/);
  await page.getByLabel('Code in front of the camera').fill('2WASH234X5CA12345');
  await press('Scan');
  await press('Re-Enter VIN');
  await page.getByLabel('VIN').fill(SAMPLE_VIN);
  await lookAround(page);
  await press('Search');
  await expect(page.getByRole('button', { name: 'Outback' })).toBeVisible();
  await press('Modify');

  await press('Remove Vehicle');
  await lookAround(page);
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Add New' })).toBeVisible();
  await expect(page.getByText('NEW1250')).toBeHidden();
  expect(findAccount(sandbox).vehicles).toHaveLength(299);
});

test.describe('Fay Milligan', () => {
  test.use({ signedInAs: 'family@dunbrisk.test' });

  test('keeps a plan that ends, and goes on with one that pauses', async ({ page, sandbox }) => {
    const [ending, , paused] = findAccount(sandbox, 'family').vehicles;
    Object.assign(ending?.subscription ?? {}, { cancel_at_period_end: true });
    const press = pressIn(page);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Garage' }).click();
    await press(/FAM301/);
    await press('Do Not Cancel');
    await press('Confirm');
    await expect(page.getByRole('button', { name: 'Do Not Cancel' })).toBeHidden();
    expect(ending?.subscription?.cancel_at_period_end).toBe(false);

    await press('Close');
    const vehicle = page.getByRole('button', { name: /FAM303/ });
    await vehicle.click();
    await expect(vehicle).toHaveAttribute('aria-pressed', 'true');
    await vehicle.click();
    await press('Unpause Subscription');
    await press('Confirm');
    await expect(page.getByRole('button', { name: 'Unpause Subscription' })).toBeHidden();
    expect(paused?.subscription?.pause_collection).toBeNull();
  });
});

test('vehicles of the earlier system are verified one by one before the tabs open', async ({ page, sandbox }) => {
  findAccount(sandbox).vehicles.push(createVehicle(5001, 'OLD1'), createVehicle(5002, 'OLD2'));
  const plateOnly = { migrated_make: null, migrated_model: null, migrated_body: null };
  sandbox.data.tables.migratedVehicle = [
    {
      vehicle_id: 5001,
      migrated_year: 2013,
      migrated_make: 'Tesla',
      migrated_model: 'Model S',
      migrated_body: 'Sedan',
    },
    { vehicle_id: 5002, migrated_year: 0, ...plateOnly },
  ];
  const press = pressIn(page);
  await page.goto('/');
  await expect(page.getByText('Verify your vehicle information (1 of 2)')).toBeVisible();
  await press(/^Color/);
  await press('MIDNIGHT BLACK');
  await lookAround(page);
  await press('Next');

  await expect(page.getByText('Verify your vehicle information (2 of 2)')).toBeVisible();
  await press(/^Year/);
  await press('2013');
  await press('Continue');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(findAccount(sandbox).vehicles.map(({ vif_id }) => vif_id)).toEqual([910, 1201, 1201]);

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
