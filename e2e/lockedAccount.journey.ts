import { expect, lookAround, test } from './journey';
import { signIn } from './signIn';

test('a customer whose account is locked learns what to do', async ({ page, sandbox }) => {
  const member = sandbox.data.users.find(({ email__c }) => email__c === 'member@dunbrisk.test');
  if (member) member.blocked = true;

  await page.goto('/');
  await signIn(page, 'member@dunbrisk.test');
  await expect(page.getByRole('heading', { name: 'Your account is locked' })).toBeVisible();
  await lookAround(page);

  await page.getByRole('button', { name: 'Need Assistance?' }).click();
  await expect(page.getByRole('button', { name: 'Call' })).toBeVisible();
  await lookAround(page);
});
