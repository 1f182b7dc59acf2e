import { sessionForTests } from '@/attendant/sessions/sessionForTests';
import { EInteriorServiceTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { listExteriorSessions } from './exteriorLists';

const { Abandoned, Finished, InQueue, PreGate, WashComplete } = ETunnelSessionStatusId;
const { None, Pending } = EInteriorServiceTunnelSessionStatusId;

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
const getIds = (sessions: ReturnType<typeof sessionForTests>[]) => sessions.map(({ sessionData }) => sessionData.id);

test('a car that has not moved for too long is left out, unless it is the selected one', () => {
  const sessions = [
    sessionForTests({ id: 'fresh', statusId: PreGate, statusModified: minutesAgo(29) }),
    sessionForTests({ id: 'idle', statusId: PreGate, statusModified: minutesAgo(31) }),
    sessionForTests({ id: 'unknown', statusId: PreGate }),
    sessionForTests({ id: 'done', statusId: Finished, statusModified: minutesAgo(1) }),
    sessionForTests({ id: 'away', statusId: Abandoned, statusModified: minutesAgo(1) }),
  ];
  const list = (idleMinutes?: number, selected?: string) =>
    listExteriorSessions(sessions, { idleMinutes, selected: sessions.find(it => it.sessionData.id === selected) });

  expect(getIds(list(30).activeExteriorSessions)).toEqual(['fresh']);
  expect(getIds(list(30, 'idle').activeExteriorSessions)).toEqual(['fresh', 'idle']);
  expect(getIds(list(0).activeExteriorSessions)).toEqual(['fresh', 'idle', 'unknown']);
  expect(getIds(list(30).completedExteriorSessions)).toEqual(['done']);
});

test.each([
  ['washed, nothing bought', { statusId: WashComplete }, true],
  ['in the queue, nothing bought', { statusId: InQueue }, false],
  ['in the queue, service bought', { statusId: InQueue, interiorActivityId: 'a' }, true],
  ['service begun', { statusId: WashComplete, interiorActivityId: 'a', interiorServiceStatusId: Pending }, false],
])('whether a car can go inside: %s', (_, data, expected) => {
  const { washCompleteExteriorSessionEligibleForInteriorActions: eligible } = listExteriorSessions(
    [sessionForTests({ interiorServiceStatusId: None, ...data })],
    {},
  );
  expect(eligible.length > 0).toBe(expected);
});
