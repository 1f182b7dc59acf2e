import { SAMPLE_CODE, SAMPLE_PASSWORD } from '@sandbox/data/people';
import { expect, lookAround, test } from './journey';

test('a new customer looks around, signs up and arrives at the tabs @tablet', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name }).click();
  await page.goto('/');
  await expect(page.getByLabel('Email or phone')).toBeVisible();
  await lookAround(page);

  await press('Continue as Guest');
  await expect(page.getByText('Capitol East')).toBeVisible();
  await lookAround(page);
  await page.getByRole('tab', { name: 'Services' }).click();
  await expect(page.getByRole('img', { name: 'Available services' })).toBeVisible();
  await page.getByRole('tab', { name: 'About Us' }).click();
  await expect(page.getByText('About Dunbrisk')).toBeVisible();
  await lookAround(page);
  await press("Let's Get Washing");

  await page.getByLabel('Email or phone').fill('gina@dunbrisk.test');
  await press('Get Started');
  await page.getByLabel('Password', { exact: true }).fill(SAMPLE_PASSWORD);
  await lookAround(page);
  await press('Sign Up');

  await page.getByLabel('Verification code').fill(SAMPLE_CODE);
  await lookAround(page);
  await press('Confirm');

  await page.getByLabel('First Name').fill('Gina');
  await page.getByLabel('Last Name').fill('Winter');
  await page.getByLabel('Phone Number').fill('6085550100');
  await page.getByLabel('ZIP Code').fill('53703');
  await page.getByLabel('How Did You Hear About Us?').selectOption('A friend');
  await lookAround(page);
  await press('Complete');

  await page.getByRole('checkbox', { name: 'I accept the Terms of Service' }).click();
  await lookAround(page);
  await press('Agree');

  await expect(page.getByText('sent to 608-555-0100')).toBeVisible();
  await page.getByLabel('Verification code').fill(SAMPLE_CODE);
  await lookAround(page);
  await press('Confirm Code');

  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await lookAround(page);
});
