import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { at, press } from './washVisit';

test.use({ signedInAs: 'member@dunbrisk.test', ...at('Hilldale') });

async function openGames(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Games');
}

/** A screen that has just opened takes no touch for a moment. Playwright doesn't see that from inside of a frame. */
async function waitForGame(page: Page) {
  await page.waitForTimeout(500);
  return page.frameLocator('iframe');
}

test('a customer at an event spins its wheel, and it waits for its next free spin @tablet', async ({ page }) => {
  await openGames(page);
  await page.getByRole('tab', { name: 'Spin to Win' }).click();
  await expect(page.getByRole('button', { name: /^Free spin/ })).toHaveCount(3);
  await lookAround(page);

  await press(page, 'Free spin 3');
  const game = await waitForGame(page);
  await game.getByRole('button', { name: 'Spin' }).click();
  await expect(game.getByText('You win 50 drops!')).toBeVisible();
  // It closes by itself.
  await expect(page.getByText('Next Free Spin in 3 Days')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Free spin/ })).toHaveCount(2);
  await lookAround(page);
});

test('the time in a game of the arcade is logged', async ({ page, sandbox }) => {
  await openGames(page);
  await page.getByRole('tab', { name: 'Arcade' }).click();
  await press(page, 'Game 2');
  const game = await waitForGame(page);
  await game.getByRole('button', { name: 'Wash the car!' }).click();
  await page.waitForTimeout(1000);
  await press(page, 'Close');
  await expect
    .poll(() => sandbox.data.games.plays)
    .toMatchObject([{ gameId: 'arcade-2', duration: expect.any(Number) }]);
  expect(sandbox.data.games.plays[0]?.duration).toBeGreaterThan(0);
});
