import type { SandboxAccount, SandboxUser, SandboxVehicle } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { post, type Resource } from '@sandbox/resources/Resource';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { describeUser } from './describeUser';

/** Staff look for a customer at the lane by what they see of them, or by what they're told. */
export const userLookup: Resource = [
  post('attendant/user-lookup/lookup-users-by-user-info', { search: 'text' }, ({ data, body }) =>
    data.users
      .filter(({ name, email__c, phone_number__c }) =>
        [name, email__c, phone_number__c].some(text => contains(text, body.search.trim())),
      )
      .map(user => describeFound(data, user)),
  ),

  post(
    'attendant/user-lookup/lookup-users-by-license-plate',
    { 'licensePlateState?': 'text', licensePlateNumber: 'text', exactMatch: 'flag' },
    ({ data, body: { licensePlateState, licensePlateNumber, exactMatch } }) =>
      findVehicles(data, ({ license_plate_state, license_plate_number }) =>
        exactMatch
          ? license_plate_state === licensePlateState && isSame(license_plate_number, licensePlateNumber)
          : contains(license_plate_number, licensePlateNumber),
      ).map(({ user, account, vehicle }) => ({
        ...describeFound(data, user, account, vehicle),
        license_plate_state: vehicle.license_plate_state,
        license_plate_number: vehicle.license_plate_number,
      })),
  ),

  post('attendant/user-lookup/lookup-users-by-vin', { vin: 'text' }, ({ data, body }) =>
    findVehicles(data, ({ vin }) => contains(vin, body.vin)).map(({ user, account, vehicle }) => ({
      ...describeFound(data, user, account, vehicle),
      vehicle_vin: vehicle.vin,
    })),
  ),

  post('attendant/user-lookup/lookup-users-by-rfid', { rfid: 'text' }, ({ data, body }) =>
    findVehicles(data, ({ rfid }) => contains(rfid, body.rfid)).map(({ user, account, vehicle }) => ({
      ...describeFound(data, user, account, vehicle),
      vehicle_rfid: vehicle.rfid,
    })),
  ),

  post('attendant/user-lookup/find-user-by-license-plate', { plateNumber: 'text' }, ({ data, body }) =>
    findOwner(data, ({ license_plate_number }) => isSame(license_plate_number, body.plateNumber)),
  ),
  post('attendant/user-lookup/find-user-by-vin', { vin: 'text' }, ({ data, body }) =>
    findOwner(data, ({ vin }) => isSame(vin, body.vin)),
  ),
  post('attendant/user-lookup/find-user-by-rfid', { rfid: 'text' }, ({ data, body }) =>
    findOwner(data, ({ rfid }) => isSame(rfid, body.rfid)),
  ),
];

type VehicleTest = (vehicle: SandboxVehicle) => boolean;

/** With those who hold the accounts. */
function findVehicles({ accounts, users }: SandboxData, isWanted: VehicleTest) {
  return accounts.flatMap(account =>
    users
      .filter(({ external_id__c }) => external_id__c === account.holderId)
      .flatMap(user => account.vehicles.filter(isWanted).map(vehicle => ({ user, account, vehicle }))),
  );
}

function findOwner(data: SandboxData, isWanted: VehicleTest) {
  const [found] = findVehicles(data, isWanted);
  return (
    found && {
      vehicle: { vehicleId: found.vehicle.vehicleId },
      zudUserContext: describeUser(data, found.user, found.account),
    }
  );
}

function describeFound(
  { tables }: SandboxData,
  { external_id__c, name, email__c, phone_number__c }: SandboxUser,
  account?: SandboxAccount,
  vehicle?: SandboxVehicle,
): UserLookupResult {
  return {
    external_id__c,
    name,
    email__c,
    phone_number__c,
    phone_number_blocked: !!tables.blockedPhoneNumbers?.some(({ phone_number }) => phone_number === phone_number__c),
    ...(account && { account_id: account.external_id__c }),
    ...(vehicle && { vehicle_id: vehicle.vehicleId }),
  };
}

const contains = (text: string | null | undefined, part: string) => !!text?.toLowerCase().includes(part.toLowerCase());

const isSame = (one: string | null | undefined, other: string) => one?.toLowerCase() === other.toLowerCase();
