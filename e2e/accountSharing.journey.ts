import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { subscribe } from '@sandbox/data/accounts';
import { EAccountApproach } from '@/common';
import { expect, lookAround } from './journey';
import { readAmountDue } from './readAmountDue';
import { test } from './signedInJourney';

test.use({ signedInAs: 'family@dunbrisk.test' });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

function findAccount(sandbox: Sandbox, wanted: string) {
  const account = sandbox.data.accounts.find(({ name }) => name === wanted);
  if (!account) throw new Error(`No account "${wanted}".`);
  return account;
}

async function enterUser(page: Page, name: string, email: string) {
  await pressIn(page)('Add a user');
  const form = page.getByRole('dialog');
  await form.getByLabel('Name').fill(name);
  await form.getByLabel('Email Address').fill(email);
  await lookAround(page);
  await form.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText(email)).toBeVisible();
}

async function switchAccount(page: Page, from: string, to: string) {
  await pressIn(page)(from);
  await page.getByRole('radio', { name: to }).click();
  await expect(page.getByRole('button', { name: to, exact: true })).toBeVisible();
}

test('a mother shares her garages, one of them for money, and leaves one that is shared with her @tablet', async ({
  page,
  sandbox,
}) => {
  const cabin = findAccount(sandbox, 'Cabin');
  const price = sandbox.data.products[0]?.prices[0];
  if (!price) throw new Error('No sample price.');
  cabin.account_approach__c = EAccountApproach.ChargePerUser;
  subscribe(cabin, price);
  sandbox.data.walletCents = {};
  const press = pressIn(page);
  const closeDialog = () => page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).last().click();

  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press('Linked Accounts');
  await expect(page.getByText('Milo Milligan')).toBeVisible();
  await lookAround(page);

  await press('Add a user');
  await page.getByRole('checkbox').click();
  await press('Agree');
  await enterUser(page, 'Ned Milligan', 'ned@dunbrisk.test');
  await press('Continue');
  await expect(page.getByText('Success')).toBeVisible();
  await closeDialog();
  await press('Remove Ned Milligan');
  await press('Confirm');
  await expect(page.getByText('Ned Milligan')).toBeHidden();
  await expect(page.getByText('Milo Milligan')).toBeVisible();
  expect(sandbox.charges).toEqual([]);

  await switchAccount(page, 'Milligan Family', 'Cabin');
  await expect(page.getByText('Wash together')).toBeVisible();
  await lookAround(page);
  await press('Get started');
  await enterUser(page, 'Ada Milligan', 'ada@dunbrisk.test');
  await press('Continue');
  await expect(page.getByText('$35.98')).toBeVisible();
  await lookAround(page);
  const due = await readAmountDue(page);
  sandbox.loseNext('accounts/add-users');
  await page.getByRole('button', { name: 'Complete' }).dblclick();
  await expect(page.getByText('Success!')).toBeVisible();
  await closeDialog();
  await expect(page.getByText('Ada Milligan')).toBeVisible();
  expect([due, ...sandbox.charges.map(({ amount }) => amount)]).toEqual([844, 844]);

  await switchAccount(page, 'Cabin', "Gus's Garage");
  await press('Remove myself from this garage');
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Cabin', exact: true })).toBeVisible();
});
