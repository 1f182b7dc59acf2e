import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ETunnelSessionStatusId } from '@/common';
import ExteriorTunnelSessionEditStatusModal from './ExteriorTunnelSessionEditStatusModal';

const { AtGate, PreGate, ReadyForQueue } = ETunnelSessionStatusId;
const user = userEvent.setup();
const onClose = jest.fn();

let select: (id: string) => void;

function Correction() {
  const { selectedTunnelSession, setSelectedTunnelSessionId, tunnelSessions } = useTunnelSessionsContext();
  select = setSelectedTunnelSessionId;
  if (!selectedTunnelSession) return <Text>{tunnelSessions?.map(({ sessionData }) => sessionData.id).join()}</Text>;
  return (
    <ExteriorTunnelSessionEditStatusModal visible onClose={onClose} selectedTunnelSession={selectedTunnelSession} />
  );
}

/** Choices are known by their place in the list. The first one of all is empty. */
async function choose(label: string, position: number) {
  await user.press(await screen.findByRole('combobox', { name: label }));
  turnWheel(position);
  await user.press(screen.getByRole('button', { name: 'Done' }));
}

const countCorrections = () => sandbox.requests.filter(({ path }) => path.endsWith('correct-status')).length;

async function openCorrection(id: string) {
  render(<Correction />, { wrapper: inAttendantApp() });
  await screen.findByText(new RegExp(id));
  act(() => select(id));
  await screen.findByRole('button', { name: 'Confirm' });
}

test('who takes the place of another car at a gate is asked which one really stands there', async () => {
  const before = sandbox.lane.arrive('family');
  sandbox.lane.moveOn(before);
  const car = sandbox.lane.arrive('member');
  // Joined to their site, lanes may have their ids as numbers.
  for (const lane of sandbox.data.sites.flatMap(({ lanes }) => lanes ?? []))
    Object.assign(lane, { id: Number(lane.id) });
  await openCorrection(car.id);

  await choose('Status', 2);
  await choose('Gate', 1);
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Multiple Vehicles at Gate')).toBeOnTheScreen();
  expect(countCorrections()).toBe(0);

  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect([car, before]).toMatchObject([{ statusId: AtGate, laneId: '21' }, { statusId: PreGate }]);
});

test('the gate of a car and who else stands there are known, also where cars name their lanes by number', async () => {
  const lane = { laneId: 21 as never };
  sandbox.lane.arrive('family', undefined, { ...lane, statusId: AtGate });
  const car = sandbox.lane.arrive('member', undefined, { ...lane, statusId: PreGate });
  await openCorrection(car.id);

  await choose('Status', 2);
  expect(await screen.findByText('Lane 1')).toBeOnTheScreen();
  await choose('Gate', 1);
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Multiple Vehicles at Gate')).toBeOnTheScreen();
});

test('where nothing was changed, nothing is sent', async () => {
  const car = sandbox.lane.arrive('member', undefined, { statusId: ReadyForQueue, laneId: '21' });
  await openCorrection(car.id);

  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(countCorrections()).toBe(0);
});
