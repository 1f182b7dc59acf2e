import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'admin@dunbrisk.test' });

test('staff find their way through the menu, and lay their role down @tablet', async ({ page }) => {
  const openEntry = async (name: string) => {
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByRole('button', { name, exact: true }).click();
  };
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page.getByText('Work with Us')).toBeVisible();
  await lookAround(page);

  await openEntry('Terms & Help');
  await expect(page.getByText('Questions & Answers')).toBeVisible();
  await lookAround(page);

  await openEntry('Tell a Friend and Earn $5');
  await expect(page.getByText('WASH1006')).toBeVisible();
  await lookAround(page);
  await page.getByRole('button', { name: 'Referral Activity' }).click();
  await expect(page.getByText('LIFETIME SAVINGS')).toBeVisible();
  await lookAround(page);
  await page.getByRole('button', { name: 'Refer a Friend' }).click();

  await openEntry('About');
  await lookAround(page);
  await page.getByRole('button', { name: 'Find a location' }).click();
  await expect(page.getByRole('button', { name: /Capitol East/ }).last()).toBeVisible();

  await openEntry('Developer');
  await lookAround(page);
  await page.getByRole('button', { name: 'Clear seen popups' }).click();
  await page.getByRole('switch', { name: 'Admin Role' }).click();
  await page.getByRole('tab', { name: 'More' }).click();
  await expect(page.getByText('Work with Us')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Developer' })).toBeHidden();
});
