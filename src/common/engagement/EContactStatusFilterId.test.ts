import {
  EAudienceFilter,
  EContactStatusFilterId,
  mapAudienceFiltersToContactStatusFilter,
  mapContactStatusFilterToAudienceFilters,
} from './EContactStatusFilterId';

test.each([1, 2, 3, 4, 5, 6, 7])('status filter %d survives the way through its audience filters', id => {
  expect(mapAudienceFiltersToContactStatusFilter(mapContactStatusFilterToAudienceFilters(id))).toBe(id);
});

test.each([
  ['order and repetition', ['Non App User', 'App User Member', 'Non App User'], 5],
  ['unknown filters', ['app user member', 'App User Non-Member'], 4],
])('%s make no difference', (_, filters, id) => expect(mapAudienceFiltersToContactStatusFilter(filters)).toBe(id));

test('no known filter means everyone', () => {
  expect(mapAudienceFiltersToContactStatusFilter(['app user member'])).toBe(EContactStatusFilterId.Everyone);
});

test('an unknown status filter has no audience filters', () => {
  expect(mapContactStatusFilterToAudienceFilters(8)).toEqual([]);
});

test("changing an answer doesn't change the next", () => {
  mapContactStatusFilterToAudienceFilters(EContactStatusFilterId.NonAppUser).push(EAudienceFilter.AppUserMember);
  expect(mapContactStatusFilterToAudienceFilters(EContactStatusFilterId.NonAppUser)).toEqual(['Non App User']);
});
