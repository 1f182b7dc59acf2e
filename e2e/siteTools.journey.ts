import type { Sandbox } from '@sandbox/createSandbox';
import { issueCode } from '@sandbox/washes/washCodes';
import { EGateStatusId } from '@/common';
import { expect, lookAround, test } from './journey';

test.use({
  viewport: { width: 1180, height: 820 },
  permissions: ['geolocation'],
  // At Hilldale.
  geolocation: { latitude: 43.0729, longitude: -89.4536 },
});

/** As the lead of the site. */
test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Attendant Login' }).click();
  for (const digit of '2345') await page.getByRole('button', { name: digit, exact: true }).click();
  await expect(page.getByText('Attendant Mode: Leah Steward')).toBeVisible();
});

test('gates, kiosks, cash drawers and edge devices take commands', async ({ page, sandbox }) => {
  const has = (status: EGateStatusId) => sandbox.data.laneGates.some(gate => gate.status === status);
  await page.getByRole('button', { name: 'Gate Overrides' }).click();
  await page.getByRole('switch', { name: 'Lane 1 is up' }).click();
  await expect.poll(() => has(EGateStatusId.Open)).toBe(true);
  await page.getByRole('switch', { name: 'Lane 1 is on' }).click();
  await lookAround(page);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(() => has(EGateStatusId.Off)).toBe(true);
  await expect(page.getByRole('switch', { name: 'Lane 1 is up' })).toBeHidden();
  await lookAround(page);
  await page.getByRole('button', { name: 'Home' }).click();

  await page.getByRole('button', { name: 'Maintenance' }).click();
  const command = async (device: RegExp, action: string, result: string) => {
    await page.getByRole('button', { name: device }).click();
    await page.getByRole('button', { name: action, exact: true }).click();
    await page.getByRole('button', { name: 'Confirm', exact: true }).click();
    await expect(page.getByText(result)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
  };
  await lookAround(page);
  await command(/^Tunnel Kiosk/, 'Reboot', 'Reboot sent to device');
  await command(/^SL-NORTH/, 'Restart Service', 'Restart service command sent to device');
  expect(sandbox.data.machineCommands).toEqual([
    'restart-kiosk Tunnel Kiosk',
    'ping-edge-device SL-NORTH',
    'restart-edge-service SL-NORTH',
  ]);

  await page.getByRole('button', { name: /^Change Machine/ }).click();
  await page.getByRole('button', { name: 'Collect Cash' }).click();
  await page.getByRole('button', { name: 'Partial' }).click();
  await page.getByLabel('Reason for opening').selectOption('Another reason');
  // What the keyboard leaves of a phone.
  await page.setViewportSize({ width: 390, height: 480 });
  await page.getByLabel('Other Reason').fill('Lost and found');
  await expect(page.getByRole('button', { name: 'Home' })).toBeInViewport();
  await lookAround(page);
  await page.setViewportSize({ width: 1180, height: 820 });
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByRole('button', { name: /^Lane Drawer/ }).click();
  await page.getByRole('button', { name: 'Set as Default Cash Drawer' }).click();
  await expect(page.getByText(/^Cash Drawer \(Default\)/).last()).toBeVisible();
  await lookAround(page);
});

test('the scorecard and the reports show the day', async ({ page, sandbox }) => {
  sell(sandbox);
  await page.getByRole('button', { name: 'Daily Scorecard' }).click();
  await expect(page.getByText('33.3%').first()).toBeVisible();
  await lookAround(page);
  await page.getByRole('tab', { name: 'WASH DETAILS' }).click();
  await expect(page.getByText(/Marcus Ember/)).toHaveCount(3);
  await lookAround(page);

  // The attendant has sold two of them.
  await page.getByLabel('Attendant', { exact: true }).selectOption('Andy Tennant');
  await expect(page.getByText(/Marcus Ember/)).toHaveCount(2);
  await page.getByLabel('Date').selectOption('Yesterday');
  await expect(page.getByText('No washes yet')).toBeVisible();
  await page.getByRole('button', { name: 'Home' }).click();

  await page.getByRole('button', { name: 'Reports' }).click();
  await page.getByLabel('Search reports').fill('kiosk');
  await expect(page.getByText('Washes by Hour')).toBeHidden();
  await lookAround(page);
  await page.getByRole('button', { name: /^Cash at the Kiosks/ }).click();
  await expect(page.getByTitle('Cash at the Kiosks')).toBeVisible();
});

/** Two single washes by the attendant, one that a plan has paid for, and a new member. */
function sell({ data }: Sandbox) {
  const wash = { userId: 'user-member', vehicleId: 201, locationId: 'site-3', washTypeId: 2 };
  issueCode(data, { ...wash, attendantId: 'user-attendant' });
  issueCode(data, { ...wash, attendantId: 'user-attendant' });
  issueCode(data, { ...wash, isMemberWash: true });
  data.signUps.push({ priceId: 301, locationId: 'site-3', date: new Date(), attendantId: 'user-attendant' });
}
