import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/createSandbox';
import { EAcknowledgmentKey } from '@/common';
import { expect, lookAround } from './journey';
import { readAmountDue } from './readAmountDue';
import { sign } from './sign';
import { test } from './signedInJourney';

/** At a site that sells memberships. */
test.use({ permissions: ['geolocation'], geolocation: { latitude: 43.0571, longitude: -89.3266 } });

const pressIn = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

const getVehicles = ({ data }: Sandbox, key: string) =>
  data.accounts.find(({ holderId }) => holderId === `user-${key}`)?.vehicles ?? [];

test.describe('a new customer', () => {
  test.use({ signedInAs: 'new@dunbrisk.test' });

  test('joins with a car, a plan and the codes that they know, and is a member at once @tablet', async ({
    page,
    sandbox,
  }) => {
    getVehicles(sandbox, 'new').length = 0;
    const press = pressIn(page);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Garage' }).click();
    await press('Add New');
    await press(/^Year/);
    await press('2013');
    await press(/^License Plate/);
    await page.getByLabel('License Plate State').selectOption('WI');
    await page.getByLabel('License Plate Number').fill('JOIN13');
    await press('Update');
    await press('Add');

    await expect(page.getByText('Select Your Plan Level')).toBeVisible();
    await lookAround(page);
    await press('Shine Select Plan');
    await press('Mirror Select Plan');
    await press(/^Monthly/);
    await press('Save card');

    await press('Apply promotion');
    await press('Add Promo Code');
    await page.getByLabel('Enter Promo Code').fill('spring');
    await press('Apply Code');
    await expect(page.getByText('Coupon - 20% off for 3 months')).toBeVisible();
    await press('Add referral code');
    await page.getByPlaceholder('Enter Referral Code').fill('wash1002');
    await press('Apply');
    await expect(page.getByText('($5.00)')).toHaveCount(2);
    await lookAround(page);
    const due = await readAmountDue(page);
    await page.getByRole('button', { name: 'Checkout' }).dblclick();

    await lookAround(page);
    await press('View Terms');
    await sign(page);
    await lookAround(page);
    await press('Agree');
    await expect(page.getByText('Purchase complete!!')).toBeVisible();
    await press('Close');

    await expect(page.getByRole('button', { name: /Mirror.*JOIN13/ })).toBeVisible();
    await page.getByRole('tab', { name: 'Wash' }).click();
    await expect(page.getByText('Select a Service')).toBeVisible();
    await expect(page.getByText('Mirror', { exact: true }).filter({ visible: true })).toBeVisible();
    await lookAround(page);
    // $42.99 less 20 %, and taxes, less $5.00.
    expect([due, ...sandbox.charges.map(({ amount }) => amount)]).toEqual([3128, 3128]);
  });

  test('reads why a card is declined, and joins once although the answer is lost', async ({ page, sandbox }) => {
    const terms = sandbox.data.acknowledgments.find(({ key }) => key === EAcknowledgmentKey.SelfSignUp);
    terms?.acceptances.push({ userId: 'user-new', createddate: new Date().toISOString() });
    const [saved] = sandbox.data.cards;
    if (!saved?.card) throw new Error('There is no sample card.');
    const card = { ...saved.card, last4: '0002' };
    sandbox.data.cards.push({ ...saved, id: 'pm_new', userId: 'user-new', isDefault: true, card });

    const press = pressIn(page);
    await page.goto('/');
    await page.getByRole('tab', { name: 'Garage' }).click();
    await press(/NEW101/);
    await press('Add Plan');
    await press('Bright Select Plan');
    await press(/^Monthly/);
    await press('Checkout');
    await expect(page.getByText(/Please try another card or contact your card issuer/)).toBeVisible();
    await press('close');

    // The customer has called their bank, and the network goes at the wrong moment.
    card.last4 = '4242';
    sandbox.loseNext('accounts/add-vehicle-subscriptions');
    await page.getByRole('button', { name: 'Checkout' }).dblclick();
    await expect(page.getByText('Purchase complete!!')).toBeVisible();
    expect(sandbox.charges.map(({ refusal }) => !refusal)).toEqual([false, true]);
  });
});

test.describe('a member', () => {
  test.use({ signedInAs: 'member@dunbrisk.test' });

  test('moves up a plan at once, and down when the month is over unless they think better of it', async ({
    page,
    sandbox,
  }) => {
    const press = pressIn(page);
    const openPlans = () => page.goto(linkToPlans(sandbox));

    await openPlans();
    await press('Mirror Select Plan');
    await expect(page.getByText('$42.99 per month')).toBeVisible();
    await expect(page.getByText('Prorated credit for unused time')).toBeVisible();
    await lookAround(page);
    const due = await readAmountDue(page);
    await press('Checkout');
    await expect(page.getByText('Success')).toBeVisible();
    expect(sandbox.charges).toMatchObject([{ amount: due }]);
    await press('Close');
    await expect(page.getByText('Mirror', { exact: true })).toBeVisible();

    await openPlans();
    await press('Bright Select Plan');
    await expect(page.getByText('$0.00')).toBeVisible();
    await press('Checkout');
    await expect(page.getByText('Success')).toBeVisible();

    await openPlans();
    await expect(page.getByText('Upcoming Plan')).toBeVisible();
    await lookAround(page);
    await press('Cancel Scheduled Change');
    await press('Confirm');
    await expect(page.getByText('Upcoming Plan')).toBeHidden();
    expect(getVehicles(sandbox, 'member')[0]).toMatchObject({ price_id: 401, tempPriceId: null });
  });
});

function linkToPlans({ data }: Sandbox) {
  const home = data.branding.menuOptions.find(({ name }) => name === 'Home')?.id;
  const plans = { screen: 'PlanRoot', params: { screen: 'Plan Sign Up', params: { skipVehicleSelection: true } } };
  const params = JSON.stringify({ screen: 'Over', params: JSON.stringify(plans) });
  return `/?menuOptionId=${home}&params=${encodeURIComponent(params)}`;
}
