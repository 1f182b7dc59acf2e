import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({
  signedInAs: 'new@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.0571, longitude: -89.3266 },
});

test('a payment that is cancelled, declined or cut off ends with one wash, paid once', async ({ page, sandbox }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wash' }).click();
  await press('Pay Per Wash');

  await chooseWash(page);
  await press('Checkout');
  await press('Cancel');
  await press('Checkout');
  await press('Use a card that is declined');
  await expect(page.getByText('The payment has failed')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();

  await chooseWash(page);
  sandbox.failNext('validate-and-redeem', 500);
  await press('Checkout');
  await press(/^Pay \$/);
  await expect(page.getByText('Something went wrong. Please contact support.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
  await lookAround(page);
  await expect(page.getByRole('button', { name: 'Go back' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Get Your Wash' })).toBeVisible();
  // Also who gives up gets what they have paid for, and though the connection breaks.
  await loseAnswer(page, '**/validate-and-redeem');
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByLabel('Bar code')).toBeVisible();

  expect(sandbox.charges.map(({ refusal }) => !refusal)).toEqual([false, true]);
  expect(sandbox.data.activities).toHaveLength(1);
});

async function chooseWash(page: Page) {
  for (const name of ['Exterior Cleaning', /^Shine/, 'Skip']) {
    await page.getByRole('button', { name }).click();
  }
}

/** The server does what it is asked for, and the connection breaks. The browser itself must not ask again. */
async function loseAnswer(page: Page, address: string) {
  await page.route(address, route => route.fetch().then(() => route.abort('connectionreset')), { times: 1 });
}
