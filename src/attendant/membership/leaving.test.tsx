import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { navigationRef } from '@/core';
import { useRetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { ManageMembershipCancelPlanAttendantApp } from './ManageMembershipCancelPlanAttendantApp';
import { ManageMembershipRetentionOfferAttendantApp } from './ManageMembershipRetentionOfferAttendantApp';

const user = userEvent.setup();
let serve: ReturnType<typeof useServed>['serve'];

function Leaving() {
  serve = useServed().serve;
  const { retentionOffer } = useRetentionOffer();
  return retentionOffer ? <ManageMembershipRetentionOfferAttendantApp /> : <ManageMembershipCancelPlanAttendantApp />;
}

const open = (vehicleId?: number) =>
  render(<Leaving />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', vehicleId }) });

/** Marcus has moved, for which there is no offer, or finds it too dear. */
async function leave(reason = 4) {
  await user.press(await screen.findByRole('combobox', { name: 'Why are you canceling?' }));
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('picklistValue'))).toBe(true));
  turnWheel(reason);
  await press('Done');
  await press('Proceed');
}

const countCalls = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(`/${operation}`)).length;

test('nothing is cancelled once somebody else is served', async () => {
  const release = sandbox.holdNext('retention-offers/get');
  open(201);
  await leave();
  await waitFor(() => expect(countCalls('retention-offers/get')).toBe(1));
  act(() => serve({ userId: 'user-family' }, { vehicleId: 301 }));
  await screen.findByRole('button', { name: 'Proceed' });
  await act(async () => release());
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(countCalls('cancel-subscriptions')).toBe(0);
  expect(screen.queryByText(/went wrong|has changed/)).toBeNull();
});

test('whoever declines an offer has cancelled, and reads so', async () => {
  open(201);
  await leave(1);
  await waitFor(() => expect(getRoute()[0]).toBe('RetentionOffer'));
  act(() => navigationRef.goBack());
  await press('Cancel My Plan');
  await screen.findByRole('button', { name: 'Continue' });
  expect(countCalls('cancel-subscriptions')).toBe(1);
});

test('without a car nothing can be cancelled on an account whose cars have plans of their own', async () => {
  open();
  await screen.findByText('No subscription selected');
  expect(screen.queryByRole('button', { name: 'Proceed' })).toBeNull();
});
