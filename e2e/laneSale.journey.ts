import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { changeSession } from '@sandbox/lane/tunnelSessions';
import { issueCode } from '@sandbox/washes/washCodes';
import { EAttendantModeWizardRetailWashApproach, EMobileUserActivityStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

/** Staff sell washes at "Capitol East". */
const SITE = 'site-1';
test.use({
  signedInAs: 'lead@dunbrisk.test',
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

test('a guest is offered a membership, takes a single wash, and pays it at the reader @tablet', async ({
  page,
  sandbox,
}) => {
  await openWizard(page, sandbox);
  await chooseShine(page);
  await press(page, 'Pay with card', /^Checkout ·/);
  await connectReader(page);
  await page.getByText('Tap a card', { exact: true }).click();

  await expect(page.getByRole('heading', { name: 'Wash Code', includeHidden: true })).toBeVisible();
  await lookAround(page);
  expect(sandbox.charges).toMatchObject([{ userId: 'user-guest', amount: 1477, method: 'card' }]);
  await press(page, 'Skip');
  await press(page, 'Wash Completed');
  await expect(page.getByText('Automated Vehicle Detection')).toBeVisible();
});

test.describe('at a tablet', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('a known customer pays with their own card, and drives on', async ({ page, sandbox }) => {
    sandbox.lane.arrive('new', SITE);
    await openCar(page, 'Nora N.');
    await press(page, 'Select Wash');
    await chooseShine(page);
    await press(page, 'Pay with card');
    await press(page, 'Capture Card Manually');
    await press(page, /^Pay \$/);

    await expect(page.getByRole('heading', { name: 'Attendant Wizard', includeHidden: true })).toBeVisible();
    expect(sandbox.charges).toMatchObject([{ userId: 'user-new', method: 'card' }]);
    expect(sandbox.data.tunnelSessions[0]?.activityId).toBe(sandbox.data.activities[0]?.external_id__c);
  });

  test('a car that a colleague sells a wash while its card is awaited is charged for no other one', async ({
    page,
    sandbox,
  }) => {
    const car = sandbox.lane.arrive('new', SITE);
    await openCar(page, 'Nora N.');
    await press(page, 'Select Wash');
    await chooseShine(page);
    await press(page, 'Pay with card');
    await connectReader(page);
    await expect(page.getByText('Tap a card', { exact: true })).toBeVisible();
    const gloss = issueCode(sandbox.data, { userId: 'user-new', locationId: SITE, washTypeId: 3 });
    changeSession(sandbox.data, car, { activityId: gloss?.external_id__c });

    await page.getByText('Tap a card', { exact: true }).click();
    await expect(page.getByText(/This vehicle already has Gloss/)).toBeVisible();
    await lookAround(page);
    await press(page, 'Cancel');
    await expect(page.getByText('CURRENT WASH')).toBeVisible();
    expect(sandbox.charges).toEqual([]);
  });

  test("a member's wash is pulled without a payment", async ({ page, sandbox }) => {
    sandbox.lane.arrive('member', SITE);
    await openCar(page, 'Marcus E.');
    await press(page, 'Select Wash');
    await press(page, /^Shine/);
    await press(page, 'Skip');
    await expect(page.getByText('Please pull forward.')).toBeVisible();
    await press(page, 'Okay');
    await expect(page.getByText('Shine')).toBeVisible();
    expect(sandbox.charges).toEqual([]);
    expect(sandbox.data.activities).toMatchObject([{ mobile_user__r__external_id__c: 'user-member' }]);
  });

  test('whatever happens at the reader, the wash is paid once and handed over', async ({ page, sandbox }) => {
    await openWizard(page, sandbox);
    await chooseShine(page);
    await press(page, 'Pay with card');
    await connectReader(page);

    await page.getByText('Tap a card that is declined').click();
    await expect(page.getByText("Your payment couldn't be processed.")).toBeVisible();
    await press(page, 'close');
    await page.getByText('Unplug the reader').click();
    await connectReader(page);
    sandbox.loseNext('finalize-terminal-invoice');
    await page.getByText('Tap, and lose the answer').click();
    await expect(page.getByRole('heading', { name: 'Wash Code', includeHidden: true })).toBeVisible({
      timeout: 40_000,
    });

    expect(sandbox.charges.filter(({ refusal }) => !refusal)).toMatchObject([{ amount: 1477 }]);
    expect(sandbox.charges.some(({ refunded }) => refunded)).toBe(false);
    expect(sandbox.data.activities).toHaveLength(1);
  });

  test('codes of a promotion, a wash and a customer are read, each for what it is', async ({ page, sandbox }) => {
    const wash = issueCode(sandbox.data, { userId: 'user-new', locationId: SITE, washTypeId: 2 });
    await openScanner(page, sandbox);
    await lookAround(page);
    await enterCode(page, 'LASTYEAR');
    await expect(page.getByText('This promo code has expired.')).toBeVisible();
    await press(page, 'Try Another Code');
    await enterCode(page, 'MIRROR4');
    await expect(page.getByText('Valid Promo Code')).toBeVisible();
    await lookAround(page);
    await press(page, 'Cancel');

    await enterCode(page, String(wash?.code.name));
    await expect(page.getByRole('heading', { name: 'Wash Code', includeHidden: true })).toBeVisible();
    await press(page, 'Close');
    await expect(page.getByText('Scan App Code')).toBeVisible();
    expect(wash?.status_id).toBe(EMobileUserActivityStatusId.Finished);

    await page.getByText('Scan App Code').click();
    const expires = new Date(Date.now() + 60_000).toISOString();
    await enterCode(page, JSON.stringify({ userId: 'user-new', token: 'secret', expires, permissions: [] }));
    await expect.poll(() => sandbox.requests.at(-1)?.headers).toMatchObject({ 'zud-user-id-impersonate': 'user-new' });
  });

  test('a past wash is refunded in part, and then what is left of it', async ({ page, sandbox }) => {
    await openWizard(page, sandbox);
    await chooseShine(page);
    await press(page, 'Pay with card');
    await connectReader(page);
    await page.getByText('Tap a card', { exact: true }).click();
    await expect(page.getByRole('heading', { name: 'Wash Code', includeHidden: true })).toBeVisible();

    for (const [dollars, cents] of [
      ['4.10', 410],
      ['10.67', 1477],
    ] as const) {
      await openAttendantMode(page);
      await page.getByText('Daily Scorecard').click();
      await page.getByText('Wash Details').click();
      await page.getByText('Shine').last().click();
      await press(page, 'Refund Transaction');
      await page.getByLabel('Refund Amount').fill(dollars);
      await page.getByLabel('Comment').fill('The brushes stood still');
      await page.getByLabel('Reason').last().selectOption({ index: 1 });
      await lookAround(page);
      await press(page, 'Submit Refund');
      await expect(page.getByText('Your refund was processed successfully.')).toBeVisible();
      expect(sandbox.charges).toMatchObject([{ refunded: cents }]);
    }
  });
});

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  const [name = '', other = name] = names;
  await page
    .getByRole('button', { name })
    .or(page.getByRole('button', { name: other }))
    .last()
    .click();
};

async function openAttendantMode(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
}

/** Nobody has to leave their name here. */
async function openWizard(page: Page, { data }: Sandbox) {
  const { GuestOnly } = EAttendantModeWizardRetailWashApproach;
  data.attendantMode.configuration.attendant_mode_wizard_retail_wash_approach = GuestOnly;
  await openAttendantMode(page);
  await page.getByText('Attendant Wizard').click();
  await press(page, 'Select Wash');
}

async function openCar(page: Page, name: string) {
  await openAttendantMode(page);
  await page.getByText('Session Management').click();
  await page.getByText(name).click();
}

async function chooseShine(page: Page) {
  await press(page, /^Shine/);
  await press(page, 'No, Single Wash');
  await press(page, 'Skip');
}

async function connectReader(page: Page) {
  await press(page, 'Connect to Reader');
  await press(page, /^Connect STRM/);
}

/** Where another point of sale runs the site. */
async function openScanner(page: Page, { data }: Sandbox) {
  for (const site of data.sites) site.pos_integration_id = 4;
  await openAttendantMode(page);
  await page.getByText('Scan App Code').click();
}

async function enterCode(page: Page, code: string) {
  await press(page, 'Enter Code Manually');
  await page.getByRole('textbox', { name: 'Enter Code' }).fill(code);
  await press(page, 'Apply Code');
}
