import type { Page } from '@playwright/test';
import { createSamplePopups } from '@sandbox/data/popups';
import { EPopupType } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

test.use({ signedInAs: 'member@dunbrisk.test' });

/** Where each kind of the sample popups comes, and what it says. Those without a text do something instead. */
const KINDS: Record<EPopupType, { tab: string; text?: string }> = {
  [EPopupType.PageBuilder]: { tab: 'Home', text: 'Winter hours' },
  [EPopupType.Url]: { tab: 'Home', text: 'We are hiring!' },
  [EPopupType.Animation]: { tab: 'Home' },
  [EPopupType.SubscriptionCancellation]: { tab: 'Home', text: 'Going so soon?' },
  [EPopupType.Deal]: { tab: 'Deals', text: 'First month for $5' },
  [EPopupType.InAppRedirect]: { tab: 'Wash', text: 'Wash books save you a fifth.' },
  [EPopupType.Survey]: { tab: 'Garage' },
  [EPopupType.RateApp]: { tab: 'More' },
};

for (const [kind, { tab, text }] of Object.entries(KINDS)) {
  test(`a popup of the kind "${kind}" comes once, and then the next`, async ({ page, sandbox }) => {
    const [first] = createSamplePopups().filter(({ popup }) => popup.popup_type__c === kind);
    if (!first) throw new Error(`There is no sample popup of the kind ${kind}.`);
    const next = { external_id__c: 'next', popup_type__c: EPopupType.Url, description__c: 'Something new' };
    sandbox.data.popups.push(first, { ...first, popup: next });

    await visit(page, tab);
    if (text) {
      await expect(page.getByText(text)).toBeVisible();
      await lookAround(page);
      await page.getByRole('button', { name: 'Close', exact: true }).first().click();
      await expect(page.getByText(text)).toBeHidden();
    }
    await expect.poll(() => first.seen).toBe(true);

    await visit(page, tab);
    await expect(page.getByText(next.description__c)).toBeVisible();
  });
}

test('who closes an unlimited survey can use the tab where it came', async ({ page, sandbox }) => {
  const [sample] = createSamplePopups().filter(({ popup }) => popup.popup_type__c === EPopupType.Survey);
  if (!sample) throw new Error('There is no sample survey.');
  sandbox.data.popups.push({ ...sample, popup: { ...sample.popup, is_unlimited: true } });

  await visit(page, 'Garage');
  await expect(page.getByText('How do you like your garage?')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await lookAround(page);
  await page.getByRole('button', { name: 'Add New' }).click();
  await expect(page.getByRole('button', { name: /^License Plate/ })).toBeVisible();
});

async function visit(page: Page, tab: string) {
  await page.goto('/');
  // The first tab is in front already.
  if (tab !== 'Home') await page.getByRole('tab', { name: tab }).click();
}
