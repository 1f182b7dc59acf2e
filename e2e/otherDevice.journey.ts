import type { Sandbox } from '@sandbox/createSandbox';
import { expect, lookAround, test } from './journey';
import { signIn } from './signIn';

const DAY_MS = 24 * 60 * 60 * 1000;

test('a customer moves their account to this device', async ({ page, sandbox }) => {
  registerElsewhere(sandbox, 31);
  await page.goto('/');
  await signIn(page, 'member@dunbrisk.test');
  await expect(page.getByText('Your account is registered on another device.')).toBeVisible();
  await lookAround(page);

  await page.getByRole('button', { name: 'Switch to this device' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a customer who has moved their account of late learns how long to wait', async ({ page, sandbox }) => {
  registerElsewhere(sandbox, 10);
  await page.goto('/');
  await signIn(page, 'member@dunbrisk.test');
  await expect(page.getByText('You must wait 20 more days to switch your device.')).toBeVisible();
  await lookAround(page);

  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByLabel('Email or phone')).toBeVisible();
});

function registerElsewhere({ data }: Sandbox, daysAgo: number) {
  const member = data.users.find(({ email__c }) => email__c === 'member@dunbrisk.test');
  Object.assign(member ?? {}, {
    device_registration_required__c: true,
    device_registration_date__c: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
  });
}
