import { type PropsWithChildren, useState } from 'react';
import { mergeState, useLatestRequest } from '@/core';
import { useOnChangeBeforeShown } from '@/features/vehicle-form/useOnChangeBeforeShown';
import { VEHICLE_FORM_STANDARD_LOOKUP_FIELDS } from '@/features/vehicle-form/vehicleLevels';
import { type EvoxData, EvoxDataContext } from './EvoxDataContext';
import { matchVehicle } from './matchVehicle';
import { useEvoxLists } from './useEvoxLists';
import { useLookupVehicleByLicensePlate } from './useLookupVehicleByLicensePlate';
import type { VehicleInitialValues } from './VehicleInitialValues';

interface EvoxDataProviderProps {
  /**
   * Whoever the vehicle is for, where the provider outlives them. With the next one the form is empty, and what was
   * looked up for the last one no longer counts.
   */
  owner?: string | number;
}

export function EvoxDataProvider({ owner, children }: PropsWithChildren<EvoxDataProviderProps>) {
  const { options, isLoadingOptions, begin, getYears, getOptions } = useEvoxLists();
  const findByPlate = useLookupVehicleByLicensePlate();
  const openings = useLatestRequest();
  const lookUps = useLatestRequest();
  const [{ isStillOpen, vehicle, waitsFor }, setState] = useState<State>(() => ({ isStillOpen: openings.join() }));

  const open = (change: Omit<State, 'isStillOpen'>) => {
    lookUps.outdate();
    const isStillOpen = openings.begin();
    setState(previous => ({ ...previous, waitsFor: undefined, ...change, isStillOpen }));
    return begin();
  };

  /** For changes within the open form. The form no longer waits for what they overtake. */
  const overtake = () => {
    mergeState(setState, { waitsFor: undefined });
    return begin();
  };

  const match = (given: VehicleInitialValues, isLatest: () => boolean) =>
    matchVehicle(given, (level, matched) => getOptions(level, matched, isLatest), isLatest);

  const load = async (given: VehicleInitialValues, isLatest: () => boolean) => {
    const matched = await match(given, isLatest);
    if (matched) mergeState(setState, { vehicle: matched, waitsFor: undefined });
  };

  const setVehicleInitialValues: EvoxData['setVehicleInitialValues'] = async (given, skipLoad = false) => {
    if (skipLoad) {
      open({ vehicle: given ?? undefined });
      return;
    }
    getYears();
    const values = given ?? {};
    // With nothing to compare the form is ready: the plate can be entered while the years are on their way.
    if (VEHICLE_FORM_STANDARD_LOOKUP_FIELDS.every(level => values[level] == null)) open({ vehicle: values });
    else await load(values, open({ waitsFor: 'lists' }));
  };

  const lookupVehicleData: EvoxData['lookupVehicleData'] = async (plate, vehicleId) => {
    const isLatest = open({ waitsFor: 'look-up' });
    const found = await findByPlate(plate).catch((error: unknown) => {
      if (isLatest()) mergeState(setState, { waitsFor: undefined });
      throw error;
    });
    if (!isLatest()) return;
    const { year, make, model, body } = found ?? {};
    await load({ year, make, model, body, vehicle_id: vehicleId, ...plate }, isLatest);
  };

  const beginLookUp = () => {
    const isAsked = lookUps.begin();
    return async (found: VehicleInitialValues) => (isAsked() ? match(found, overtake()) : undefined);
  };

  // Nobody sees the vehicle of the last one. A screen that comes at the same time opens its own after this.
  useOnChangeBeforeShown(() => void setVehicleInitialValues(), [owner]);

  const { year, make, model, color } = isLoadingOptions;

  return (
    <EvoxDataContext
      value={{
        options,
        isLoadingOptions,
        isLoadingYears: year,
        loading: year || make || model || color,
        vehicleInitialValues: vehicle,
        isLoadingInitialData: waitsFor !== undefined,
        isLookingUpVehicle: waitsFor === 'look-up',
        setVehicleInitialValues,
        lookupVehicleData,
        getYears,
        loadOptions: (level, chosen) => getOptions(level, chosen, overtake()),
        isStillOpen,
        beginLookUp,
      }}
    >
      {children}
    </EvoxDataContext>
  );
}

interface State {
  isStillOpen: () => boolean;
  vehicle?: VehicleInitialValues;
  waitsFor?: 'lists' | 'look-up';
}
