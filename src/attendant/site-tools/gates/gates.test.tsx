import { inAttendantApp } from '@test/inAttendantApp';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { EGateStatusId } from '@/common';
import { GateOverridesScreen } from './GateOverridesScreen';

const has = (status: EGateStatusId) => sandbox.data.laneGates.some(gate => gate.status === status);
const countRaised = () => screen.queryAllByRole('switch', { name: /is up$/, checked: true }).length;

async function press(name: RegExp) {
  const [first] = await screen.findAllByRole('switch', { name });
  if (first) fireEvent.press(first);
}

test('a gate is raised at a press, and turned off only after a question', async () => {
  render(<GateOverridesScreen />, { wrapper: inAttendantApp() });
  await press(/is up$/);
  await waitFor(() => expect(has(EGateStatusId.Open)).toBe(true));
  await waitFor(() => expect(countRaised()).toBe(1));

  await press(/is on$/);
  expect(has(EGateStatusId.Off)).toBe(false);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(has(EGateStatusId.Off)).toBe(true));

  await press(/is on$/);
  await waitFor(() => expect(has(EGateStatusId.Off)).toBe(false));
});

test('a refused gate stays as it is shown', async () => {
  sandbox.failNext('gates/set-is-open', 500);
  render(<GateOverridesScreen />, { wrapper: inAttendantApp() });
  await press(/is up$/);
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith('set-is-open'))).toBe(true));
  expect(countRaised()).toBe(0);
});

test('a gate that has not moved yet is asked again, not for the opposite', async () => {
  render(<GateOverridesScreen />, { wrapper: inAttendantApp() });
  await screen.findAllByRole('switch', { name: /is up$/ });
  // No gate says any more what became of it.
  sandbox.hub.cut();
  const asked = () => sandbox.requests.flatMap(({ path, body }) => (path.includes('/gates/') ? [body] : []));

  await press(/is up$/);
  await waitFor(() => expect(countRaised()).toBe(1));
  await press(/is up$/);
  await waitFor(() => expect(asked()).toMatchObject([{ isOpen: true }, { isOpen: true }]));

  await press(/is on$/);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(screen.getAllByRole('switch', { name: /is on$/ })[0]).not.toBeChecked());
  await press(/is on$/);
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(asked().slice(2)).toMatchObject([{ isOff: true }, { isOff: true }]));
});

test('a gate that was asked to close is raised at the next press, though it still says that it is open', async () => {
  render(<GateOverridesScreen />, { wrapper: inAttendantApp() });
  await press(/is up$/);
  await waitFor(() => expect(countRaised()).toBe(1));
  sandbox.hub.cut();

  await press(/is up$/);
  await waitFor(() => expect(countRaised()).toBe(0));
  await press(/is up$/);
  await waitFor(() => expect(countRaised()).toBe(1));
  expect(has(EGateStatusId.Open)).toBe(true);
});

test('the gates are those of the site at which the tool was opened, wherever the app turns meanwhile', async () => {
  render(<GateOverridesScreen />, { wrapper: inAttendantApp() });
  await screen.findAllByRole('switch', { name: /is up$/ });
  placePhone(HILLDALE);
  await press(/is up$/);
  await waitFor(() => expect(has(EGateStatusId.Open)).toBe(true));
  expect(sandbox.data.laneGates.find(({ status }) => status === EGateStatusId.Open)?.locationId).toBe('site-2');
});
