import { createPositionFix } from './createPositionFix';
import { LocationsService } from './LocationsService';
import { mapLocationWithDistance } from './mapLocationWithDistance';

const site = { id: 1, external_id__c: 'site-1', name: 'North', radius__c: 3280.84 };

test.each([
  ['on the edge of its radius', { distanceToUser: 1000 }, true],
  ['beyond it', { distanceToUser: 1000.1 }, false],
  ['at an unknown distance', {}, false],
  ['of a site without a radius', { distanceToUser: 0, radius__c: null }, false],
])('a user %s', (_, more, expected) => {
  expect(LocationsService.isActiveLocationInRadius({ ...site, ...more }, false)).toBe(expected);
});

test('the nearest site comes first, those without coordinates last, and equals by name', () => {
  const at = (name: string, latitude?: number) => ({
    ...site,
    name,
    geolocation__latitude__s: latitude,
    geolocation__longitude__s: latitude && 10,
  });
  const sites = [at('nowhere'), at('far', 52), at('b', 51), at('B', 51), at('Nowhere')];
  const names = mapLocationWithDistance(sites, createPositionFix({ latitude: 50, longitude: 10 })).map(s => s.name);
  expect(names).toEqual(['B', 'b', 'far', 'Nowhere', 'nowhere']);
  expect(mapLocationWithDistance(sites, undefined, 2).map(s => s.name)).toEqual(['B', 'Nowhere']);
});
