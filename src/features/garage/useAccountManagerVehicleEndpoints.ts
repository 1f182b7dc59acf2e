import { type AccountContextRecord, assert, createDynamicErrorHandler, useAccountsApi } from '@/core';
import { useGetColors } from '@/features/vehicle-form/useGetColors';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { isSamePlate } from './add/findNewVehicle';
import { type LicensePlate, useAddVehicleByAccountId } from './useAddVehicleByAccountId';
import { useChangeVehicles } from './useChangeVehicles';
import { NO_COLOR, toChangedVehicle, toNewVehicle } from './vehicleRequests';

/** Adds, changes and removes the vehicles of an account. Each call answers the account as it is afterwards. */
export function useAccountManagerVehicleEndpoints() {
  const { post } = useAccountsApi();
  const changeVehicles = useChangeVehicles();
  const getColors = useGetColors();
  const { addVehicleByLicensePlate, addSkippedVehicle, addVehicleNoPlateRfidOnly, setVehicleRfid } =
    useAddVehicleByAccountId();

  const addVehicle = async (
    accountId: string,
    values: VehicleFormValues,
    vehicleData?: unknown,
    doesNotHaveLicensePlate = false,
  ) => {
    if (!('color' in values)) {
      const { rfid_number } = values;
      return rfid_number && doesNotHaveLicensePlate
        ? addVehicleNoPlateRfidOnly({ accountId, rfid_number })
        : addVehicleByLicensePlate({ accountId, ...values });
    }

    const color = await getColors(values);
    const vehicle = { ...toNewVehicle(values, { color, doesNotHaveLicensePlate }), vehicleData };
    return changeVehicles(
      accountId,
      () =>
        post(
          'add-vehicles',
          { accountId, modification: { vehicles: [vehicle] } },
          { handleError: createVehicleErrorHandler('ADD_VEHICLE_ERROR', vehicle) },
        ),
      vehicles => Boolean(vehicle.license_plate_number) && vehicles.some(known => isSamePlate(known, vehicle)),
    );
  };

  /** Without a year the vehicle loses its details. */
  const modifyVehicle = async (
    accountId: string,
    vehicleId: number,
    values: VehicleFormValues,
    ignoreTransferDate = false,
  ) => {
    const color = values.year ? await getColors(values) : NO_COLOR;
    assert(color, 'A vehicle with a year needs a colour.');

    const vehicle = toChangedVehicle(vehicleId, values, color);
    return post<AccountContextRecord>(
      'modify-vehicle',
      { accountId, modification: { vehicle, ignoreTransferDate } },
      { handleError: createVehicleErrorHandler('MODIFY_VEHICLE_ERROR', vehicle) },
    );
  };

  const modifyVehicleLicensePlateOnly = (
    accountId: string,
    vehicleId: number,
    values: LicensePlate & Pick<VehicleFormValues, 'vin'>,
    ignoreTransferDate = false,
  ) => {
    const vehicle = toChangedVehicle(vehicleId, values);
    return post<AccountContextRecord>(
      'modify-vehicle',
      { accountId, modification: { vehicle, ignoreTransferDate } },
      { handleError: createVehicleErrorHandler('MODIFY_VEHICLE_LP_ERROR', vehicle) },
    );
  };

  /** For a vehicle without a plate: it's known by its tag from then on. */
  const modifyVehicleNoPlateRfidOnly = async (accountId: string, vehicleId: number, rfid: string) => {
    const tagged = await setVehicleRfid(accountId, vehicleId, rfid);
    const { vehicle } = tagged.accountVehicles.find(known => known.vehicleId === vehicleId) ?? {};
    return vehicle?.license_plate_number ? modifyVehicleLicensePlateOnly(accountId, vehicleId, NO_PLATE) : tagged;
  };

  const removeVehicle = (accountId: string, vehicleId: number) =>
    changeVehicles(
      accountId,
      () => post('remove-vehicles', { accountId, modification: { vehicleIds: [vehicleId] } }),
      vehicles => vehicles.every(({ id }) => id !== vehicleId),
    );

  return {
    addVehicle,
    addVehicleByLicensePlate,
    addSkippedVehicle,
    addVehicleNoPlateRfidOnly,
    modifyVehicle,
    modifyVehicleLicensePlateOnly,
    modifyVehicleNoPlateRfidOnly,
    removeVehicle,
  };
}

const NO_PLATE = { license_plate_state: null, license_plate_number: null };

function createVehicleErrorHandler(key: string, vehicle: LicensePlate & { id?: number }) {
  return createDynamicErrorHandler(key, () => ({
    vehicleId: vehicle.id,
    licensePlate: `${vehicle.license_plate_state}-${vehicle.license_plate_number}`,
  }));
}
