import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'family@dunbrisk.test' });

test('points buy a wash once, though the answer is lost, and another try buys credit @tablet', async ({
  page,
  sandbox,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Rewards');
  await expect(page.getByText('450', { exact: true })).toBeVisible();
  await expect(page.getByText('Only 50 more Drops')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Redeem Our Best Wash' })).toBeHidden();
  await lookAround(page);

  await press('How it works');
  await expect(page.getByText('TERMS AND CONDITIONS')).toBeVisible();
  await lookAround(page);
  await press('Close');

  await press('Redeem A Wash on Us');
  await expect(page.getByText('It waits in your wash wallet')).toBeVisible();
  await lookAround(page);
  sandbox.loseNext('loyalty/redeem-loyalty-points');
  await page.getByRole('button', { name: 'Redeem 250 drops' }).dblclick();
  await expect(page.getByText('Reward redeemed!')).toBeVisible();
  await lookAround(page);
  await press('Continue');
  await expect(page.getByText('200', { exact: true })).toBeVisible();

  await press('Redeem $5 for Your Wallet');
  sandbox.failNext('loyalty/redeem-loyalty-points', 500);
  await press('Redeem 100 drops');
  await expect(page.getByText('Your reward could not be redeemed')).toBeVisible();
  await lookAround(page);
  await press('Try again');
  await press('Continue');
  await expect(page.getByText('100', { exact: true }).first()).toBeVisible();

  await page.getByRole('tab', { name: 'Expiring' }).click();
  await expect(page.getByText('Recently expired')).toBeVisible();
  await lookAround(page);
  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.getByText('Car wash redeemed')).toHaveCount(1);
  await expect(page.getByText('$5 credit redeemed').first()).toBeVisible();
  await lookAround(page);
});
