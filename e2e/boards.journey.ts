import type { Page } from '@playwright/test';
import { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { expect, lookAround } from './journey';
import { test } from './signedInJourney';

const { AtGate, PreGate } = ETunnelSessionStatusId;
const { AtLoadingBelt, InProgress } = EInteriorServiceTunnelSessionStatusId;

test.use({ signedInAs: 'attendant@dunbrisk.test', permissions: ['geolocation'] });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openBoard(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Attendant Mode').click();
  await page.getByText(name).click();
}

test.describe('at gates with cameras', () => {
  // At Capitol East.
  test.use({ geolocation: { latitude: 43.1012, longitude: -89.3521 } });

  test('a car that no camera has seen is photographed and put at its gate, and back at the board nobody is served @tablet', async ({
    page,
    sandbox,
  }) => {
    const other = sandbox.lane.arrive('member', 'site-1');
    sandbox.lane.moveOn(other);
    await openBoard(page, 'Session Management');
    await expect(page.getByText('Marcus E.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Capture, Lane 2' })).toBeVisible();
    await lookAround(page);

    await press(page, 'Capture');
    await lookAround(page);
    await press(page, 'Capture vehicle image');

    // Marcus has left the first gate by then.
    await press(page, 'PRE GATE');
    await page.getByLabel('Status', { exact: true }).selectOption('At Gate');
    await page.getByLabel('Gate', { exact: true }).selectOption('Lane 1');
    await lookAround(page);
    await press(page, 'Confirm');
    await expect(page.getByRole('dialog').getByText('Marcus E.')).toBeVisible();
    await lookAround(page);
    await press(page, 'Confirm');
    await expect(page.getByRole('button', { name: 'AT GATE' })).toBeVisible();
    expect(sandbox.data.tunnelSessions.at(-1)).toMatchObject({ statusId: AtGate, laneId: '11' });
    expect(other.statusId).toBe(PreGate);

    await press(page, 'Back');
    await page.getByText('Marcus E.').click();
    await expect(page.getByText('Welcome back, Marcus Ember!')).toBeVisible();
    expect(sandbox.requests.at(-1)?.headers).toMatchObject({ 'zud-user-id-impersonate': 'user-member' });
    await press(page, 'Back');
    await press(page, 'Refresh');
    await expect.poll(() => sandbox.requests.at(-1)?.path).toContain('get-active-tunnel-sessions');
    expect(sandbox.requests.at(-1)?.headers).not.toHaveProperty('zud-user-id-impersonate');
  });
});

test.describe('where cars are cleaned inside too', () => {
  // At Fitchburg Commons.
  test.use({ viewport: { width: 1180, height: 820 }, geolocation: { latitude: 43.0231, longitude: -89.4241 } });

  test('a washed car goes onto an interior lane, and along it', async ({ page, sandbox }) => {
    const car = sandbox.lane.arrive('member', 'site-4', { interiorActivityId: 'activity-9' });
    sandbox.lane.enterTunnel(car);
    sandbox.lane.leave(car);
    await openBoard(page, 'Interior Services');
    await lookAround(page);
    await press(page, 'Add Vehicle, Interior Lane 2');
    await page.getByText('Marcus Ember').click();
    await lookAround(page);
    await press(page, 'Add Vehicle');
    await expect(page.getByText('Marcus E.')).toBeVisible();
    expect(car).toMatchObject({ interiorServiceStatusId: AtLoadingBelt, interiorLaneId: '45' });

    await page.getByText('Marcus E.').click();
    await press(page, 'AT LOADING BELT');
    await page.getByLabel('Status', { exact: true }).selectOption('In Progress');
    await lookAround(page);
    await press(page, 'Confirm');
    await expect(page.getByRole('button', { name: 'IN PROGRESS' })).toBeVisible();
    expect(car).toMatchObject({ interiorServiceStatusId: InProgress, interiorLaneId: '45' });
    await press(page, 'Go back');
    await expect(page.getByRole('button', { name: 'Add Vehicle, Interior Lane 2' })).toBeVisible();
  });
});
