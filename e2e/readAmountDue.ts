import type { Page } from '@playwright/test';
import { expect } from './journey';

/** What the checkout says is to be paid now, in cents. The charge has to be the same. */
export async function readAmountDue(page: Page) {
  const amount = page
    .getByText('Amount Due', { exact: true })
    .filter({ visible: true })
    .locator('xpath=following::*[starts-with(normalize-space(text()), "$")][1]');
  await expect(amount).toBeVisible();
  return Math.round(Number((await amount.innerText()).replace(/[$,]/g, '')) * 100);
}
