import { listCodes, listPrepaidPurchases } from '@sandbox/billing/prepaidPurchases';
import { listCashDrawers, listCashSafes, listKiosks } from '@sandbox/cash/cashDevices';
import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxPosPlan } from '@sandbox/data/posCustomers';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { listActivityRows } from '@sandbox/washes/activityRows';
import { type DynamicQuery, EFindPosPlanResultFailReason } from '@/common';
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
      const rows = LISTS[table]?.(data) ?? data.tables[table];
      if (!rows) throw new Refusal('NOT_FOUND', `There is no table "${table}" to query.`, 404);

      const found = runQuery(rows, query as DynamicQuery);
      return count ? found.length : found;
    },
  ),
];

/** Tables that are put together from what the sandbox knows. */
const LISTS: Record<string, (data: SandboxData) => Record<string, unknown>[]> = {
  vehicles: listVehicles,
  users: listUsers,
  prepaidPurchaseDetail: listPrepaidPurchases,
  prepaidRecipientDetail: listCodes,
  lanes: listLanes,
  mobileUserActivity: listActivityRows,
  merchandise: ({ merchandise }) => merchandise,
  kiosks: listKiosks,
  reports: ({ staffReports }) => staffReports,
  cashDrawer: listCashDrawers,
  cashSafe: listCashSafes,
  transaction: ({ charges }) =>
    charges.map(({ invoiceId, cash }) => ({
      stripe_invoice_id: invoiceId,
      cash_received: cash?.cashReceivedCents ?? null,
      cash_change: cash?.changeReceivedCents ?? null,
    })),
  contact: listContacts,
  integrationVehicles: ({ integrationVehicles }) =>
    integrationVehicles.map(({ vehicleId, ...known }) => ({ ...known, vehicle_id: vehicleId })),
  integrationAccounts: ({ integrationAccounts }) => integrationAccounts,
  vehicleRfids: listTags,
  posPlansImported: ({ posCustomers }) =>
    posCustomers.flatMap(({ posPlans }) => posPlans.map(({ id, rfid }) => ({ id: String(id), rfid }))),
  locationWashTypes: ({ washTypes }) => washTypes.flatMap(({ locationWashTypes }) => locationWashTypes),
};

/** With the gate that stands in each. */
function listLanes({ sites, laneGates }: SandboxData) {
  return sites.flatMap(({ external_id__c: location_id, lanes }) =>
    (lanes ?? []).map(lane => ({
      ...lane,
      location_id,
      name: lane.display_name,
      gate_id: laneGates.find(({ laneId }) => laneId === lane.id)?.id ?? null,
    })),
  );
}

/** Customers whom a site knows without an account have no more than a phone. */
function listContacts({ contactPhones }: SandboxData) {
  return Object.entries(contactPhones).map(([id, phone_number]) => ({
    id,
    contactPhoneNumbers: [{ phone_number, is_primary: true }],
  }));
}

function listTags({ accounts }: SandboxData) {
  return accounts
    .flatMap(({ vehicles }) => vehicles)
    .filter(({ rfid }) => rfid)
    .map(({ vehicleId, rfid }) => ({ id: vehicleId, vehicle_id: String(vehicleId), rfid }));
}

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

/** With the plans of the earlier point-of-sale system that they have brought along, and those of the same member. */
function listUsers({ users, posCustomers }: SandboxData) {
  return users.map(({ id, external_id__c, name, email__c, phone_number__c }) => ({
    id,
    external_id__c,
    contact: {
      name,
      email: email__c,
      is_deleted: false,
      contactPhoneNumbers: phone_number__c ? [{ phone_number: phone_number__c, is_primary: true }] : [],
    },
    posPlansMigrated: posCustomers.flatMap(({ pos_customer_id, posPlans }) => {
      const posCustomer = { pos_customer_id, posPlans: posPlans.map(describePosPlan) };
      return posPlans
        .filter(({ migratedBy }) => migratedBy === external_id__c)
        .map(({ pos_plan_id }) => ({ zud_user_id: id, posPlan: { pos_plan_id, posCustomer } }));
    }),
  }));
}

function describePosPlan({ obstacle, migratedBy, ...plan }: SandboxPosPlan) {
  const canceled = obstacle === EFindPosPlanResultFailReason.Canceled;
  return { ...plan, canceled, posMigrated: migratedBy ? { id: plan.id } : null };
}
