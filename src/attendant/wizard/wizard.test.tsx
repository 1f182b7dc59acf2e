import { issueCode } from '@sandbox/washes/washCodes';
import { inAttendantApp } from '@test/inAttendantApp';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

async function openWizard(serving?: string) {
  const { result } = renderHook(() => ({ ...useGetWashContext(), ...useTunnelSessionsContext(), ...useServed() }), {
    wrapper: inAttendantApp('attendant', { serving }),
  });
  await waitFor(() => expect(result.current?.washData).toBeTruthy());
  await waitFor(() => expect(result.current.pollingMode).toBe(false));
  return () => result.current;
}

test('a tap on a car asks for nothing that is the same for everybody, and for nothing twice', async () => {
  const wizard = await openWizard();
  const [member, stranger] = [sandbox.lane.arrive('member'), sandbox.lane.arrive({ plate: 'XYZ789' })];
  await waitFor(() => expect(wizard().tunnelSessions).toHaveLength(2));

  const tap = async (id: string) => {
    const before = sandbox.requests.length;
    act(() => wizard().setSelectedTunnelSessionId(id));
    await waitFor(() => expect(wizard()).toMatchObject({ loading: false, loadingMemberData: false }));
    const paths = sandbox.requests.slice(before).map(({ path }) => path);
    expect(new Set(paths).size).toBe(paths.length);
    return paths;
  };
  const asked = await tap(member.id);
  expect(asked).toContain('user/wash-data/get-wash-wizard-data/site-2');
  expect(asked.filter(path => /locations|products|loyalty|Mappings|WashTypes/.test(path))).toEqual([]);
  expect((await tap(stranger.id)).filter(path => /wash|payment/.test(path))).toEqual([]);
});

test.each([
  ['a customer', 'user-member'],
  ['a guest whom no record stands for', undefined],
])(
  'what is sold to %s stays at the site where that was begun; the next sale is where the tablet is',
  async (_, serving) => {
    const wizard = await openWizard(serving);
    act(() => placePhone(HILLDALE));
    await waitFor(() => expect(wizard().tunnelSessions).toEqual([]));
    expect(wizard().wizardLocation?.name).toBe('Monona Shore');
    expect(wizard().washData).toBeTruthy();

    act(() => wizard().serve({ userId: 'user-family' }));
    expect(wizard().wizardLocation?.name).toBe('Hilldale');
  },
);

test('the washes that a member has free are counted anew with their next sale', async () => {
  const wizard = await openWizard();
  const serveMember = () => act(() => wizard().serve({ userId: 'user-member' }, { vehicleId: 201 }));
  const countFree = () => wizard().memberWashStatuses.freeWashes.monthlyWashesRemaining;
  serveMember();
  await waitFor(() => expect(countFree()).toBe(30));
  const wash = { userId: 'user-member', locationId: 'site-2', washTypeId: 2, vehicleId: 201, isMemberWash: true };
  issueCode(sandbox.data, wash);
  serveMember();
  await waitFor(() => expect(countFree()).toBe(29));
});

test('selling goes on as soon as plans that could not be loaded are there', async () => {
  sandbox.failAlways('get-all-products', 500);
  render(<Text>Ready to sell</Text>, { wrapper: inAttendantApp() });
  await screen.findByRole('button', { name: 'Try again' });
  sandbox.recover();
  expect(await screen.findByText('Ready to sell')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
});
