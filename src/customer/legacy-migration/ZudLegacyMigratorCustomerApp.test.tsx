import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EErrorId } from '@/common';
import { ZudLegacyMigratorCustomerApp } from './ZudLegacyMigratorCustomerApp';

const SITES = 'get-dunbrisk-locations-for-mobile';
const MIGRATE = 'zud-legacy-migration/migrate';
const onSuccess = jest.fn();
const onError = jest.fn();
const migrations = () => sandbox.requests.filter(({ path }) => path.endsWith(MIGRATE));

afterEach(() => {
  jest.useRealTimers();
});

const open = () => {
  const App = inCustomerApp();
  render(
    <App>
      <ZudLegacyMigratorCustomerApp onSuccess={onSuccess} onError={onError} />
    </App>,
  );
};

test('waits for the sites, moves the memberships once, and goes on when the customer has read so', async () => {
  const release = sandbox.holdNext(SITES);
  open();
  await screen.findByText('We are migrating your accounts, please wait...');
  expect(migrations()).toEqual([]);

  release();
  const goOn = await screen.findByRole('button', { name: 'Continue' });
  screen.getByText("You're all set!");
  expect(onSuccess).not.toHaveBeenCalled();
  await userEvent.press(goOn);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onError).not.toHaveBeenCalled();
  expect(migrations().map(({ body }) => body)).toEqual([{ locationId: 'site-2' }]);
});

test('lets customers in when no site is found in ten seconds', async () => {
  jest.useFakeTimers();
  sandbox.holdNext(SITES);
  open();
  await screen.findByText(/We are migrating/);
  await act(() => jest.advanceTimersByTimeAsync(9000));
  expect(onError).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('We cannot find a location. Please contact support');
  expect(onError).toHaveBeenCalledTimes(1);
  expect(migrations()).toEqual([]);
});

test('names the memberships that could not be moved', async () => {
  const errorData = [
    { licensePlateState: 'WI', licensePlateNumber: 'A&LT1', rfid: '0815' },
    { licensePlateState: null, licensePlateNumber: null, rfid: '4711' },
  ];
  sandbox.failNext(MIGRATE, 400, {
    id: EErrorId.MigrationZudLegacyMigrationFailureToMigrate,
    data: { errorData },
  });
  open();
  await screen.findByText(/^Please ask the team of Dunbrisk/);
  const plans = screen.getAllByText(/; (0815|4711)$/).map(({ props }) => props.children);
  expect(plans).toEqual(['WI A&LT1; 0815', '; 4711']);
  expect(onError).toHaveBeenCalledTimes(1);
});

test.each([
  ['is refused', () => sandbox.failNext(MIGRATE, 500)],
  [
    'is not answered, nor the question what became of it',
    () => {
      sandbox.loseNext(MIGRATE);
      sandbox.failAlways('check-can-migrate', 500);
    },
  ],
])('lets customers in when the migration %s', async (_, disturb) => {
  jest.useFakeTimers();
  disturb();
  open();
  const message = 'Something went wrong while migrating your accounts, please contact support.';
  await screen.findByText(message);
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a reload that fails afterwards does not undo what was moved', async () => {
  const release = sandbox.holdNext(MIGRATE);
  open();
  await waitFor(() => expect(migrations()).toHaveLength(1));
  sandbox.failNext('user/me-compressed', 500);
  await act(async () => release());
  await screen.findByText("You're all set!");
});
