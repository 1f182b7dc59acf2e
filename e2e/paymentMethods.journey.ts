import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

test('a plan in arrears is paid once, with a new card @tablet', async ({ page, sandbox }) => {
  const plans = sandbox.data.accounts.flatMap(({ vehicles }) => vehicles.map(({ subscription }) => subscription));
  for (const plan of plans) if (plan) plan.status = 'past_due';

  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await page.getByRole('button', { name: /MBR201/ }).click();
  await lookAround(page);

  await page.getByRole('button', { name: /Payment Failed/ }).click();
  await expect(page.getByRole('radio', { name: /Visa •••• 4242/ })).toBeChecked();
  await lookAround(page);

  await page.getByRole('button', { name: 'Add new payment method' }).click();
  await page.getByRole('button', { name: 'Use a card that is declined' }).click();
  await expect(page.getByText(/something went wrong. Please try again/)).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Add new payment method' }).click();
  await page.getByRole('button', { name: 'Save card' }).click();
  const added = page.getByRole('dialog').filter({ hasText: 'Your new payment method has been added' });
  await added.getByRole('button', { name: 'Close', exact: true }).click();

  await page.getByRole('radio', { name: /Mastercard/ }).click();
  await page.getByRole('button', { name: 'Set & Retry Payment' }).dblclick();
  await expect(page.getByText('Your overdue plan has been paid!')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();

  await expect(page.getByText('Mastercard ending in 4444')).toBeVisible();
  await expect(page.getByRole('button', { name: /Payment Failed/ })).toBeHidden();
  expect(sandbox.charges.map(({ card }) => card?.last4)).toEqual(['4444']);
});
