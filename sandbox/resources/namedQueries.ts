import type { DynamicQuery } from '@/common';
import { Refusal } from './Refusal';
import { post, type Resource } from './Resource';
import { runQuery } from './runQuery';

/** Reads of single tables: rows, or only their number. */
export const namedQueries: Resource = [
  post(
    'anonymous/dynamic/query/:table',
    {
      'alias?': 'text',
      'columns?': ['text'],
      'joins?': 'anything',
      'condition?': 'anything',
      'orderBys?': 'anything',
      'limit?': 'number',
      count: 'flag',
    },
    ({ data, params: { table = '' }, body: { count, ...query } }) => {
      const rows = data.tables[table];
      if (!rows) throw new Refusal('NOT_FOUND', `There is no table "${table}" to query.`, 404);

      const found = runQuery(rows, query as DynamicQuery);
      return count ? found.length : found;
    },
  ),
];
