import type { Page } from '@playwright/test';
import { issueCode } from '@sandbox/washes/washCodes';
import { EMobileUserActivityStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { at, closeThanks, openWashTab, press } from './washVisit';

test.use({ signedInAs: 'member@dunbrisk.test' });

/** Holds a code before the camera. */
async function scan(page: Page, text: string) {
  await page.getByLabel('Code in front of the camera').fill(text);
  await press(page, 'Scan');
}

test.describe('at a site with kiosks', () => {
  test.use(at('Monona Shore'));

  test('the customer scans the kiosk instead of holding up a code', async ({ page }) => {
    await openWashTab(page);
    await press(page, 'Vacuum', 'Finish Vacuuming');
    await closeThanks(page);

    await press(page, 'Exterior Cleaning', /Gloss, Included/, 'Skip', 'Scan the Kiosk Instead');
    await scan(page, 'https://kiosk.test?kioskId=11');
    await expect(page.getByText('Your code is for another kiosk.')).toBeVisible();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await scan(page, 'https://kiosk.test?kioskId=21');
    await closeThanks(page);
  });
});

test.describe('at a site whose machines show codes', () => {
  test.use(at('Hilldale'));

  test('a scan opens the gate', async ({ page }) => {
    await openWashTab(page);
    await press(page, 'Exterior Cleaning', /Gloss, Included/, 'Skip');
    await expect(page.getByText('Scan the code on the gate, and it opens for you.')).toBeVisible();
    await lookAround(page);
    await scan(page, 'https://gate.test?sitecode=DB003&gate=1');
    await expect(page.getByText('The gate has your code. Drive in when it opens.')).toBeVisible();
    await press(page, 'Wash Completed');
    await closeThanks(page);
  });

  test('a scan starts the vacuum', async ({ page }) => {
    await openWashTab(page);
    await press(page, 'Vacuum');
    await scan(page, 'https://vacuum.test?edge=south&port=3');
    await expect(page.getByText('Your vacuum is running')).toBeVisible();
    await lookAround(page);
    await press(page, 'I Am Done');
    await closeThanks(page);
  });
});

test.describe('at a site with more than washes', () => {
  test.use(at('Fitchburg Commons'));

  test('a dog is washed', async ({ page, sandbox }) => {
    // Who comes for the first time is shown how it works.
    const earlier = issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-4', washTypeId: 6 });
    if (earlier) earlier.status_id = EMobileUserActivityStatusId.Finished;
    await openWashTab(page);
    await press(page, 'Dog Wash', 'Checkout', /^Pay \$/);
    await expect(page.getByRole('heading', { name: 'Wash Code' })).toBeVisible();
    await lookAround(page);
    sandbox.lane.takeCodes();
    await press(page, 'Wash Completed');
    await closeThanks(page);
  });

  test('the first dog wash comes with tips', async ({ page }) => {
    await openWashTab(page);
    await press(page, 'Dog Wash', 'Checkout', /^Pay \$/);
    await expect(page.getByText('First time using the Dog Wash?')).toBeVisible();
    await lookAround(page);
    await press(page, 'NEXT', 'NEXT', 'NEXT', 'NEXT', 'NEXT', 'Get washing!');
    await expect(page.getByRole('heading', { name: 'Wash Code' })).toBeVisible();
  });

  test('a wash is followed by an interior cleaning and a wax', async ({ page, sandbox }) => {
    await openWashTab(page);
    await press(page, 'Exterior Cleaning', /Gloss, Included/, 'Skip');
    await press(page, /Interior Refresh/, 'Continue', 'Skip', /Hand Wax/, 'Continue', 'Skip', 'Checkout', /^Pay \$/);
    await expect(page.getByText('Services: Interior Refresh, Hand Wax')).toBeVisible();
    expect(sandbox.charges).toHaveLength(1);
  });
});
