import { SAMPLE_CODE } from '@sandbox/data/people';
import { expect, lookAround, test } from './journey';

test('a customer resets a forgotten password', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.goto('/');
  await page.getByLabel('Email or phone').fill('member@dunbrisk.test');
  await press('Get Started');

  await page.getByLabel('Password', { exact: true }).fill('Was-it-this-1');
  await press('Sign In');
  await expect(page.getByText('Username or password incorrect')).toBeVisible();
  await lookAround(page);

  await press('Forgot Your Password?');
  await page.getByLabel('Enter Verification Code Here').fill(SAMPLE_CODE);
  await page.getByLabel('New Password').fill('Wash-5678');
  await lookAround(page);
  await press('Change Password');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
