import type { Page } from '@playwright/test';
import { createInvoice, finalizeInvoice, payInvoice } from '@sandbox/billing/invoices';
import { SAMPLE_CODE } from '@sandbox/data/people';
import { EProductCategory } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

async function openSettings(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await pressIn(page)('My Settings');
}

test('a customer changes their name, their number, their card and what they are told @tablet', async ({
  page,
  sandbox,
}) => {
  const marcus = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  Object.assign(marcus ?? {}, { require_sms_verificaiton: true });
  const press = pressIn(page);
  await openSettings(page);
  await lookAround(page);

  await press('Notification Preferences');
  const promotions = page.getByRole('group', { name: 'Marketing Communications' });
  await promotions.getByRole('switch', { name: 'Emails' }).click();
  await expect(promotions.getByRole('switch', { name: 'Emails' })).toBeChecked();
  await lookAround(page);
  await press('Go back');

  await press('Manage Payment Methods');
  await press(/Mastercard/);
  await press('Set as Default');
  await press('Yes');
  await expect(page.getByText(/Mastercard •••• 4444.*Default/s)).toBeVisible();
  await lookAround(page);
  await press('Go back');

  await press(/Marcus Ember/);
  await page.getByLabel('First Name').fill('Mark');
  await page.getByLabel('Phone Number').fill('6085550112');
  await lookAround(page);
  await press('Update');
  await expect(page.getByText(/was just sent to 608-555-0112/)).toBeVisible();
  await page.getByLabel('Verification code').fill(SAMPLE_CODE);
  await press('Confirm Code');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(marcus).toMatchObject({
    name: 'Mark Ember',
    phone_number__c: '608-555-0112',
    receive_promotion_emails: true,
  });
});

test('a customer looks up a payment and chooses a new password', async ({ page, sandbox }) => {
  const { data } = sandbox;
  const items = [{ type: EProductCategory.Subscription, label: 'Gloss', amount: 2000 }];
  const invoice = createInvoice(data, 'user-member', items);
  finalizeInvoice(data, invoice);
  payInvoice(data, invoice, { card: { brand: 'visa', last4: '4242' } });

  const press = pressIn(page);
  await openSettings(page);
  await press('View Payment History');
  await lookAround(page);
  await page.context().route('https://dunbrisk.test/invoices/*', route => route.fulfill({ body: 'Thank you!' }));
  const opened = page.waitForEvent('popup');
  await press(/Gloss.*\$21.10/s);
  await (await opened).waitForURL(`**/${invoice.id}`);
  await press('Go back');

  await press('Manage App Permissions');
  await expect(page.getByRole('button', { name: 'Location Services' })).toBeVisible();
  await press('Go back');

  await press('Change Password');
  await lookAround(page);
  await press('Confirm');
  await page.getByLabel('Enter Verification Code Here').fill(SAMPLE_CODE);
  await page.getByLabel('New Password').fill('Wash-5678');
  await press('Change Password');
  await expect(page.getByText('Password Changed!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Delete My Account' })).toBeVisible();
  expect(data.people.find(({ userId }) => userId === 'user-member')?.password).toBe('Wash-5678');
});

test('a customer whose plan has ended deletes their account', async ({ page, sandbox }) => {
  const { users, accounts } = sandbox.data;
  const vehicles = accounts.flatMap(account => account.vehicles);
  const press = pressIn(page);
  await openSettings(page);
  await press('Delete My Account');
  await expect(page.getByText(/must be canceled before you can delete your account/)).toBeVisible();
  await press('Close');

  for (const vehicle of vehicles) vehicle.subscription = null;
  await press('Delete My Account');
  await press('Confirm');
  await page.getByLabel('Verification code').fill(SAMPLE_CODE);
  await lookAround(page);
  await press('Confirm Code');
  await expect(page.getByText('Account Deleted')).toBeVisible();
  await press('Success');
  await expect(page.getByLabel('Email or phone')).toBeVisible();
  expect(users.some(({ external_id__c }) => external_id__c === 'user-member')).toBe(false);
});

test('the settings are a tab where the tenant wants it', async ({ page, sandbox }) => {
  const entry = sandbox.data.branding.menuOptions.find(({ name }) => name === 'UserSettings');
  Object.assign(entry ?? {}, { name: 'UserSettingsBottom', is_bottom_tab__c: true });
  await page.goto('/');
  await page.getByRole('tab', { name: 'My Settings' }).click();
  await expect(page.getByText('Marcus Ember')).toBeVisible();
  await expect(page.getByRole('heading')).toBeHidden();

  await pressIn(page)('Manage Membership');
  await pressIn(page)(/MBR201/);
  await pressIn(page)('Manage');
  await pressIn(page)(/Linked Accounts/);
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  for (const title of ['Linked Accounts', 'Manage Membership', 'Edit Vehicle', 'Garage']) {
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
    await pressIn(page)('Go back');
  }
  await expect(page.getByRole('tab', { name: 'My Settings' })).toBeVisible();
});
