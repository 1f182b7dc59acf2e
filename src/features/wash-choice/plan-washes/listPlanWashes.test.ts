import { createData } from '@sandbox/data/createData';
import { describeOffers } from '@sandbox/washes/offers';
import { listPlanWashes } from './listPlanWashes';

const WASHES = describeOffers(createData(), 'site-6');

test.each([
  ['its namesake, and what costs no more', 'Shine', ['Shine', 'Bright']],
  // Costs less than Gloss, but has another machine.
  ['nothing of another kind', 'Gloss', ['Gloss', 'Bright', 'Shine']],
  ['nothing that is known here where no wash has its name', 'Shine Unlimited', []],
])('a plan pays for %s', (_, name, expected) => {
  const ids = listPlanWashes({ name }, WASHES);
  expect(ids.map(id => WASHES.find(wash => wash.id === id)?.name)).toEqual(expected);
});
