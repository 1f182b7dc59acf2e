import type { SandboxData } from '@sandbox/data/createData';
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
      const rows = table === 'vehicles' ? listVehicles(data) : data.tables[table];
      if (!rows) throw new Refusal('NOT_FOUND', `There is no table "${table}" to query.`, 404);

      const found = runQuery(rows, query as DynamicQuery);
      return count ? found.length : found;
    },
  ),
];

/** With their tags, as the platform and the sites' earlier systems know them. */
function listVehicles({ accounts, integrationVehicles }: SandboxData) {
  return accounts
    .flatMap(({ vehicles }) => vehicles)
    .map(({ vehicleId, rfid, rfid_integration_id: integration_id, last_modified }) => ({
      id: vehicleId,
      vehicleRfids: rfid ? [{ rfid, integration_id, last_modified }] : [],
      integrationVehicles: integrationVehicles.filter(known => known.vehicleId === vehicleId),
    }));
}
