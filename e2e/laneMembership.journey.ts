import type { Page } from '@playwright/test';
import { subscribe } from '@sandbox/data/accounts';
import { EAccountApproach } from '@/common';
import { expect, lookAround } from './journey';
import { readAmountDue } from './readAmountDue';
import { test } from './signedInJourney';

const SITE = 'site-1';
test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

const pressIn = (page: Page) => (name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Rows and cars, which are called after all that stands on them. */
const tapIn = (page: Page) => (text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').last().click();

async function serve(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText('Session Management').click();
  await page.getByText(name).click();
  await pressIn(page)('Manage Membership');
}

/** Of Marcus nothing may be left. */
async function serveFayNext(page: Page) {
  await pressIn(page)('Home');
  await page.getByText('Fay M.').click();
  await expect(page.getByText('Welcome back, Fay Milligan!')).toBeVisible();
  await pressIn(page)('Manage Membership');
  await tapIn(page)('WI FAM301');
  await tapIn(page)('Manage');
  await expect(page.getByText("Manage Fay Milligan's Membership")).toBeVisible();
  await expect(page.getByText('Next Invoice Date')).toBeVisible();
  await expect(page.getByText(/Marcus|MBR201|4242/).locator('visible=true')).toHaveCount(0);
}

test('staff pause a plan, win its member back for a while, and end it in the end @tablet', async ({
  page,
  sandbox,
}) => {
  const press = pressIn(page);
  const tap = tapIn(page);
  const openMembership = async () => {
    await tap('WI MBR201');
    await tap('Manage');
    await expect(page.getByText('Current Terms')).toBeVisible();
  };
  const leave = async (reason: string) => {
    await tap('Cancel Plan');
    await page.getByLabel('Why are you canceling?').selectOption(reason);
    await press('Proceed');
  };
  sandbox.lane.arrive('member', SITE);
  sandbox.lane.arrive('family', SITE);

  await serve(page, 'Marcus E.');
  await openMembership();
  await lookAround(page);
  await tap('Pause Your Plan');
  await page.getByLabel('Pause Duration').selectOption('2 months');
  await lookAround(page);
  sandbox.failNext('pause-vehicle-subscription', 500);
  await press('confirm');
  await expect(page.getByText('We could not pause your plan. Please try again.')).toBeVisible();
  await press('Close');
  await page.getByRole('button', { name: 'confirm', exact: true }).dblclick();
  await expect(page.getByText('Pauses on').locator('visible=true').last()).toBeVisible();
  await openMembership();
  await tap('Unpause Subscription');
  await press('Confirm');
  await expect(page.getByText('Next Invoice Date')).toBeVisible();

  await leave('I wash too rarely');
  await lookAround(page);
  await press('Show Smaller Plans');
  await press('Continue');
  await expect(page.getByRole('heading', { name: 'Select a Plan' })).toBeVisible();
  await expect(page.getByText('Gloss', { exact: true }).locator('visible=true')).toHaveCount(0);
  await press('Back');
  await press('Nevermind');
  await tap('Current Plan');
  await expect(page.getByText('Gloss', { exact: true }).locator('visible=true').first()).toBeVisible();
  await press('Back');

  await leave('It costs too much');
  await page.getByRole('button', { name: 'Take Half Off' }).dblclick();
  await press('Continue');
  await openMembership();
  await leave('I have moved');
  await expect(page.getByText('Reactivate Membership')).toBeVisible();
  await lookAround(page);
  const cancelled = sandbox.requests.filter(({ path }) => path.endsWith('/cancel-subscriptions'));
  expect(cancelled.map(({ body }) => body)).toMatchObject([{ modification: { vehicleIds: [201] } }]);
  expect(sandbox.data.retentionAnswers).toMatchObject([{ retentionOfferId: 1, accepted: true }]);

  await serveFayNext(page);
});

test("staff share a customer's account with more people, who are paid for once @tablet", async ({ page, sandbox }) => {
  const press = pressIn(page);
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
  const price = sandbox.data.products[0]?.prices[0];
  if (!account || !price) throw new Error('No sample member.');
  account.account_approach__c = EAccountApproach.ChargePerUser;
  subscribe(account, price);
  sandbox.lane.arrive('member', SITE);
  sandbox.lane.arrive('family', SITE);

  await serve(page, 'Marcus E.');
  await tapIn(page)('Linked Accounts');
  await press('Get started');
  await press('Add a user');
  const form = page.getByRole('dialog');
  await form.getByLabel('Name').fill('Ada Ember');
  await form.getByLabel('Email Address').fill('ada@dunbrisk.test');
  await form.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('ada@dunbrisk.test')).toBeVisible();
  await lookAround(page);

  // A card counts only if its owner has just shown it.
  await press('Continue');
  await press('Save card');
  await expect(page.getByRole('button', { name: 'Complete' })).toBeEnabled();
  await press('Cancel');
  await expect(page.getByText('ada@dunbrisk.test').locator('visible=true')).toBeVisible();
  await press('Continue');
  const due = await readAmountDue(page);
  await lookAround(page);
  sandbox.loseNext('accounts/add-users');
  await page.getByRole('button', { name: 'Complete' }).dblclick();
  await expect(page.getByText('Success!')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).last().click();
  expect(sandbox.charges.map(({ amount }) => amount)).toEqual([due]);

  await expect(page.getByText('Account Sharing')).toBeVisible();
  await press('Linked Account Terms of Use');
  await expect(page.getByText('Terms and Conditions')).toBeVisible();
  await press('Go back');
  await press('Remove Ada Ember');
  await press('Confirm');
  await expect(page.getByText('Wash together')).toBeVisible();
  await lookAround(page);

  await serveFayNext(page);
});
