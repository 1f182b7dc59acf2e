import { createVehicle, type SandboxVehicle } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { Refusal } from '@sandbox/resources/Refusal';
import type { Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';
import { changeAccount, findVehicle } from './changeAccount';

/** An account's name and its vehicles. */
export const accountChanges: Resource = [
  changeAccount('update-account', { 'name?': 'text' }, ({ account, modification }) => {
    account.name = modification.name ?? null;
  }),

  changeAccount(
    'add-vehicles',
    {
      vehicles: [
        {
          'license_plate_state?': 'text',
          'license_plate_number?': 'text',
          vif_id: 'number',
          color_id: 'number',
          'vehicleData?': 'anything',
          is_temp_tag: 'flag',
          'vin?': 'text',
          does_not_have_license_plate: 'flag',
        },
      ],
    },
    ({ data, account, modification }) => {
      for (const { license_plate_number, vif_id, color_id, vehicleData: _, ...more } of modification.vehicles) {
        refuseKnownPlate(data, license_plate_number, more.license_plate_state);
        const vehicleId =
          Math.max(...data.accounts.flatMap(({ vehicles }) => vehicles.map(known => known.vehicleId))) + 1;
        const vehicle = createVehicle(vehicleId, license_plate_number ?? null, vif_id, color_id);
        account.vehicles.push(Object.assign(vehicle, more));
      }
    },
  ),

  changeAccount(
    'modify-vehicle',
    {
      vehicle: {
        id: 'number',
        'license_plate_state?': 'text',
        'license_plate_number?': 'text',
        'vif_id?': 'number',
        'color_id?': 'number',
        'vin?': 'text',
      },
      ignoreTransferDate: 'flag',
    },
    ({ data, account, modification }) => {
      const { id, ...changes } = modification.vehicle;
      const vehicle = findVehicle(account, id);
      refuseKnownPlate(data, changes.license_plate_number, changes.license_plate_state, vehicle);
      Object.assign(vehicle, changes, { last_modified: new Date().toISOString() });
    },
  ),

  changeAccount('remove-vehicles', { vehicleIds: ['number'] }, ({ account, modification: { vehicleIds } }) => {
    if (vehicleIds.some(id => findVehicle(account, id).subscription)) {
      throw new Refusal(
        EErrorId.VehicleCantRemoveVehicleWithSubscription,
        'A vehicle with a membership cannot be removed.',
      );
    }
    account.vehicles = account.vehicles.filter(({ vehicleId }) => !vehicleIds.includes(vehicleId));
  }),

  changeAccount(
    'set-vehicle-rfid',
    { integrationId: 'number', vehicleId: 'number', rfid: 'text' },
    ({ data, account, modification: { integrationId, vehicleId, rfid } }) => {
      if (
        data.accounts.some(({ vehicles }) =>
          vehicles.some(other => other.rfid === rfid && other.vehicleId !== vehicleId),
        )
      ) {
        throw new Refusal(EErrorId.VehicleDuplicateRfid, 'This tag belongs to another vehicle.');
      }
      Object.assign(findVehicle(account, vehicleId), { rfid, rfid_integration_id: integrationId });
    },
  ),
];

function refuseKnownPlate(
  { accounts }: SandboxData,
  plate?: string | null,
  state?: string | null,
  own?: SandboxVehicle,
) {
  const isKnown = accounts.some(({ vehicles }) =>
    vehicles.some(
      vehicle => vehicle !== own && vehicle.license_plate_number === plate && vehicle.license_plate_state === state,
    ),
  );
  if (plate && isKnown) {
    throw new Refusal(EErrorId.VehicleDuplicateLicensePlate, `The plate ${state}-${plate} belongs to another vehicle.`);
  }
}
