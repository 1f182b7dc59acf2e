import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { at, press } from './washVisit';

test.use({ signedInAs: 'member@dunbrisk.test', ...at('Hilldale') });

test('whoever reads a message lowers the badge, and gets to its deal @tablet', async ({ page, sandbox }) => {
  const inbox = sandbox.data.branding.menuOptions.find(({ name }) => name === 'MessagesMore');
  Object.assign(inbox ?? {}, { name: 'Messages', is_bottom_tab__c: true });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Messages, 2' }).click();
  await expect(page.getByText('Winter hours')).toBeVisible();
  await lookAround(page);

  await press(page, /Coffee is on us/);
  await expect(page.getByText('has a small one for you')).toBeVisible();
  await lookAround(page);
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Messages, 1' })).toBeVisible();

  await press(page, /Coffee is on us/, 'Get the Code');
  await expect(page.getByRole('button', { name: 'Redeem Now' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Deals', selected: true })).toBeVisible();
});
