import { inAttendantApp } from '@test/inAttendantApp';
import { HILLDALE, MONONA, ON_THE_ROAD, placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AttendantAppHomeScreen } from '@/attendant/shell/home/AttendantAppHomeScreen';
import { describeSites } from './JumpToLocationList';

async function openAtMonona(as: string, { lockSeconds = 3600 } = {}) {
  for (const site of sandbox.data.sites) site.attendant_mode_location_lock_timeout = lockSeconds / 60;
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp(as) });
  await screen.findByText('Monona Shore');
}

test('a tablet stays at its site for as long as that says, then goes by where it is', async () => {
  await openAtMonona('lead', { lockSeconds: 1 });
  placePhone(HILLDALE);
  expect(screen.getByText('Monona Shore')).toBeVisible();
  await screen.findByText('Hilldale', {}, { timeout: 3000 });

  placePhone(ON_THE_ROAD);
  expect(screen.getByText('Hilldale')).toBeVisible();
  await screen.findByText('Not At Location', {}, { timeout: 3000 });
});

test('a tablet that is opened on the road goes by where it is, and stays at its site after a refresh there', async () => {
  placePhone(ON_THE_ROAD);
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp('lead') });
  await screen.findByText('Not At Location');
  placePhone(MONONA);
  expect(screen.getByText('Monona Shore')).toBeVisible();
  placePhone(HILLDALE);
  expect(screen.getByText('Hilldale')).toBeVisible();

  fireEvent.press(screen.getByText('Refresh'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Refresh' })).toBeEnabled());
  placePhone(MONONA);
  expect(screen.getByText('Hilldale')).toBeVisible();
});

async function jumpToHilldale() {
  fireEvent.press(screen.getByRole('button', { name: /jump to another location/ }));
  fireEvent.changeText(await screen.findByLabelText('Search input'), 'hill');
  fireEvent.press(screen.getByText(/Hilldale/));
  await waitFor(() => expect(screen.getByRole('button', { name: /^Hilldale, jump/ })).toBeVisible());
}

test('whoever may jumps to another site, and is back where the tablet is after a refresh', async () => {
  await openAtMonona('lead');
  await jumpToHilldale();
  fireEvent.press(screen.getByText('Refresh'));
  await screen.findByText('Monona Shore');
});

test('a site that was picked during a refresh stays', async () => {
  await openAtMonona('lead');
  const release = sandbox.holdNext('get-dunbrisk-locations-for-mobile');
  fireEvent.press(screen.getByText('Refresh'));
  await jumpToHilldale();
  release();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Refresh' })).toBeEnabled());
  expect(screen.getByRole('button', { name: /^Hilldale, jump/ })).toBeVisible();
});

test('an attendant without the right to jump is not offered it', async () => {
  await openAtMonona('attendant');
  expect(screen.queryByRole('button', { name: /jump to another location/ })).toBeNull();
});

test('sites are listed by the names that staff know, long ones cut, and those without by their public ones', () => {
  const site = (external_id__c: string, name: string, internal_name__c?: string) => ({
    ...(sandbox.data.sites[0] as (typeof sandbox.data.sites)[number]),
    ...{ external_id__c, name, internal_name__c },
  });
  const sites = [
    site('1', 'Shore', 'Monona 2'),
    site('2', 'Hilldale'),
    site('3', 'East', 'Capitol East Side'),
    site('4', ''),
  ];
  expect(describeSites(sites, 12).map(({ id, label }) => [id, label])).toEqual([
    ['4', '4'],
    ['3', 'Capitol East...'],
    ['2', 'Hilldale'],
    ['1', 'Monona 2'],
  ]);
});

test('what has changed at the site is there after a refresh', async () => {
  for (const site of sandbox.data.sites) site.attendant_mode_sales_enabled = false;
  await openAtMonona('attendant');
  await screen.findByText('Look Up Existing Customer');
  expect(screen.queryByText('Attendant Wizard')).toBeNull();

  for (const site of sandbox.data.sites) site.attendant_mode_sales_enabled = true;
  fireEvent.press(screen.getByText('Refresh'));
  await screen.findByText('Attendant Wizard');
});

test('staff read that the sites are missing, not that their tablet is at none, and try again', async () => {
  sandbox.failAlways('get-dunbrisk-locations-for-mobile', 500);
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp('attendant') });
  await screen.findByText(/We could not load the locations/);
  sandbox.recover();
  await press('retry');
  await screen.findByText('Monona Shore');
});

test.each([
  ['attendant', 'retry'],
  ['lead', 'Refresh'],
])('location that the %s switches on above the app is there at a press', async (as, button) => {
  placePhone(undefined);
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp(as) });
  await screen.findByText(/^Location is switched off/);
  placePhone(MONONA);
  await press(button);
  await screen.findByText('Monona Shore');
});

test.each([
  [
    'knows only the neighbourhood',
    'attendant',
    () => placePhone(ON_THE_ROAD, { isApproximate: true }),
    /^Turn on prec/,
  ],
  ['knows only the neighbourhood', 'lead', () => placePhone(ON_THE_ROAD, { isApproximate: true }), /^Turn on precise/],
  ['was refused its position', 'attendant', () => placePhone(MONONA, { isRefused: true }), /^Allow the app your loc/],
  ['has its location off', 'attendant', () => placePhone(undefined), /^Location is switched off/],
  ['has its location off', 'lead', () => placePhone(undefined), /^Location is switched off/],
])('a tablet that %s tells the %s what to change, and is at its site afterwards', async (_, as, hide, note) => {
  hide();
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp(as) });
  expect(await screen.findByText(note)).toBeVisible();
  placePhone(MONONA);
  await setAppState('active');
  await screen.findByText('Monona Shore');
  expect(screen.queryByText(note)).toBeNull();
});
