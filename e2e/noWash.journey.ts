import type { Sandbox } from '@sandbox/createSandbox';
import { EAccountType } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';
import { at, openWashTab, press } from './washVisit';

test.use({ signedInAs: 'member@dunbrisk.test' });

test('without their location customers learn how to allow it', async ({ page, context }) => {
  await openWashTab(page);
  await expect(page.getByText('The Dunbrisk app requires permissions to access location services.')).toBeVisible();
  await lookAround(page);
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(at('Monona Shore').geolocation);
  await press(page, 'Grant Permissions');
  await expect(page.getByText('Select a Service')).toBeVisible();
});

test.describe('away from all sites', () => {
  test.use(at('nowhere'));

  test('customers are led to one, and go on there', async ({ page, context, sandbox }) => {
    sandbox.data.branding.generalInformation.allow_remote_wash = false;
    await openWashTab(page);
    await expect(page.getByText(/you're close enough to a wash location/)).toBeVisible();
    await lookAround(page);
    await press(page, /Sun Prairie/);
    await expect(page.getByText('6085550205')).toBeVisible();
    await lookAround(page);
    await press(page, 'Close');

    await context.setGeolocation(at('Monona Shore').geolocation);
    await expect(page.getByText('Select a Service')).toBeVisible();
  });
});

test.describe('at a site', () => {
  test.use(at('Monona Shore'));

  const REASONS: [string, (sandbox: Sandbox) => void, string | RegExp][] = [
    ['the site is closed', closeSites, 'This site is closed at the moment.'],
    [
      'the site sells no washes',
      ({ data }) => {
        for (const site of data.sites) site.allow_retail_wash_sales = false;
      },
      /this location is not currently processing your requested transaction/,
    ],
    [
      'the plan is overdue',
      sandbox => {
        for (const { subscription } of getAccount(sandbox).vehicles) if (subscription) subscription.status = 'past_due';
      },
      'Your last payment did not go through. You can wash again once it is made.',
    ],
    [
      'the employee is inactive',
      sandbox => {
        getAccount(sandbox).account_type__c = EAccountType.Employee;
      },
      'Your employee account is deactivated.',
    ],
    [
      'the fleet has no plan',
      sandbox => {
        const account = getAccount(sandbox);
        account.account_type__c = EAccountType.Fleet;
        for (const vehicle of account.vehicles) vehicle.subscription = null;
      },
      'Your membership is not active.',
    ],
  ];
  for (const [reason, arrange, words] of REASONS) {
    test(`${reason}, and the customer is told`, async ({ page, sandbox }) => {
      arrange(sandbox);
      await openWashTab(page);
      await expect(page.getByText(words)).toBeVisible();
      await lookAround(page);
    });
  }
});

function getAccount({ data }: Sandbox) {
  const account = data.accounts.find(({ holderId }) => holderId === 'user-member');
  if (!account) throw new Error('The member has no account.');
  return account;
}

function closeSites({ data }: Sandbox) {
  for (const site of data.sites) site.prevent_wash_redemption_when_closed = true;
  for (const hours of data.tables.kioskAutomation ?? []) {
    for (const column of Object.keys(hours)) if (column.endsWith('_time')) hours[column] = '00:00:00';
  }
}
