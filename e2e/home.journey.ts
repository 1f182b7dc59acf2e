import { SAMPLE_PAGE } from '@sandbox/data/samplePage';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

import { at } from './washVisit';

test.use(at('Monona Shore'));

test.describe('Marcus Ember', () => {
  test.use({ signedInAs: 'member@dunbrisk.test' });

  test('comes home, looks at a deal and his points, and is one tap from a wash @tablet', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Home' }).click();
    await expect(page.getByText('Washes near you')).toBeVisible();
    await expect(page.getByLabel('Loyalty points home screen widget')).toBeVisible();
    const deal = page.getByRole('button', { name: 'A towel for your car' });
    await expect(deal).toBeVisible();
    await lookAround(page);

    await deal.click();
    await expect(page.getByText('Our softest one, free.').last()).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(page.getByRole('tab', { name: 'Deals', exact: true })).toHaveAttribute('aria-selected', 'true');

    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('button', { name: 'Get A Wash' }).click();
    await expect(page.getByRole('tab', { name: 'Wash' })).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByRole('button', { name: 'Exterior Cleaning' })).toBeVisible();
  });

  test('uses a tab that the tenant has put together @tablet', async ({ page, sandbox }) => {
    const option = sandbox.data.branding.menuOptions.find(({ name }) => name === 'Deals');
    if (!option) throw new Error('There is no tab to replace.');
    const page_json = JSON.stringify(SAMPLE_PAGE);
    Object.assign(option, { name: 'Summer', display_name__c: 'Summer', configurablePage: { page_json } });

    await page.goto('/');
    await page.getByRole('tab', { name: 'Summer' }).click();
    await expect(page.getByText('Good to see you, member!')).toBeVisible();
    await expect(page.getByRole('button', { name: /Monona Shore/ })).toBeVisible();
    await lookAround(page);
    await page.getByRole('button', { name: 'News' }).click();
    await expect(page.getByRole('heading', { name: 'Messages' })).toBeVisible();
  });
});
