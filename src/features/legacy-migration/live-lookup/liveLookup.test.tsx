import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { MigrationProvider } from '@/features/legacy-migration/MigrationProvider';
import { MigrationMembershipLiveLookup } from './MigrationMembershipLiveLookup';

const user = userEvent.setup();
const bodies = (path: string) => sandbox.requests.filter(call => call.path.endsWith(path)).map(({ body }) => body);
const SEARCH = 'find-plan-by-license-plate-external';
const NOTICE = 'update-log-user-info';
const onSuccess = jest.fn();

const PLATE = { licensePlateStateValue: 'WI', licensePlateNumberValue: 'OLD203' };

function open(lookup: Partial<ComponentProps<typeof MigrationMembershipLiveLookup>> = PLATE) {
  const App = inCustomerApp();
  const getScreen = (isUserMigratedLoading: boolean, customer = 'first') => (
    <App>
      <MigrationProvider setMigratedPlanData={() => {}} owner={customer}>
        <MigrationMembershipLiveLookup
          lookupType="attendant"
          locationId="site-1"
          legacyPosIntegrationId={4}
          isUserMigratedLoading={isUserMigratedLoading}
          onSuccess={onSuccess}
          {...lookup}
        />
      </MigrationProvider>
    </App>
  );
  const { rerender } = render(getScreen(false));
  return {
    setIsUserMigratedLoading: (isLoading: boolean) => rerender(getScreen(isLoading)),
    serve: (customer: string) => rerender(getScreen(false, customer)),
  };
}

test('finds a plan that only the site knows, once it is clear who has migrated', async () => {
  const { setIsUserMigratedLoading } = open();
  await screen.findByText('WI OLD203');
  setIsUserMigratedLoading(true);
  await press('License Plate Number is correct');
  await screen.findByText('Please wait...');
  await waitFor(() => expect(bodies(SEARCH)).toHaveLength(1));
  expect(onSuccess).not.toHaveBeenCalled();

  setIsUserMigratedLoading(false);
  await waitFor(() => expect(screen.queryByText('Please wait...')).not.toBeOnTheScreen());
  expect(onSuccess.mock.calls).toEqual([['P23']]);
  expect(bodies(SEARCH)).toEqual([{ licensePlateState: 'WI', licensePlateNumber: 'OLD203', locationId: 'site-1' }]);
});

test('what is found for a customer does not count for the next one', async () => {
  const { serve } = open();
  const release = sandbox.holdNext(SEARCH);
  await press('License Plate Number is correct');
  await screen.findByText('Please wait...');
  serve('next');
  await waitFor(() => expect(screen.queryByText('Please wait...')).not.toBeOnTheScreen());
  await act(async () => release());
  expect(onSuccess).not.toHaveBeenCalled();
});

test('tells support about who was not found, also at the second attempt', async () => {
  open({ rfidValue: 'E0000' });
  await press('RFID Number is correct');
  await screen.findByText('Account Not Found');
  await press('Notify Support');

  expect(screen.getByRole('button', { name: 'Notify' })).toBeDisabled();
  await user.type(screen.getByLabelText(/Customer Name/), 'Olga Old');
  await user.type(screen.getByLabelText(/Customer Email/), 'olga@earlier.test');
  await user.type(screen.getByLabelText(/Customer Phone Number/), '6085550');
  expect(screen.getByRole('button', { name: 'Notify' })).toBeDisabled();
  await user.type(screen.getByLabelText(/Customer Phone Number/), '123');

  sandbox.failNext(NOTICE, 500);
  await press('Notify');
  await screen.findByText('Failed to notify support');
  await press('Close');
  await press('Notify');
  await screen.findByText('Message Sent');
  const notice = { name: 'Olga Old', email: 'olga@earlier.test', phoneNumber: '608-555-0123' };
  expect(bodies(NOTICE).at(-1)).toEqual({ locationId: 'site-1', rfid: 'E0000', ...notice });
});

test('can be started again after a search that failed', async () => {
  open();
  sandbox.failNext(SEARCH, 500);
  await press('License Plate Number is correct');
  await screen.findByText('Cannot find plan, please try again');
  expect(screen.queryByText('Please wait...')).toBeNull();
  await press('Close');
  await press('License Plate Number is correct');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith('P23'));
});

test('leaves only another search where the site is not connected', async () => {
  open({ ...PLATE, legacyPosIntegrationId: null });
  await screen.findByRole('button', { name: 'Not right? Try a different search' });
  expect(screen.queryByRole('button', { name: /is correct/ })).toBeNull();
});
