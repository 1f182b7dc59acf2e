import type { Page } from '@playwright/test';

/** Writes something on the pad for signatures. */
export async function sign(page: Page) {
  const pad = await page.getByRole('img', { name: 'Signature' }).boundingBox();
  if (!pad) throw new Error('There is nothing to sign on.');
  await page.mouse.move(pad.x + 60, pad.y + 60);
  await page.mouse.down();
  await page.mouse.move(pad.x + 140, pad.y + 90, { steps: 5 });
  await page.mouse.up();
}
