import type { Page } from '@playwright/test';
import { expect } from './journey';

/** Where the sample sites are, and a place far from all of them: `test.use(at('Hilldale'))`. */
const PLACES = {
  'Monona Shore': { latitude: 43.0571, longitude: -89.3266 },
  Hilldale: { latitude: 43.0729, longitude: -89.4536 },
  'Fitchburg Commons': { latitude: 43.0231, longitude: -89.4241 },
  nowhere: { latitude: 43.3, longitude: -89 },
};

export const at = (place: keyof typeof PLACES) => ({ permissions: ['geolocation'], geolocation: PLACES[place] });

export async function openWashTab(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wash' }).click();
}

/** Presses one button after the other. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await page.getByRole('button', { name }).click();
}

/** The message that ends a wash, and what lies beneath it. */
export async function closeThanks(page: Page) {
  await expect(page.getByText('Thank you for washing with Dunbrisk')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Wash', selected: true })).toBeVisible();
}
