import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();

async function openAttendantMode(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
}

async function payAtReader(page: Page, button: string) {
  await press(page, button);
  const card = page.getByRole('button', { name: 'Pay with card' });
  const connect = page.getByRole('button', { name: 'Connect to Reader' });
  await card.or(connect).first().click();
  if (await connect.isVisible()) await connect.click();
  await press(page, /^Connect STRM/);
  await page.getByText('Tap a card', { exact: true }).click();
}

test('products are chosen, paid at the reader and noted once @tablet', async ({ page, sandbox }) => {
  await openAttendantMode(page);
  await page.getByText('Product Sales').click();
  await page.getByRole('button', { name: /^Increase .*Towel/ }).click();
  await lookAround(page);
  await press(page, 'View Cart');
  await payAtReader(page, 'Checkout');
  await press(page, 'Skip');
  await expect(page.getByText('Product Sales')).toBeVisible();
  expect(sandbox.charges).toHaveLength(1);
  expect(sandbox.data.merchandiseSales).toHaveLength(1);
});

test.describe('at a tablet', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('a wash book is sold on two cards, and its balance read', async ({ page, sandbox }) => {
    await openAttendantMode(page);
    await page.getByText('Wash Books').click();
    await press(page, 'Purchase New Physical Wash Book');
    await page.getByText('Shine Ten Pack').click();
    await press(page, 'Next');
    await page.getByLabel('Card Number').fill('wb-1');
    await page.getByRole('textbox', { name: 'Wash Quantity' }).fill('4');
    await lookAround(page);
    await press(page, 'Add Card');
    await press(page, 'Add Wash Book');
    await page.getByLabel('Card Number').fill('WB-1');
    await expect(page.getByText('Card number already added')).toBeVisible();
    await page.getByLabel('Card Number').fill('wb-2');
    await press(page, 'Add Card');
    await press(page, 'Next');
    await expect(page.getByText('Wash Book Cards (2)')).toBeVisible();
    await lookAround(page);
    await payAtReader(page, 'Purchase');
    await press(page, 'Skip');
    expect(sandbox.charges).toHaveLength(1);

    await page.getByText('Wash Books').click();
    await press(page, 'Lookup Wash Book Balance');
    await page.getByLabel('Wash Book Card Number').fill('WB-2');
    await press(page, 'Continue');
    await expect(page.getByText('washes remaining')).toBeVisible();
    await expect(page.getByText('6', { exact: true })).toHaveCount(2);
    await lookAround(page);
  });

  test('a prepaid plan is sold to a person', async ({ page, sandbox }) => {
    await openAttendantMode(page);
    await page.getByText('Prepaid Plans').click();
    await page.getByText('A Month to Give').click();
    await page.getByLabel('Select a plan').selectOption('Shine');
    await press(page, 'Next');
    await page.getByLabel('First Name').fill('Gus');
    await page.getByLabel('Last Name').fill('Milligan');
    await page.getByLabel('Email').fill('gus@dunbrisk.test');
    await press(page, 'Add Recipient');
    await press(page, 'Next');
    await expect(page.getByText('Recipients (1)')).toBeVisible();
    await payAtReader(page, 'Purchase');
    await press(page, 'Skip');
    await expect(page.getByText('Product Sales')).toBeVisible();
    expect(sandbox.data.prepaidPurchases.at(-1)?.recipients).toMatchObject([{ email: 'gus@dunbrisk.test' }]);
  });
});
