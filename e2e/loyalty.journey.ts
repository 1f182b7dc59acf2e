import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'family@dunbrisk.test' });

const pressIn = (page: Page) => (name: string) => page.getByRole('button', { name, exact: true }).click();

async function openRewards(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await pressIn(page)('Rewards');
  await expect(page.getByText('450', { exact: true }).filter({ visible: true })).toBeVisible();
}

test('points buy a wash once, though the answer is lost @tablet', async ({ page, sandbox }) => {
  const press = pressIn(page);
  await openRewards(page);
  await expect(page.getByText('Only 50 more Drops')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Redeem Our Best Wash' })).toBeHidden();
  await lookAround(page);

  await press('Redeem A Wash on Us');
  await expect(page.getByText('It waits in your wash wallet')).toBeVisible();
  sandbox.loseNext('loyalty/redeem-loyalty-points');
  await page.getByRole('button', { name: 'Redeem 250 drops' }).dblclick();
  await expect(page.getByText('Reward redeemed!')).toBeVisible();
  expect(sandbox.requests.filter(({ path }) => path.endsWith('redeem-loyalty-points'))).toHaveLength(1);
  await lookAround(page);
  await press('Continue');

  await expect(page.getByText('200', { exact: true }).filter({ visible: true })).toBeVisible();
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('Car wash redeemed')).toHaveCount(1);
  await lookAround(page);
});

test('who wants to know how it works finds out, and gets their credit at the second try', async ({ page, sandbox }) => {
  const press = pressIn(page);
  await openRewards(page);
  await press('How it works');
  await expect(page.getByText('TERMS AND CONDITIONS')).toBeVisible();
  await lookAround(page);
  await press('Close');

  await press('Redeem $5 for Your Wallet');
  sandbox.failNext('loyalty/redeem-loyalty-points', 500);
  await press('Redeem 100 drops');
  await expect(page.getByText('Your reward could not be redeemed')).toBeVisible();
  await lookAround(page);
  await press('Try again');
  await press('Continue');
  await expect(page.getByText('350', { exact: true }).filter({ visible: true })).toBeVisible();

  await page.getByRole('tab', { name: 'Expiring' }).click();
  await expect(page.getByText('Recently expired')).toBeVisible();
  await lookAround(page);
});
