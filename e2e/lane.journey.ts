import type { Page } from '@playwright/test';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

/** Staff stand at the lane of "Capitol East", where cameras see the cars. */
const SITE = 'site-1';
test.use({
  signedInAs: 'attendant@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openBoard(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText('Session Management').click();
}

test('a car that arrives at the lane is tapped, and from then on all is done for its customer @tablet', async ({
  page,
  sandbox,
}) => {
  await openBoard(page);
  await expect(page.getByText('PRE-GATE')).toBeVisible();
  const car = sandbox.lane.arrive('member', SITE);
  await page.getByText('Marcus E.').click();

  await expect(page.getByText('Welcome back, Marcus Ember!')).toBeVisible();
  await expect(page.getByText('Card ending in 4242')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Select Wash' })).toBeVisible();
  await lookAround(page);

  const before = sandbox.requests.length;
  await press(page, 'Wash history');
  await expect(page.getByText('No wash history')).toBeVisible();
  await press(page, 'Close');
  sandbox.lane.moveOn(car);
  await expect(page.getByRole('button', { name: 'AT GATE' })).toBeVisible();
  await press(page, 'Select Wash');
  await expect(page.getByRole('heading', { name: 'Select a Wash' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Select Wash' })).toBeVisible();

  const listRequests = () => sandbox.requests.slice(before);
  await expect
    .poll(() =>
      listRequests()
        .map(({ path }) => path)
        .join(),
    )
    .toContain('list-payment-methods');
  const served = listRequests().map(({ headers }) => headers['zud-user-id-impersonate']);
  expect([...new Set(served)]).toEqual(['user-member']);
});

test('however quickly staff go from car to car, nobody sees the data of somebody else @tablet', async ({
  page,
  sandbox,
}) => {
  sandbox.lane.arrive('member', SITE);
  sandbox.lane.arrive('family', SITE);
  await openBoard(page);
  await expect(page.getByText('Fay M.')).toBeVisible();

  await watchFor(page, { heading: 'Welcome back, Fay', strange: ['Marcus', 'MBR201', '4242'] });
  await watchFor(page, { heading: 'Welcome back, Marcus', strange: ['Fay M', 'FAM301', '0005'] });
  sandbox.delay(300);
  const release = sandbox.holdNext('user/me-compressed');
  for (const name of ['Marcus E.', 'Fay M.', 'Marcus E.', 'Fay M.']) {
    await page.getByText(name).click();
    if (name === 'Fay M.') await expect(page.getByText('Welcome back, Fay Milligan!')).toBeVisible();
    await press(page, 'Home');
  }
  await page.getByText('Fay M.').click();
  await expect(page.getByText('Card ending in 0005')).toBeVisible();
  release();
  await expect(page.getByRole('button', { name: 'Manage Membership' })).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.getByText('Card ending in 0005')).toBeVisible();

  expect(await page.evaluate(() => Reflect.get(window, 'seen') ?? [])).toEqual([]);
});

test("when a car turns out to be somebody else's, the sale that was begun ends, and staff read why @tablet", async ({
  page,
  sandbox,
}) => {
  const car = sandbox.lane.arrive('new', SITE);
  await openBoard(page);
  await page.getByText('Nora N.').click();
  await press(page, 'Select Wash');
  await page.getByText('$14.00').click();

  sandbox.lane.recognize(car, 'member');
  await expect(page.getByText('This vehicle belongs to Marcus Ember. Please start again.')).toBeVisible();
  await press(page, 'Okay');
  await expect(page.getByText('Welcome back, Marcus Ember!')).toBeVisible();
  await press(page, 'Select Wash');
  await expect(page.getByRole('heading', { name: 'Select a Wash' })).toBeVisible();
});

test('with the hub gone the app looks for cars by itself and says so, and goes back to live news', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await openBoard(page);
  await expect(page.getByRole('img', { name: 'Status: green' })).toBeVisible();

  const restore = sandbox.hub.cut();
  await expect(page.getByRole('img', { name: 'Status: yellow' })).toBeVisible();
  sandbox.lane.arrive('member', SITE);
  await expect(page.getByText('Marcus E.')).toBeVisible();

  restore();
  await expect(page.getByRole('img', { name: 'Status: green' })).toBeVisible({ timeout: 60_000 });
  sandbox.lane.arrive('family', SITE);
  await expect(page.getByText('Fay M.')).toBeVisible();
});

/** Notes in `window.seen` whatever of somebody else stands on the screen with a customer, if only for a moment. */
async function watchFor(page: Page, { heading, strange }: { heading: string; strange: string[] }) {
  await page.evaluate(
    ([title, texts]) => {
      const seen: string[] = Reflect.get(window, 'seen') ?? [];
      Reflect.set(window, 'seen', seen);
      new MutationObserver(() => {
        // biome-ignore lint/performance/useDomNodeTextContent: the board behind the car has all names, and isn't seen
        const text = document.body.innerText;
        if (text.includes(title)) seen.push(...texts.filter(strangeText => text.includes(strangeText)));
      }).observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
    },
    [heading, strange] as const,
  );
}
