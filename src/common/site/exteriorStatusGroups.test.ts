import { ETunnelSessionStatusId } from './ETunnelSessionStatusId';
import {
  ABANDONED_EXTERIOR_STATUS_IDS,
  ACTIVE_EXTERIOR_STATUS_IDS,
  COMPLETED_EXTERIOR_STATUS_IDS,
} from './exteriorStatusGroups';

test('every exterior status lies in exactly one group', () => {
  const grouped = [...ACTIVE_EXTERIOR_STATUS_IDS, ...COMPLETED_EXTERIOR_STATUS_IDS, ...ABANDONED_EXTERIOR_STATUS_IDS];
  const all = Object.values(ETunnelSessionStatusId).filter(value => typeof value === 'number');
  expect(grouped.sort()).toEqual(all.sort());
});
