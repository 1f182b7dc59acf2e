import { sessionForTests } from '@/attendant/sessions/sessionForTests';
import { ACTIVE_EXTERIOR_STATUS_IDS, ETunnelSessionStatusId } from '@/common';
import { mergeSessions } from './mergeSessions';

const { Abandoned, AtGate, InQueue, WashComplete } = ETunnelSessionStatusId;

const at = (id: string, second: number, statusId = InQueue) =>
  sessionForTests({ id, statusId, lastUpdated: `2026-06-01T10:00:0${second}.000Z` });
const list = (sessions: ReturnType<typeof mergeSessions>) =>
  sessions.map(({ sessionData, lastUpdated }) => `${sessionData.id}@${lastUpdated.slice(18, 19)}`);

test.each([
  ['a later copy takes the place of the one before', [at('1', 5), at('2', 5)], ['1@5', '2@5']],
  ['an earlier one and one of the same moment do not', [at('1', 1), at('2', 2)], ['1@2', '2@2']],
  ['a car that comes stands behind the others', [at('3', 1)], ['1@2', '2@2', '3@1']],
  ['a copy without a time changes nothing', [sessionForTests({ id: '1', lastUpdated: '' })], ['1@2', '2@2']],
])('%s', (_, answer, expected) => expect(list(mergeSessions([at('1', 2), at('2', 2)], answer))).toEqual(expected));

test('whoever an answer lacks has left, unless they are of another status or came after the question', () => {
  const gone = at('gone', 1, AtGate);
  const washed = at('washed', 1, WashComplete);
  const abandoned = at('abandoned', 1, Abandoned);
  const moved = at('moved', 1);
  const listedBefore = [gone, washed, abandoned, moved];
  const listed = [gone, washed, abandoned, at('moved', 2), at('new', 2)];

  const merged = mergeSessions(listed, [], { statusIds: ACTIVE_EXTERIOR_STATUS_IDS, listedBefore });

  expect(list(merged)).toEqual(['washed@1', 'abandoned@1', 'moved@2', 'new@2']);
});
