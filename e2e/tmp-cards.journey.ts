import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

test('look at cards @tablet', async ({ page }, info) => {
  const shot = (name: string) => page.screenshot({ path: `/tmp/cards/${info.project.name}-${name}.png` });
  await page.goto('/UpdateCreditCard');
  await page.getByText('Your Payment Methods').waitFor();
  await page.waitForTimeout(1500);
  await shot('list');
  await page.getByText('Mastercard').click();
  await page.waitForTimeout(800);
  await shot('actions');
  await page.getByRole('button', { name: 'Remove Payment Method' }).click();
  await page.waitForTimeout(800);
  await shot('remove');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Set as Default' }).click();
  await page.waitForTimeout(800);
  await shot('default');
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.waitForTimeout(800);
  await page.getByRole('button', { name: 'Add new payment method' }).click();
  await page.waitForTimeout(800);
  await shot('add');
  await page.getByRole('button', { name: 'Save card' }).click();
  await page.waitForTimeout(1200);
  await shot('added');
});
