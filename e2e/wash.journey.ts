import type { Locator } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { at, closeThanks, openWashTab, press } from './washVisit';

// It reads bar codes.
test.use(at('Monona Shore'));

test.describe('a customer without a plan', () => {
  test.use({ signedInAs: 'new@dunbrisk.test' });

  test('buys a wash with an extra, at half the price, and pays once @tablet', async ({ page, sandbox }) => {
    await openWashTab(page);
    await press(page, 'Pay Per Wash');
    await lookAround(page);
    await press(page, 'Exterior Cleaning');
    await tapTwice(page.getByRole('button', { name: /Shine/ }), 'Tire Shine');
    await press(page, /Tire Shine/, 'Continue');

    await press(page, 'Apply Promotion', 'Add Promo Code');
    await page.getByLabel('Enter Promo Code').fill('half');
    await press(page, 'Apply Code');
    await page.getByRole('button', { name: 'Checkout' }).dblclick();
    await page.getByRole('button', { name: /^Pay \$8\.97/ }).dblclick();

    await expect(page.getByLabel('Bar code')).toBeVisible();
    await lookAround(page);
    sandbox.lane.takeCodes();
    await press(page, 'Wash Completed');
    await closeThanks(page);
    expect(sandbox.charges.map(({ amount }) => amount)).toEqual([897]);
  });
});

test.describe('a member', () => {
  test.use({ signedInAs: 'member@dunbrisk.test' });

  test('washes for nothing once a day, and can buy another @tablet', async ({ page, sandbox }) => {
    await openWashTab(page);
    await press(page, 'Exterior Cleaning', /Gloss, Included/, 'Skip');
    await expect(page.getByLabel('Bar code')).toBeVisible();
    expect(sandbox.charges).toEqual([]);
    sandbox.lane.takeCodes();
    await press(page, 'Wash Completed');
    await closeThanks(page);

    await expect(page.getByText(/Next free wash available in/)).toBeVisible();
    await lookAround(page);
    await press(page, /Another wash today/, /Gloss.*\$/, 'Skip', 'Checkout', /^Pay \$/);
    await expect(page.getByLabel('Bar code')).toBeVisible();
    expect(sandbox.charges).toHaveLength(1);
  });
});

/** The second tap meets the next screen at the moment at which that has such a button. */
const tapTwice = (button: Locator, next: string) =>
  button.evaluate(async (pressed: HTMLElement, text) => {
    const findNext = () =>
      [...document.querySelectorAll('button, [role="button"]')].find(
        ({ textContent, clientHeight }) => clientHeight && textContent?.startsWith(text),
      );
    pressed.click();
    while (!findNext()) await new Promise(requestAnimationFrame);
    const { left, top } = findNext()?.getBoundingClientRect() ?? { left: 0, top: 0 };
    const met = document.elementFromPoint(left + 20, top + 20);
    if (met instanceof HTMLElement) met.click();
  }, next);
