import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { SUBSCRIPTION_METADATA_KEYS } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

/** Marcus Ember's only one. */
function getSubscription({ data }: Sandbox) {
  const subscription = data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0]?.subscription;
  if (!subscription) throw new Error('The sample member has no plan.');
  return subscription;
}

async function openMembership(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Garage' }).click();
  await pressIn(page)(/MBR201/);
  await pressIn(page)('Manage');
  await expect(page.getByText('Membership Status')).toBeVisible();
}

test('a member pauses their plan and resumes it, extends it, cancels it and comes back @tablet', async ({
  page,
  sandbox,
}) => {
  const subscription = getSubscription(sandbox);
  const press = pressIn(page);
  await openMembership(page);
  await lookAround(page);

  await press('Pause Your Plan');
  await page.getByLabel('Pause Duration').selectOption('2 months');
  await expect(page.getByText(/\$34.99 on/)).toBeVisible();
  await lookAround(page);
  await press('confirm');
  await expect(page.getByRole('button', { name: /MBR201/ })).toBeVisible();
  expect(subscription.pause_collection).not.toBeNull();

  // The plan would also end by itself one day.
  subscription.metadata[SUBSCRIPTION_METADATA_KEYS.cancelDate] = String(subscription.current_period_end);
  await openMembership(page);
  await expect(page.getByText('Pending Pause')).toBeVisible();
  await press('Unpause Subscription');
  await press('Confirm');
  await expect(page.getByText('Pending Pause')).toBeHidden();
  expect(subscription.pause_collection).toBeNull();

  await press('Extend Membership');
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Extend Membership' })).toBeHidden();

  await press('Cancel Plan');
  await page.getByLabel('Why are you canceling?').selectOption('I have moved');
  await lookAround(page);
  await press('Proceed');
  await expect(page.getByText('Pending Cancellation')).toBeVisible();
  expect(subscription.cancel_at_period_end).toBe(true);

  await press('Reactivate Membership');
  await press('Confirm');
  await expect(page.getByText('Pending Cancellation')).toBeHidden();
  expect(subscription.cancel_at_period_end).toBe(false);
});

test('a member who wants to leave is offered to stay for less, and does', async ({ page, sandbox }) => {
  const press = pressIn(page);
  await openMembership(page);
  await press('Cancel Plan');
  await page.getByLabel('Why are you canceling?').selectOption('It costs too much');
  await press('Proceed');
  await expect(page.getByText('Stay for half the price')).toBeVisible();
  await lookAround(page);
  await press('Take Half Off');
  await expect(page.getByText(/Thank you for staying/)).toBeVisible();
  await lookAround(page);
  await press('Continue');
  await expect(page.getByRole('button', { name: /MBR201/ })).toBeVisible();
  expect(getSubscription(sandbox)).toMatchObject({
    cancel_at_period_end: false,
    discount: { coupon: { name: 'HALF' } },
  });
  expect(sandbox.data.retentionAnswers).toMatchObject([{ accepted: true }]);
});
