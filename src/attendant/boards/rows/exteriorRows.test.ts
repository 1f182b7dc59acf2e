import { sessionForTests } from '@/attendant/sessions/sessionForTests';
import { ESecondaryLaneTunnelSessionStatusId, ETunnelSessionStatusId } from '@/common';
import { getActiveRows, getSessionLaneId, groupSessions } from './exteriorRows';

const { AtGate, BailedOut, InQueue, OnSite, PreGate } = ETunnelSessionStatusId;
const { AccessDenied } = ESecondaryLaneTunnelSessionStatusId;

const denied = { secondaryLaneStatusId: AccessDenied, secondaryLaneId: 'second', laneId: 'first' };
const at = (minute: number) => `2026-06-01T10:0${minute}:00.000Z`;

test('each car stands in the first row that fits, in the order of that row', () => {
  const sessions = [
    sessionForTests({ id: 'on site', statusId: OnSite, statusModified: at(5) }),
    sessionForTests({ id: 'longest', statusId: PreGate, statusModified: at(1), ...denied }),
    sessionForTests({ id: 'earlier', statusId: AtGate, statusModified: at(2) }),
    sessionForTests({ id: 'later', statusId: AtGate, statusModified: at(3) }),
    sessionForTests({ id: 'turned away', statusId: InQueue, statusModified: at(1), ...denied }),
    sessionForTests({ id: 'out', statusId: BailedOut }),
  ];
  const list = (showsOnSite: boolean) =>
    groupSessions(getActiveRows(showsOnSite), sessions).map(group => group.sessions.map(it => it.sessionData.id));

  expect(list(true)).toEqual([['longest', 'on site'], ['later', 'earlier', 'turned away'], [], ['out']]);
  expect(list(false)[0]).toEqual(['longest']);
});

test('a car that waits for its secondary lane stands there', () => {
  expect(getSessionLaneId(sessionForTests(denied))).toBe('second');
  expect(getSessionLaneId(sessionForTests({ ...denied, secondaryLaneStatusId: null }))).toBe('first');
});
