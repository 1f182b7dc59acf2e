import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { FITCHBURG, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { navigationRef } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { AutomatedVehicleDetectionScreen } from './AutomatedVehicleDetectionScreen';
import { InteriorServicesManagementScreen } from './InteriorServicesManagementScreen';

const user = userEvent.setup();

let seen: { tunnelSessions?: unknown[]; pollingMode?: boolean; requestedInteriorLaneId?: string | null };

function Watched({ board: Board }: { board: ComponentType }) {
  seen = { ...useTunnelSessionsContext(), ...useGetWashContext() };
  return <Board />;
}

const whoIsServed = () => sandbox.requests.at(-1)?.headers['zud-user-id-impersonate'];

test('a press on a car serves its customer, and back at the board nobody is served', async () => {
  const member = sandbox.lane.arrive('member');
  sandbox.lane.arrive({ plate: 'XYZ789' });
  sandbox.lane.moveOn(member);
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });

  expect(await screen.findByText('WI XYZ789')).toBeOnTheScreen();
  expect(screen.getByText('LANE 1')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Capture, Lane 2' })).toBeOnTheScreen();

  await user.press(screen.getByText('Marcus E.'));
  expect(getRoute()).toEqual(['Home', { showSessionStatusPicker: false, sale: expect.any(Number) }]);
  await waitFor(() => expect(whoIsServed()).toBe('user-member'));

  act(() => navigationRef.goBack());
  sandbox.lane.arrive('family');
  expect(await screen.findByText('Fay M.')).toBeOnTheScreen();
  expect(whoIsServed()).toBeUndefined();
});

test('a lane without a name has one on the board', async () => {
  for (const lane of sandbox.data.sites.flatMap(({ lanes }) => lanes ?? []))
    Object.assign(lane, { display_name: null });
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });
  expect(await screen.findAllByRole('button', { name: /^Capture, Lane \d+$/ })).toHaveLength(3);
});

test('a car stands at its gate, also where lanes have numbers for ids', async () => {
  const member = sandbox.lane.arrive('member');
  sandbox.lane.moveOn(member);
  for (const lane of sandbox.data.sites.flatMap(({ lanes }) => lanes ?? [])) Object.assign(lane, { id: +lane.id });
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });
  expect(await screen.findByText('Marcus E.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Capture, Lane 1' })).toBeNull();
});

test('where the tenant has no guest, a car that nobody knows is no guest on the board either', async () => {
  Object.assign(sandbox.data.attendantMode.configuration, { guest_user_id: null });
  sandbox.lane.arrive({ plate: 'XYZ789' });
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });
  expect(await screen.findByText('RETAIL')).toBeOnTheScreen();
});

test('a board is drawn again when it is back in front, with those who came meanwhile', async () => {
  sandbox.lane.arrive('member');
  render(<Watched board={AutomatedVehicleDetectionScreen} />, { wrapper: inAttendantApp() });
  await pressText('Marcus E.');
  sandbox.lane.arrive('family');
  await waitFor(() => expect(seen.tunnelSessions).toHaveLength(2));
  expect(screen.queryByText('Fay M.', { includeHiddenElements: true })).toBeNull();

  act(() => navigationRef.goBack());
  expect(await screen.findByText('Fay M.')).toBeOnTheScreen();
});

test('a board that opens asks for its cars at once, and again when it hears of changes', async () => {
  sandbox.lane.arrive('member');
  render(<Watched board={AutomatedVehicleDetectionScreen} />, { wrapper: inAttendantApp() });
  await screen.findByText('Marcus E.');
  await waitFor(() => expect(seen.pollingMode).toBe(false));
  const getLists = () => sandbox.requests.filter(({ path }) => path.endsWith('get-active-tunnel-sessions'));
  expect(getLists()).toHaveLength(2);
});

test('the completed cars are asked for when their tab is opened', async () => {
  const car = sandbox.lane.arrive('member');
  sandbox.lane.enterTunnel(car);
  sandbox.lane.leave(car);
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });

  await pressText('COMPLETED');
  expect(await screen.findByText('Marcus E.')).toBeOnTheScreen();
});

test('a board whose cars cannot be loaded says so, and tries again', async () => {
  sandbox.failAlways('get-active-tunnel-sessions', 500);
  sandbox.lane.arrive('member');
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });

  await screen.findByRole('button', { name: 'Try again' });
  sandbox.recover();
  // An attempt that began before may still fail.
  await waitFor(() => {
    for (const retry of screen.queryAllByRole('button', { name: 'Try again' })) fireEvent.press(retry);
    expect(screen.getByText('Marcus E.')).toBeOnTheScreen();
  });
});

test('a car at a gate is there, though the lanes could not be loaded at first', async () => {
  sandbox.failNext('dynamic/query/lanes', 500);
  sandbox.lane.moveOn(sandbox.lane.arrive('member'));
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });
  expect(await screen.findByText('Marcus E.', {}, { timeout: 5000 })).toBeOnTheScreen();
});

test('an empty gate has its camera look for the car, which is then served', async () => {
  render(<AutomatedVehicleDetectionScreen />, { wrapper: inAttendantApp() });

  await press('Capture, Lane 2');
  await user.press(screen.getByRole('button', { name: 'Confirm' }));

  await waitFor(() => expect(getRoute()).toEqual(['Home', { showSessionStatusPicker: false }]));
  expect(sandbox.data.tunnelSessions).toMatchObject([{ laneId: '22', statusId: ETunnelSessionStatusId.AtGate }]);
});

test('a washed car with an interior service is put on a lane', async () => {
  const { AtLoadingBelt } = EInteriorServiceTunnelSessionStatusId;
  placePhone(FITCHBURG);
  const car = sandbox.lane.arrive('member', 'site-4', { interiorActivityId: 'activity-9' });
  sandbox.lane.enterTunnel(car);
  sandbox.lane.leave(car);
  render(<InteriorServicesManagementScreen />, { wrapper: inAttendantApp() });

  await press('Add Vehicle, Interior Lane 2');
  await pressText('Marcus Ember');
  // The board behind the sheet has buttons of that name too.
  await user.press(screen.getAllByText('Add Vehicle').at(-1) as never);

  expect(await screen.findByText('Marcus E.')).toBeOnTheScreen();
  expect(car).toMatchObject({ interiorServiceStatusId: AtLoadingBelt, interiorLaneId: '45' });
});

test('a washed car without an interior service is sold one for the lane that staff chose', async () => {
  placePhone(FITCHBURG);
  const car = sandbox.lane.arrive('member', 'site-4');
  sandbox.lane.enterTunnel(car);
  sandbox.lane.leave(car);
  render(<Watched board={InteriorServicesManagementScreen} />, { wrapper: inAttendantApp() });

  await press('Add Vehicle, Interior Lane 2');
  await pressText('Marcus Ember');
  await press('Purchase Interior');
  await waitFor(() => expect(getRoute()[0]).toBe('SelectInteriorWash'));
  expect(seen.requestedInteriorLaneId).toBe('45');
});
