import type { Page } from '@playwright/test';
import { EMobileUserActivityStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { sign } from './sign';
import { test } from './signedInJourney';

/** At a site that sells wash books. */
test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 43.0571, longitude: -89.3266 },
  signedInAs: 'family@dunbrisk.test',
});

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

async function openWashBooks(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await pressIn(page)('Wash Books');
}

test('a wash book is shared with a friend, changed half-way, and paid once as it stands on the screen', async ({
  page,
  sandbox,
}) => {
  const press = pressIn(page);
  const ownPart = page.getByRole('textbox', { name: 'Quantity for Fay Milligan' });
  const giveToMary = async () => {
    await ownPart.fill('5');
    await ownPart.blur();
    await press('Add Another Recipient');
    await page.getByLabel('First Name').fill('Mary Ann');
    await page.getByLabel('Last Name').fill('Lee');
    await page.getByLabel('Email').fill('mary@dunbrisk.test');
    await lookAround(page);
    await press('Add Recipient');
  };

  await openWashBooks(page);
  await page.getByText('Six for Five').click();
  await expect(page.getByText('hand them to family and friends')).toBeVisible();
  await lookAround(page);
  await press('next');
  await page.getByLabel('Select a wash').selectOption('Shine');
  await page.getByLabel('Promotion Quantity').fill('2');
  await expect(page.getByText('$140.00')).toBeVisible();
  await lookAround(page);
  await press('next');
  await expect(page.getByText('12 out of 12 washes allocated')).toBeVisible();
  await press('continue');
  await expect(page.getByText('$147.70')).toBeVisible();

  await page.getByText('Selection', { exact: true }).click();
  await page.getByLabel('Promotion Quantity').fill('1');
  await press('next');
  await giveToMary();
  await expect(page.getByText('6 out of 6 washes allocated')).toBeVisible();
  await lookAround(page);
  await press('continue');
  // $70.00 and taxes, less $12.50 in the wallet.
  await expect(page.getByText('$61.35')).toBeVisible();
  await lookAround(page);

  await page.getByRole('button', { name: 'continue', exact: true }).dblclick();
  await press('Pay $61.35');
  await expect(page.getByText('Purchase complete')).toBeVisible();
  await press('Success');
  expect(sandbox.charges).toMatchObject([{ amount: 6135 }]);

  await page.getByRole('tab', { name: 'History' }).click();
  await page.getByText('Confirmation Code: DUN-1004').click();
  await expect(page.getByText('mary@dunbrisk.test')).toBeVisible();
  await expect(page.getByText('Pending')).toHaveCount(1);
  await lookAround(page);
});

test('a prepaid plan begins on a vehicle that has none, and costs nothing more', async ({ page, sandbox }) => {
  const press = pressIn(page);
  await openWashBooks(page);
  await page.getByRole('tab', { name: 'Unredeemed' }).click();
  await press('Activate');
  await page.getByText('WI FAM304').click();
  await press('Membership Terms');
  await sign(page);
  await press('Agree');
  await lookAround(page);
  await press('Activate Plan');
  await expect(page.getByText('You have successfully signed up for Shine!')).toBeVisible();
  await press(/^close$/i);
  await expect(page.getByRole('button', { name: /^Shine.*FAM304/ })).toBeVisible();
  expect(sandbox.charges).toEqual([]);
});

test.describe('somebody without a membership', () => {
  test.use({ signedInAs: 'new@dunbrisk.test' });

  test('loads washes from a friend with their code, and uses one', async ({ page, sandbox }) => {
    const press = pressIn(page);
    await openWashBooks(page);
    await press('Load From Code');
    await page.getByLabel('Prepaid Promotions Code').fill('washes2u');
    await lookAround(page);
    await press('Redeem');
    await expect(page.getByText('Shine wash successfully redeemed')).toBeVisible();
    await press(/^close$/i);
    await press('Go back');

    await page.getByRole('tab', { name: 'Unredeemed' }).click();
    await expect(page.getByRole('button', { name: 'Use Wash' })).toHaveCount(2);
    await lookAround(page);
    await page.getByRole('button', { name: 'Use Wash' }).first().click();
    await expect(page.getByRole('img', { name: 'Bar code' })).toBeVisible();

    // The kiosk reads the code.
    for (const activity of sandbox.data.activities) activity.status_id = EMobileUserActivityStatusId.Finished;
    await press(/^wash completed$/i);
    await expect(page.getByRole('tab', { name: 'Wash, 1' })).toBeVisible();
  });
});
