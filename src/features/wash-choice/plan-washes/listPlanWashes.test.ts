import { createData } from '@sandbox/data/createData';
import { describeOffers } from '@sandbox/washes/offers';
import { listPlanWashes } from './listPlanWashes';

const WASHES = describeOffers(createData(), 'site-6');

test.each([
  ["the plan's namesake, whatever leads to it", 'Shine', ['Gloss'], ['Shine', 'Bright']],
  ['else the best of those that lead to it', 'Shine Unlimited', ['Bright', 'Shine'], ['Shine', 'Bright']],
  ['nothing where none does', 'Shine Unlimited', [], []],
  // Costs less than Gloss, but has another machine.
  ['nothing of another kind', 'Gloss', [], ['Gloss', 'Bright', 'Shine']],
])('a plan pays for %s', (_, name, leading, expected) => {
  const mappings = WASHES.filter(wash => leading.includes(wash.name)).map(wash => ({
    wash_type_id: wash.external_id__c,
    product_id: 9,
  }));
  const ids = listPlanWashes({ id: 9, name }, WASHES, mappings);
  expect(ids.map(id => WASHES.find(wash => wash.id === id)?.name)).toEqual(expected);
});
