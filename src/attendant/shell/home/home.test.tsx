import { inAttendantApp } from '@test/inAttendantApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EAuthRole } from '@/common';
import { operations } from '@/sdk/card-reader/standInReader';
import { AttendantAppHomeScreen } from './AttendantAppHomeScreen';

const ALL = [
  'Look Up Existing Customer',
  'Daily Scorecard',
  'Product Sales',
  'Session Management',
  'Attendant Wizard',
  'Gate Overrides',
  'Gift Cards',
  'Wash Books',
  'Prepaid Plans',
];

let served: ReturnType<typeof useServed>['served'];

function Home() {
  ({ served } = useServed());
  return <AttendantAppHomeScreen />;
}

async function open(as = 'attendant', tile = 'Look Up Existing Customer') {
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp(as) });
  await screen.findByText(tile);
}

const getTiles = () => ALL.concat('Cash Management', 'Maintenance').filter(label => screen.queryByText(label));

test.each([
  ['an attendant', () => {}, ALL],
  [
    'an attendant at a site without sales',
    () => {
      for (const site of sandbox.data.sites) site.attendant_mode_sales_enabled = false;
    },
    ['Look Up Existing Customer'],
  ],
  [
    'an attendant where nothing is sold and no camera sees the cars',
    () => {
      sandbox.data.merchandise = [];
      for (const site of sandbox.data.sites) site.lanes = [];
    },
    ALL.filter(label => label !== 'Product Sales' && label !== 'Session Management'),
  ],
])('%s gets the tiles for it', async (_, prepare, expected) => {
  prepare();
  await open();
  await waitFor(() => expect(getTiles()).toEqual(expected));
});

test('who only maintains the machines may act for nobody, and sells nothing', async () => {
  const attendant = sandbox.data.people.find(({ userId }) => userId === 'user-attendant');
  if (attendant) attendant.groups = [EAuthRole.Maintenance];
  await open('attendant', 'Maintenance');
  expect(getTiles()).toEqual(['Maintenance']);
  screen.unmount();

  // Where the tenant doesn't let them do that from here, nothing else takes its place.
  sandbox.data.attendantMode.configuration.maintenance_mode_auth_permissions = [];
  await open('attendant', 'Daily Scorecard');
  await waitFor(() => expect(getTiles()).toEqual(['Daily Scorecard', 'Gate Overrides']));
});

test('what is sold over the counter is sold to the guest', async () => {
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) });
  await pressText('Gift Cards');
  const getServed = () => sandbox.requests.at(-1)?.headers['zud-user-id-impersonate'];
  await waitFor(() => expect(getServed()).toBe('user-guest'));
});

test('whoever comes back to the home works for themselves again', async () => {
  render(<Home />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', sessionId: '5000' }) });
  await screen.findByText('Look Up Existing Customer');
  await waitFor(() => expect(served).toMatchObject({ customer: undefined, sessionId: undefined }));
});

test('who is looked up has nothing to do with the car that was served before', async () => {
  render(<Home />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', sessionId: '5000' }) });
  await pressText('Look Up Existing Customer');
  expect(served).toMatchObject({ customer: undefined, sessionId: undefined });
});

test('staff who have refused a permission are asked again when they want to connect a reader', async () => {
  const ask = jest.spyOn(operations, 'requestPermissions').mockResolvedValue('Bluetooth');
  await open();
  await pressText(' Connect to Reader');
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  ask.mockRestore();
  await pressText(' Connect to Reader');
  await waitFor(() => expect(screen.queryByText('Connect to Stripe Reader')).toBeNull());
  await pressText(' Connect to Reader');
  expect(await screen.findByLabelText(/^Connect STRM/)).toBeTruthy();
});

test('the card reader can be connected as soon as the home is there', async () => {
  await open();
  await pressText(' Connect to Reader');
  fireEvent.press(await screen.findByLabelText(/^Connect STRM/));
  expect(await screen.findByText('87%')).toBeTruthy();
});
