import { sessionForTests } from '@/attendant/sessions/sessionForTests';
import { EInteriorServiceTunnelSessionStatusId, EMobileUserActivityStatusId, ETunnelSessionStatusId } from '@/common';
import {
  getShowBailOut,
  getShowPurchaseInterior,
  getShowRemoveInteriorSession,
  getShowRewash,
  getShowSelectAWash,
  getShowStartNewSession,
} from './showRules';

const { Abandoned, AtGate, BailedOut, Finished, InQueue, WashComplete } = ETunnelSessionStatusId;
const { Finished: Washed, Paid } = EMobileUserActivityStatusId;
const { AtLoadingBelt, InProgress, Removed } = EInteriorServiceTunnelSessionStatusId;

type Offered = 'wash' | 'bailOut' | 'rewash' | 'newSession' | 'interior';

test.each<[string, Parameters<typeof sessionForTests>[0], Offered[]]>([
  ['that waits for a wash', { statusId: AtGate }, ['wash', 'bailOut']],
  [
    'that has paid',
    { statusId: AtGate, activityId: 'a', activityStatusId: Paid },
    ['bailOut', 'newSession', 'interior'],
  ],
  ['that is being washed', { statusId: InQueue, activityId: 'a', activityStatusId: Paid }, ['bailOut', 'interior']],
  [
    'that was just washed',
    { statusId: WashComplete, activityId: 'a', activityStatusId: Washed, statusModified: ago(10, 59) },
    ['rewash', 'newSession', 'interior'],
  ],
  [
    'that was washed longer ago',
    { statusId: Finished, activityId: 'a', activityStatusId: Washed, statusModified: ago(11) },
    ['interior'],
  ],
  ['that has left the line', { statusId: BailedOut }, []],
  ['that has driven off without a wash', { statusId: Abandoned }, ['wash', 'bailOut']],
  [
    'whose interior service was taken back',
    { statusId: InQueue, activityId: 'a', activityStatusId: Paid, interiorServiceStatusId: Removed },
    ['bailOut'],
  ],
])('a car %s', (_, more, expected) => {
  const session = sessionForTests(more);
  const { activityStatusId } = session.sessionData;
  const offers: Record<Offered, boolean> = {
    wash: getShowSelectAWash(session),
    bailOut: getShowBailOut(false, session, activityStatusId),
    rewash: getShowRewash(false, session, activityStatusId, 10),
    newSession: getShowStartNewSession(false, session),
    interior: getShowPurchaseInterior(false, session, true, true),
  };
  expect(Object.entries(offers).flatMap(([name, isOffered]) => (isOffered ? name : []))).toEqual(expected);
});

test('a car at the belt can be taken off it until its cleaning is done', () => {
  const atBelt = sessionForTests({ interiorServiceStatusId: AtLoadingBelt });
  expect(getShowRemoveInteriorSession(true, atBelt, 'Pending')).toBe(true);
  expect(
    getShowRemoveInteriorSession(true, sessionForTests({ interiorServiceStatusId: InProgress }), 'Completed'),
  ).toBe(false);
});

function ago(minutes: number, seconds = 0) {
  return new Date(Date.now() - (60 * minutes + seconds) * 1000).toISOString();
}
