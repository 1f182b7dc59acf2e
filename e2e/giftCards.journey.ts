import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

test('a gift card for a friend, and one for oneself @tablet', async ({ page, sandbox }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const pressInDialog = (name: string) => page.getByRole('dialog').getByText(name, { exact: true }).click();
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Gift Cards' }).click();
  await lookAround(page);

  await press('send a gift card');
  await press('Give $50, pay $40');
  await page.getByLabel('Name', { exact: true }).fill('Jo');
  await page.getByLabel('Email').fill('jo@friends.test');
  await page.getByLabel('Personal Message').fill('Happy birthday!');
  await lookAround(page);
  await press('Next');
  await expect(page.getByText('Total Due Today')).toBeVisible();
  await lookAround(page);
  await press('Purchase');
  await press('Use a card that is declined');
  await pressInDialog('close');
  await page.getByRole('button', { name: 'Purchase' }).dblclick();
  await press('Pay $40.00');
  await expect(page.getByText('We have sent $50.00 to Jo.')).toBeVisible();
  await pressInDialog('Close');
  expect(sandbox.charges.filter(({ refusal }) => !refusal)).toMatchObject([{ amount: 4000 }]);
  expect(sandbox.data.reports.giftCardEmails).toMatchObject([{ to: 'jo@friends.test' }]);

  await press('Transfer to wallet');
  await page.getByLabel('Gift Card Code').fill('gift2500');
  await press('Redeem');
  await expect(page.getByText('You have $25.00 more in your Dunbrisk wallet.')).toBeVisible();
  await pressInDialog('Close');

  await press('View Gift Card History');
  await press(/^View details of GC/);
  await expect(page.getByText('$50.00')).toBeVisible();
  await lookAround(page);
  await pressInDialog('Resend Email');
  await pressInDialog('Close');
  expect(sandbox.data.reports.giftCardEmails).toHaveLength(2);
  await pressInDialog('Cancel');
  await press('View details of GIFT2500');
  await expect(page.getByText('-$25.00')).toBeVisible();
  await lookAround(page);
});
