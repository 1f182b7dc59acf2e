import type { Page } from '@playwright/test';
import { openRewardsClub, SAMPLE_REWARDS_CARD } from '@sandbox/data/rewardsClub';
import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { EMobileUserActivityStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

async function openMenu(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
}

test.describe('a member', () => {
  test.use({ signedInAs: 'member@dunbrisk.test' });

  test('connects their rewards card, sees its points and signs out of it @tablet', async ({ page, sandbox }) => {
    openRewardsClub(sandbox.data);
    const press = pressIn(page);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Garage' }).click();
    await press('Connect your fuel rewards');
    await press(SAMPLE_REWARDS_CARD.cardNumber);
    await page.getByLabel('Pin', { exact: true }).fill(SAMPLE_REWARDS_CARD.pin);
    await lookAround(page);
    await press('Connect');

    await expect(page.getByText('Show this code at the pump or the till')).toBeVisible();
    await lookAround(page);
    await page.getByRole('tab', { name: 'Activity' }).click();
    await expect(page.getByText('-1,500 pts')).toBeVisible();
    await lookAround(page);
    await page.getByRole('tab', { name: 'Card', exact: true }).click();
    await press('Sign out');
    await press('Confirm');
    await expect(page.getByText('Connect your rewards card')).toBeVisible();
    expect(sandbox.data.rewardsCards[0]?.userId).toBeNull();
  });
});

test.describe('a family', () => {
  test.use({ signedInAs: 'family@dunbrisk.test' });

  test('sees how their balance came about, and has a code for cash machines @tablet', async ({ page }) => {
    const press = pressIn(page);
    await openMenu(page);
    await press('Wallet');
    await expect(page.getByText('$12.50')).toBeVisible();
    await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
    await lookAround(page);
    await press('View Wallet History');
    await expect(page.getByText('Gift card redeemed')).toBeVisible();
    await lookAround(page);
  });

  test('looks up past washes and their codes @tablet', async ({ page, sandbox: { data } }) => {
    const locationId = data.sites[0]?.external_id__c ?? '';
    for (const [index, userId] of ['user-family', 'user-milo'].entries()) {
      const wash = issueCode(data, {
        userId,
        locationId,
        washTypeId: data.washTypes[0]?.id ?? 0,
        vehicleId: 301 + index,
      });
      if (wash) setStatus(wash, EMobileUserActivityStatusId.Finished);
    }
    const press = pressIn(page);
    await openMenu(page);
    await press('My Washes');
    await expect(page.getByText(/Honda Odyssey/)).toBeVisible();
    await press('Account Usage');
    await expect(page.getByText(/Milo Milligan/)).toBeVisible();
    await lookAround(page);
    await press(/Fay Milligan/);
    await expect(page.getByText(/Date of Service/)).toBeVisible();
    await lookAround(page);
  });
});
