import { SAMPLE_CODE, SAMPLE_PASSWORD } from '@sandbox/data/people';
import { expect, lookAround, test } from './journey';

test('a customer signs in by phone number and texted code', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.goto('/');
  await page.getByLabel('Email or phone').fill('6085550122');
  await press('Get Started');

  await page.getByLabel('Verification code').fill('654321');
  await press('Confirm Code');
  await expect(page.getByText('You have entered the wrong code.')).toBeVisible();
  await lookAround(page);

  await press('Try Again');
  await expect(page.getByLabel('Phone Number')).toHaveValue('608-555-0122');
  await lookAround(page);
  await press('Re-send Code');
  await page.getByLabel('Verification code').fill(SAMPLE_CODE);
  await press('Confirm Code');

  await expect(page.getByText('member@dunbrisk.test')).toBeVisible();
  await page.getByLabel('Password', { exact: true }).fill(SAMPLE_PASSWORD);
  await press('Sign In');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
