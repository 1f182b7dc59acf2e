import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import { createSandbox, type Sandbox } from '@sandbox/createSandbox';
import { listen } from '@sandbox/listen';

export { expect };

/** A journey has a fresh platform to itself, and the app opened from it. */
export const test = base.extend<{ sandbox: Sandbox }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from here
  sandbox: async ({}, use) => {
    const sandbox = createSandbox();
    await use(sandbox);
  },
  baseURL: async ({ sandbox }, use) => {
    const { address, close } = await listen(sandbox);
    await use(address);
    await close();
  },
});

/** A place where a person stops and looks: nothing there may shut anybody out. */
export async function lookAround(page: Page) {
  // Labels and modals that fade are pale for a moment.
  await page.waitForTimeout(300);
  // Closed modals leave empty layers above the page, and no colour beneath a layer is judged.
  const style = await page.addStyleTag({
    content: 'div:empty:not([style]), div:has(> div[aria-hidden]:empty) { visibility: hidden }',
  });
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  await style.evaluate(element => element.parentNode?.removeChild(element));

  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  expect(serious.flatMap(({ nodes }) => nodes.map(({ html, failureSummary }) => `${html}\n${failureSummary}`))).toEqual(
    [],
  );
}
