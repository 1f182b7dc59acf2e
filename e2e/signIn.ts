import type { Page } from '@playwright/test';
import { SAMPLE_PASSWORD } from '@sandbox/data/people';

/** From the first screen on, as someone whom the platform knows. */
export async function signIn(page: Page, email: string) {
  await page.getByLabel('Email or phone').fill(email);
  await page.getByRole('button', { name: 'Get Started' }).click();
  await page.getByLabel('Password', { exact: true }).fill(SAMPLE_PASSWORD);
  await page.getByRole('button', { name: 'Sign In' }).click();
}
