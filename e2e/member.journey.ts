import type { Page } from '@playwright/test';
import { expect, lookAround, test } from './journey';
import { signIn } from './signIn';

test('a member stays signed in, switches the account and leaves nothing behind @tablet', async ({ page, context }) => {
  await page.goto('/');
  await signIn(page, 'family@dunbrisk.test');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.close();

  const reopened = await context.newPage();
  await reopened.goto('/');
  await openAccounts(reopened);
  await lookAround(reopened);
  await reopened.getByRole('radio', { name: 'Cabin' }).click();
  await expect(reopened.getByRole('button', { name: 'Cabin', exact: true })).toBeVisible();

  await reopened.reload();
  await reopened.getByRole('tab', { name: 'Garage' }).click();
  await expect(reopened.getByRole('button', { name: 'Cabin', exact: true })).toBeVisible();

  await reopened.getByRole('tab', { name: 'More' }).click();
  await lookAround(reopened);
  await reopened.getByRole('button', { name: 'Log Out' }).click();
  await lookAround(reopened);
  await reopened.getByRole('button', { name: 'Confirm' }).click();

  await signIn(reopened, 'member@dunbrisk.test');
  await openAccounts(reopened);
  await expect(reopened.getByRole('radio')).toHaveText([/View all/, /Marcus's Garage/]);
});

async function openAccounts(page: Page) {
  await page.getByRole('tab', { name: 'Garage' }).click();
  await page.getByRole('button', { name: 'All Vehicles' }).click();
  await expect(page.getByRole('radio').first()).toBeVisible();
}
