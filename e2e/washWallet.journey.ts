import { EMobileUserActivityStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

const ON_THE_ROAD = { latitude: 43.14, longitude: -89.36 };
const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };

test.use({ signedInAs: 'new@dunbrisk.test', permissions: ['geolocation'], geolocation: ON_THE_ROAD });

test('a wash bought on the road waits in the wallet until its customer is at a site', async ({
  page,
  context,
  sandbox,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const pressWash = async () => {
    await press('Shine, 1 Wash Available');
    await press(/^Shine No Add Ons/);
  };

  await page.goto('/');
  await page.getByRole('tab', { name: 'Wash' }).click();
  await press('Pay Per Wash');
  await press(/^Capitol East .* mi/);
  await press('Exterior Cleaning');
  await press(/^Shine/);
  await press('Skip');
  await press('Checkout');
  await press(/^Pay \$/);
  await expect(page.getByRole('heading', { name: 'Thank you!' })).toBeVisible();
  await lookAround(page);
  await press('Save for Later');
  await expect(page.getByRole('tab', { name: 'Wash, 1' })).toBeVisible();
  await lookAround(page);

  await pressWash();
  await expect(page.getByText('You are not at one of our sites yet.')).toBeVisible();
  await press('Get Directions');
  await expect(page.getByRole('heading', { name: 'Locations' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await context.setGeolocation(CAPITOL_EAST);
  await press('Close');
  await pressWash();
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
  expect(sandbox.charges).toHaveLength(1);

  // The kiosk reads the code.
  for (const activity of sandbox.data.activities) activity.status_id = EMobileUserActivityStatusId.Finished;
  await press('Wash Completed');
  await expect(page.getByRole('tab', { name: 'Wash', exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pay Per Wash' })).toBeVisible();
});
