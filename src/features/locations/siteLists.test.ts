import { createSites } from '@sandbox/data/sites';
import { getDisplayDistance } from './getDisplayDistance';
import type { SiteWithDistance } from './Site';
import { _getDefaultRegion, _reorderLocations, findMarkers } from './siteMap';
import { sortAndTakeLocations } from './useSortAndTakeLocations';

const SITES: SiteWithDistance[] = createSites();
const [CAPITOL_EAST, MONONA, HILLDALE] = SITES;
const idsOf = (sites: SiteWithDistance[]) => sites.map(({ id }) => id);

test.each([
  [100, '328 ft'],
  [160.9, '528 ft'],
  [161, '0.1 mi'],
  [2500, '1.6 mi'],
])('%d m reads "%s"', (meters, text) => expect(getDisplayDistance(meters)).toBe(text));

describe('the sites of a list', () => {
  const named = (id: number, name: string | null, internal_name__c?: string) =>
    ({ ...SITES[0], id, name, internal_name__c }) as SiteWithDistance;
  const sites = [named(1, 'ash'), named(2, 'Zion'), named(3, null, 'Birch'), named(4, 'Cedar'), named(5, 'Cedar')];

  test.each([
    ['come as they are, nearest first', {}, undefined, [1, 2, 3, 4, 5]],
    ['are all of them when none are to be taken', { take: 0 }, undefined, [1, 2, 3, 4, 5]],
    ['go by name when asked', { sortMode: 'ALPHABETICAL' }, undefined, [3, 4, 5, 2, 1]],
    ['have that of the user before the others', { sortMode: 'ALPHABETICAL', take: 3 }, 2, [2, 3, 4]],
    ['stay without the user when theirs is not among them', { sortMode: 'ALPHABETICAL' }, 9, [3, 4, 5, 2, 1]],
  ])('%s', (_, options, currentId, expected) => {
    expect(idsOf(sortAndTakeLocations(sites, options, currentId))).toEqual(expected);
  });
});

describe('the map', () => {
  const region = { latitude: 43, longitude: -89, latitudeDelta: 0.5, longitudeDelta: 0.25 };
  const at = (latitude: number | null, longitude: number) =>
    ({ ...CAPITOL_EAST, geolocation__latitude__s: latitude, geolocation__longitude__s: longitude }) as SiteWithDistance;

  test.each([
    ['on the edge of the area', at(43.5, -88.75), 1],
    ['beyond it', at(43.5, -88.7), 0],
    ['of unknown place', at(null, -89), 0],
  ])('marks a site %s: %#', (_, site, count) => expect(findMarkers([site], region)).toHaveLength(count));

  test('marks no more than the first thirty', () => {
    expect(findMarkers(Array(40).fill(at(43, -89)), region)).toHaveLength(30);
  });

  test('puts the sites nearest to a place first, and those of unknown place last', () => {
    const sites = [at(null, 0), CAPITOL_EAST, HILLDALE, MONONA] as SiteWithDistance[];
    const sorted = _reorderLocations({ latitude: 43.05, longitude: -89.32 }, sites);
    expect(sorted).toEqual([MONONA, CAPITOL_EAST, HILLDALE, sites[0]]);
  });

  test.each([
    ['the user', SITES, { latitude: 1, longitude: 2 }, { latitude: 1, longitude: 2 }],
    ['the first site', SITES, undefined, { latitude: 43.1012, longitude: -89.3521 }],
    ['nowhere', [], undefined, { latitude: 0, longitude: 0 }],
  ])('opens at %s', (_, sites, user, expected) => expect(_getDefaultRegion(sites, user)).toMatchObject(expected));
});
