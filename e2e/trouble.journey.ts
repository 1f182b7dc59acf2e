import type { Locator, Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { signIn } from './signIn';

const METADATA = 'metadata/get-mobile-app';
const BRANDING = 'branding/get-branding-and-attendant-mode-data';
const USER = 'user/me-compressed';
const SITES = 'dunbrisk-locations/get-dunbrisk-locations-for-mobile';

const MAINTENANCE = 'Temporarily Down for Maintenance';

test.use({ signedInAs: 'member@dunbrisk.test' });
test.beforeEach(({ page }) => page.clock.install());

const getTab = (page: Page) => page.getByRole('tab', { name: 'Home' });
const getHeading = (page: Page, name: string) => page.getByRole('heading', { name });

test('maintenance is told, and the app opens when it is over', async ({ page, sandbox }) => {
  sandbox.failAlways(METADATA, 503);
  await page.goto('/');
  await expect(getHeading(page, MAINTENANCE)).toBeVisible();
  await lookAround(page);

  sandbox.recover();
  await passTimeUntil(page, getTab(page));
});

test('maintenance that begins while the app starts is told too', async ({ page, sandbox }) => {
  sandbox.failAlways(USER, 503);
  const answer = sandbox.holdNext(USER);
  await page.goto('/');
  await expect.poll(() => sandbox.requests.some(({ path }) => path.endsWith(USER))).toBe(true);
  sandbox.failAlways(METADATA, 503);
  answer();
  await expect(getHeading(page, MAINTENANCE)).toBeVisible();

  sandbox.recover();
  await passTimeUntil(page, getTab(page));
});

for (const { stage, path, header, button } of [
  { stage: 'metadata', path: METADATA, header: 'Connection Issue Detected', button: 'Retry' },
  { stage: 'branding', path: BRANDING, header: 'Something went wrong', button: 'Retry' },
  { stage: 'user', path: USER, header: 'Something went wrong', button: 'Try again' },
]) {
  test(`a server that fails, and then is gone, at the ${stage} can be tried again`, async ({ page, sandbox }) => {
    sandbox.failAlways(path, 500);
    await page.goto('/');
    await passTimeUntil(page, getHeading(page, header));
    await lookAround(page);

    await page.route(`**/${path}`, route => route.abort());
    const secondFailure = page.waitForEvent('requestfailed');
    await page.getByRole('button', { name: button }).click();
    await secondFailure;
    await passTimeUntil(page, getHeading(page, header));

    sandbox.recover();
    await page.unrouteAll();
    await page.getByRole('button', { name: button }).click();
    await expect(getTab(page)).toBeVisible();
  });
}

test('a slow server is waited for at each stage', async ({ page, sandbox }) => {
  const answers = [METADATA, BRANDING, USER].map(path => ({ path, arrive: sandbox.holdNext(path) }));
  await page.goto('/');

  for (const { path, arrive } of answers) {
    await expect.poll(() => sandbox.requests.some(request => request.path.endsWith(path))).toBe(true);
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
    arrive();
  }
  await expect(getTab(page)).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
});

test('the app opens without the sites, which come by themselves', async ({ page, sandbox }) => {
  sandbox.failAlways(SITES, 500);
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Locations', exact: true }).click();
  await expect(page.getByText('We could not load the locations. We are trying again.').last()).toBeVisible();

  sandbox.recover();
  const [site] = sandbox.data.sites;
  await passTimeUntil(
    page,
    page
      .getByText(site?.name ?? '')
      .filter({ visible: true })
      .first(),
  );
});

test.describe('signing in', () => {
  test.use({ signedInAs: undefined });

  test('can be tried again after a look-up or a sign-in that failed', async ({ page, sandbox }) => {
    sandbox.failNext('user/find-by-email/member%40dunbrisk.test', 500);
    await page.goto('/');
    await page.getByLabel('Email or phone').fill('member@dunbrisk.test');
    await page.getByRole('button', { name: 'Get Started' }).click();
    await expect(getHeading(page, 'Something went wrong')).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByLabel('Email or phone')).toHaveValue('member@dunbrisk.test');

    await page.route('**/cognito', route => route.abort());
    await signIn(page, 'member@dunbrisk.test');
    await expect(page.getByText('We were unable to sign you in. Please try again.')).toBeVisible();
    await lookAround(page);
    await page.getByRole('button', { name: 'Close', exact: true }).click();

    await page.unrouteAll();
    await signIn(page, 'member@dunbrisk.test');
    await expect(getTab(page)).toBeVisible();
  });
});

test('a build that is too old leads to the store', async ({ page, context, sandbox }) => {
  sandbox.data.metadata.build.minimum = '999.0.0';
  sandbox.failNext('branding/get-onelink-url', 500);
  await context.route('https://dunbrisk.test/**', route => route.fulfill({ body: 'The store' }));
  await page.goto('/');
  await expect(getHeading(page, 'Update Required')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();

  const store = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(await store).toHaveURL('https://dunbrisk.test/app');
});

test('a device without network says so until it has one again', async ({ page, context }) => {
  const notice = page.getByText('No Internet Connection');
  await page.goto('/');
  await expect(getTab(page)).toBeVisible();

  await context.setOffline(true);
  await passTimeUntil(page, notice);
  await lookAround(page);

  await context.setOffline(false);
  await passTimeUntil(page, notice, 'hidden');
});

/** The app's own waits pass at once. */
async function passTimeUntil(page: Page, locator: Locator, state: 'visible' | 'hidden' = 'visible') {
  await expect(async () => {
    await page.clock.fastForward(5000);
    await locator.waitFor({ state, timeout: 200 });
  }).toPass();
}
