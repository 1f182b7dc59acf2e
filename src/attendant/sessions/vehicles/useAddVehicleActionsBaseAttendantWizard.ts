import { useState } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAccountChange } from '@/attendant/acting-for/useAccountChange';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { type AccountContextRecord, useErrorHandler, type VehicleRecord } from '@/core';
import { useAddVehicle } from '@/features/garage/add/useAddVehicle';
import { useAccountManagerVehicleEndpoints } from '@/features/garage/useAccountManagerVehicleEndpoints';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/** What follows when the customer has the vehicle. It doesn't run for somebody who is no longer served. */
export type VehicleAdded = (vehicle: VehicleRecord) => unknown;

/**
 * Adds and changes vehicles of the customer at the lane. The one that is added is served from then on. Each operation
 * shows its own failure, and never fails itself.
 */
export function useAddVehicleActionsBaseAttendantWizard() {
  const endpoints = useAccountManagerVehicleEndpoints();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { setVehicleId, addedVehicleId, setAddedVehicleId } = useVehicleContextAttendantApp();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const changeAccount = useAccountChange();
  const remember = useStillServed('signup');
  const handleError = useErrorHandler();
  const [loading, setLoading] = useState(false);

  const accountContext = impersonatedUserZudContext?.accountContext;

  const change = (request: (accountId: string) => Promise<AccountContextRecord>) =>
    changeAccount(async () => {
      if (!accountContext) throw new Error('Cannot add vehicle before selecting account');
      return request(accountContext.account.external_id__c);
    });

  const add = useAddVehicle({
    accountContext,
    handleAddVehicle: (values, vehicleData) => change(id => endpoints.addVehicle(id, values, vehicleData)),
    handleAddSkippedVehicle: (state, number, doesNotHaveLicensePlate) =>
      change(id => endpoints.addSkippedVehicle(id, state, number, doesNotHaveLicensePlate)),
    handleAddVehicleLicensePlateOnly: plate =>
      change(accountId => endpoints.addVehicleByLicensePlate({ accountId, ...plate })),
    handleAddVehicleNoPlateRfidOnly: rfid_number =>
      change(accountId => endpoints.addVehicleNoPlateRfidOnly({ accountId, rfid_number })),
    onAddVehicleComplete: async ({ vehicleId }) => setAddedVehicleId(vehicleId),
    onSkippedVehicleExists: async () => {},
  });

  const run = async (action: (isStillServed: () => boolean) => Promise<unknown>) => {
    const isStillServed = remember();
    setLoading(true);
    await action(isStillServed)
      .catch((error: unknown) => handleError(error))
      .finally(() => setLoading(false));
  };

  const settle = (find: () => Promise<VehicleRecord | undefined>, onAdded?: VehicleAdded) =>
    run(async isStillServed => {
      const vehicle = await find();
      if (!isStillServed()) return;
      if (!vehicle) throw new Error(NO_VEHICLE);
      setVehicleId(vehicle.id);
      await onAdded?.(vehicle);
    });

  const modify = (
    vehicleId: number | null | undefined,
    send: (accountId: string, vehicleId: number) => Promise<AccountContextRecord>,
    onDone?: () => unknown,
  ) =>
    run(async isStillServed => {
      if (!vehicleId || !accountContext) throw new Error('Cannot modify vehicle before adding vehicle');
      await change(accountId => send(accountId, vehicleId));
      if (isStillServed()) await onDone?.();
    });

  return {
    loading,

    /** Without values it's the car at the lane, of which nothing is known but its plate, if that. */
    addVehicle(values?: VehicleFormValues, onAdded?: VehicleAdded, doesNotHaveLicensePlate = false) {
      const { licensePlateState, licensePlateNumber } = selectedTunnelSession?.vehicleData ?? {};
      return settle(
        () =>
          values
            ? add.addVehicle(values)
            : add.addSkippedVehicle(licensePlateState, licensePlateNumber, doesNotHaveLicensePlate),
        onAdded,
      );
    },
    addVehicleLicensePlateOnly: (plate: LicensePlate & { is_temp_tag?: boolean | null }, onAdded?: VehicleAdded) =>
      settle(() => add.addVehicleLicensePlateOnlyAndSelect(plate), onAdded),
    addVehicleNoPlateRfidOnly: ({ rfid_number }: VehicleFormValues, onAdded?: VehicleAdded) =>
      settle(() => add.addVehicleNoPlateRfidOnlyAndSelect({ rfid_number: rfid_number ?? '' }), onAdded),

    /** Where the form tells only the plate, all else that is known of the vehicle stays. */
    modifyVehicle(values: VehicleFormValues, vehicleId?: number | null, onDone?: () => unknown) {
      const send = values.year ? endpoints.modifyVehicle : endpoints.modifyVehicleLicensePlateOnly;
      return modify(vehicleId, (accountId, id) => send(accountId, id, values), onDone);
    },
    modifyVehicleLicensePlateOnly: (plate: LicensePlate, vehicleId?: number | null, onDone?: () => unknown) =>
      modify(vehicleId, (accountId, id) => endpoints.modifyVehicleLicensePlateOnly(accountId, id, plate), onDone),
    modifyVehicleNoPlateRfidOnly: (
      { rfid_number }: VehicleFormValues,
      vehicleId?: number | null,
      onDone?: () => unknown,
    ) =>
      modify(
        vehicleId,
        (accountId, id) => {
          // Without a plate the sale would take for unused what it has added.
          if (id === addedVehicleId) setAddedVehicleId(undefined);
          return endpoints.modifyVehicleNoPlateRfidOnly(accountId, id, rfid_number ?? '');
        },
        onDone,
      ),
  };
}

const NO_VEHICLE = 'Something went wrong when trying to add your vehicle, please contact support';
