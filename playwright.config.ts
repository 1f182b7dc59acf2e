import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/findChromium';

/** The journeys: the built browser app in a real browser, each worker with a sandbox of its own. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  retries: 1,
  // A journey takes seconds, but minutes on a busy machine.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  use: {
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
    // Recording slows every journey down, so only one that failed is recorded, when it runs again.
    trace: 'on-first-retry',
  },
  projects: [
    { name: 'phone', use: { viewport: { width: 390, height: 844 }, hasTouch: true } },
    { name: 'tablet', grep: /@tablet/, use: { viewport: { width: 1180, height: 820 }, hasTouch: true } },
  ],
});
