import { EAccountApproach } from '@/common';
import {
  type AccountContextRecord,
  type ApiOptions,
  createDynamicErrorHandler,
  ErrorUtility,
  useAccountsApi,
  useBrandingContext,
  useVehicleApi,
  type VehicleRecord,
} from '@/core';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';
import { isSamePlate } from './add/findNewVehicle';
import { findAddedSkippedVehicle, findAddedVehicle } from './findAddedVehicle';
import { getIsSkippedVehicle } from './getIsSkippedVehicle';
import { useChangeVehicles } from './useChangeVehicles';
import { toNewVehicle } from './vehicleRequests';

export type LicensePlate = Pick<VehicleRecord, 'license_plate_state' | 'license_plate_number'>;

/** Adds vehicles of which nothing is known but a plate or a tag, or not even that. */
export function useAddVehicleByAccountId() {
  const accounts = useAccountsApi();
  const vehicles = useVehicleApi();
  const changeVehicles = useChangeVehicles();
  const { info } = useBrandingContext();
  const { currentPosIntegrationId } = useCurrentLocationIntegration();
  const isChargePerVehicle = info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti;

  const addMigratedVehicle = (
    vehicleId: number,
    licensePlateState?: string | null,
    licensePlateNumber?: string | null,
    inNameOf?: ApiOptions,
  ) => vehicles.post('add-migrated-vehicle', { vehicleId, licensePlateState, licensePlateNumber }, inNameOf);

  /** The server only lets people add vehicles to accounts of their own: for others it's done in their name. */
  const addVehicleByLicensePlate = async (
    { accountId, ...plate }: LicensePlate & { accountId: string; is_temp_tag?: boolean | null },
    inNameOf?: ApiOptions,
  ) => {
    const { license_plate_state, license_plate_number } = plate;
    const vehicle = toNewVehicle({ ...plate, vin: null });
    const handleError = createDynamicErrorHandler('ADD_VEHICLE_ERROR', () => ({
      licensePlate: `${license_plate_state}-${license_plate_number}`,
    }));
    const accountContext = await changeVehicles(
      accountId,
      () =>
        accounts.post(
          'add-vehicles',
          { accountId, modification: { vehicles: [vehicle] } },
          { handleError, ...inNameOf },
        ),
      present => present.some(known => isSamePlate(known, vehicle)),
      inNameOf,
    );

    if (isChargePerVehicle) {
      const added = findAddedVehicle(
        accountContext,
        known =>
          known.license_plate_number === license_plate_number && known.license_plate_state === license_plate_state,
      );
      if (added) await addMigratedVehicle(added.vehicleId, license_plate_state, license_plate_number, inNameOf);
    }
    return accountContext;
  };

  const addSkippedVehicle = async (
    accountId: string,
    licensePlateState?: string | null,
    licensePlateNumber?: string | null,
    doesNotHaveLicensePlate = false,
  ) => {
    const plate = { license_plate_state: licensePlateState ?? null, license_plate_number: licensePlateNumber ?? null };
    const vehicle = toNewVehicle({ ...plate, vin: null }, { doesNotHaveLicensePlate });
    const licensePlate =
      licensePlateState && licensePlateNumber ? `${licensePlateState}-${licensePlateNumber}` : 'skipped';
    const handleError = createDynamicErrorHandler('ADD_SKIPPED_VEHICLE_ERROR', () => ({ licensePlate }));
    const accountContext = await changeVehicles(
      accountId,
      () => accounts.post('add-vehicles', { accountId, modification: { vehicles: [vehicle] } }, { handleError }),
      present =>
        // A tag is only given to a vehicle that is surely the new one.
        !doesNotHaveLicensePlate &&
        present.some(known => getIsSkippedVehicle(known.vif_id, known.subscription_id) && isSamePlate(known, vehicle)),
    );

    const added = isChargePerVehicle && findAddedSkippedVehicle(accountContext);
    if (added) await addMigratedVehicle(added.vehicleId);
    return accountContext;
  };

  const setVehicleRfid = (accountId: string, vehicleId: number, rfid: string) =>
    accounts.post<AccountContextRecord>(
      'set-vehicle-rfid',
      {
        accountId,
        modification: {
          integrationId:
            currentPosIntegrationId ?? ErrorUtility.throwError('No integration found for your current location.'),
          vehicleId,
          rfid,
        },
      },
      { handleError: createDynamicErrorHandler('RFID_SAVE_ERROR', () => ({ vehicleId, rfid })) },
    );

  /** When the tag can't be given, the vehicle stays on the account. */
  const addVehicleNoPlateRfidOnly = async ({ accountId, rfid_number }: { accountId: string; rfid_number: string }) => {
    const added = findAddedSkippedVehicle(await addSkippedVehicle(accountId, null, null, true));
    if (!added || currentPosIntegrationId === null) {
      return ErrorUtility.throwError('Failed to add skipped vehicle for RFID assignment');
    }
    return setVehicleRfid(accountId, added.vehicleId, rfid_number);
  };

  return { addVehicleByLicensePlate, addSkippedVehicle, addVehicleNoPlateRfidOnly, addMigratedVehicle, setVehicleRfid };
}
