import type { DynamicQuery } from '@/common';
import { runQuery } from './runQuery';

const WASHES = [
  wash('Bright', 2, [{ site: 'site-1', is_active: true }]),
  wash('Gloss', 1, [
    { site: 'site-1', is_active: false },
    { site: 'site-2', is_active: true },
  ]),
  wash('Mirror', 3, []),
];

function wash(name: string, ordinal: number, sites: { site: string; is_active: boolean }[]) {
  return { name, ordinal, sites };
}

const atSite = (site: string, alias = 'root_sites'): DynamicQuery['condition'] => ({
  operator: 'AND',
  conditions: [
    { left: { column: 'site', alias }, operator: 'EQ', right: site },
    { left: { column: 'is_active', alias }, operator: 'EQ', right: true },
  ],
});

test.each<[string, DynamicQuery, string[]]>([
  ['all, in order', { orderBys: [{ column: 'ordinal', direction: 'ASC' }] }, ['Gloss', 'Bright', 'Mirror']],
  ['a limit', { orderBys: [{ column: 'ordinal', direction: 'DESC' }], limit: 1 }, ['Mirror']],
  ['a list', { condition: { left: { column: 'name' }, operator: 'IN', right: ['Gloss', 'Matt'] } }, ['Gloss']],
  ['a number as text', { condition: { left: { column: 'ordinal' }, operator: 'EQ', right: '3' } }, ['Mirror']],
  [
    'a part of a text in any case',
    { condition: { left: { column: 'name', transforms: ['LOWERCASE'] }, operator: 'LIKE', right: '%o%' } },
    ['Gloss', 'Mirror'],
  ],
  ['an inner join', { joins: [{ relation: 'sites', type: 'INNER', condition: atSite('site-1') }] }, ['Bright']],
  [
    'what one of the joined rows fulfils',
    {
      joins: [{ relation: 'sites' }],
      condition: { left: { column: 'site', alias: 'root_sites' }, operator: 'EQ', right: 'site-2' },
    },
    ['Gloss'],
  ],
  [
    'an outer join',
    { joins: [{ relation: 'sites', type: 'LEFT', condition: atSite('site-1') }] },
    ['Bright', 'Gloss', 'Mirror'],
  ],
  [
    'an inner query that speaks of the outer row',
    {
      condition: {
        query: {
          alias: 'washes',
          joins: [{ relation: 'sites', type: 'INNER', condition: atSite('site-2', 'washes_sites') }],
          condition: { left: { column: 'name' }, operator: 'EQ', right: { column: 'name', alias: 'root' } },
        },
      },
    },
    ['Gloss'],
  ],
])('%s', (_, query, names) => {
  expect(runQuery(WASHES, query).map(({ name }) => name)).toEqual(names);
});

test('only the columns asked for come back, joined rows too', () => {
  const query: DynamicQuery = { columns: ['name'], joins: [{ relation: 'sites', columns: ['site'] }], limit: 1 };
  expect(runQuery(WASHES, query)).toEqual([{ name: 'Bright', sites: [{ site: 'site-1' }] }]);
});

test('an unknown column is named, and one that could be that of another table', () => {
  expect(() => runQuery(WASHES, { columns: ['nmae'] })).toThrow('Unknown column "nmae"');
  const condition: DynamicQuery['condition'] = { left: { column: 'site' }, operator: 'EQ', right: 'site-1' };
  expect(() => runQuery(WASHES, { joins: [{ relation: 'sites', condition }] })).toThrow('Ambiguous column "site"');
});
