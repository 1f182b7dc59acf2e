import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useGetContactPhoneNumber } from '@/attendant/acting-for/details/useGetContactPhoneNumber';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { sessionForTests } from '@/attendant/sessions/sessionForTests';
import { useGetImpersonatedCustomerDetailsConfig } from './useGetImpersonatedCustomerDetailsConfig';
import { useGetTunnelSessionRfid } from './useGetTunnelSessionRfid';
import { VehicleAndCustomerInfoCard } from './VehicleAndCustomerInfoCard';

let serve: ReturnType<typeof useServed>['serve'];

function Cards() {
  ({ serve } = useServed());
  return <VehicleAndCustomerInfoCard {...useGetImpersonatedCustomerDetailsConfig()} />;
}

test('the cards of a customer without a car at the lane follow whom staff serve', async () => {
  render(<Cards />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', vehicleId: 201 }) });
  expect(await screen.findByText('GLOSS')).toBeOnTheScreen();
  expect(await screen.findByText('Card ending in 4242')).toBeOnTheScreen();

  await userEvent.setup().press(screen.getByRole('button', { name: 'Wash history' }));
  expect(await screen.findByText('No wash history')).toBeOnTheScreen();

  act(() => serve({ userId: 'user-new' }, { vehicleId: 101 }));
  expect(screen.queryByText('Card ending in 4242')).toBeNull();
  expect(await screen.findByText('RETAIL')).toBeOnTheScreen();
  expect(await screen.findByText('Nora N.')).toBeOnTheScreen();
  expect(screen.queryByText('Payment Method')).toBeNull();
});

test('until a change of plan takes effect, staff read which one the customer has', async () => {
  const plan = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  Object.assign(plan ?? {}, { price_id: 101, tempPriceId: plan?.price_id });
  render(<Cards />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', vehicleId: 201 }) });
  expect(await screen.findByText('GLOSS')).toBeOnTheScreen();
});

test('a phone belongs to the contact that was asked for last', async () => {
  sandbox.data.contactPhones = { 1: '6085550001', 2: '6085550002' };
  const release = sandbox.holdNext('dynamic/query/contact');
  const { result, rerender } = renderHook(({ id }: { id: string }) => useGetContactPhoneNumber(id), {
    initialProps: { id: '1' },
    wrapper: inAttendantApp(),
  });
  await waitFor(() => expect(result.current?.loadingContactPhoneNumber).toBe(true));
  rerender({ id: '2' });
  await waitFor(() => expect(result.current.phoneNumber).toBe('6085550002'));
  await act(async () => release());
  expect(result.current.phoneNumber).toBe('6085550002');
});

test.each([
  ['the tag of the car', true, 'E200', 'E200'],
  ['else the one of its earlier plan', true, null, 'E280117011'],
  ['none where the site reads no tags', false, 'E200', undefined],
])('staff see %s', async (_, readsTags, ownTag, expected) => {
  for (const site of sandbox.data.sites) site.uses_rfid = readsTags;
  const [car] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
  Object.assign(car ?? {}, { rfid: ownTag });
  const session = sessionForTests({ posPlanImportedId: '11', vehicleData: { vehicleId: '201' } });

  const { result } = renderHook(() => [useGetTunnelSessionRfid(session)], { wrapper: inAttendantApp() });
  await waitFor(() => expect(result.current).toEqual([expected]));
});
