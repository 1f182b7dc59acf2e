import { useRef, useState } from 'react';
import { mergeState, useEvoxApi, useLatestRequest } from '@/core';
import { CUSTOM_VALUE } from '@/features/garage/customVehicleItems';
import type { EvoxColor } from '@/features/garage/GarageVehicle';
import type { VehicleFormValues } from '@/features/garage/VehicleFormValues';
import { VEHICLE_FORM_CASCADE_MAP, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';
import { createOptions, createYearOptions, type EvoxOption, ONLY_CUSTOM } from './EvoxOption';

/**
 * What there is to choose from, by level. Below the years the lists are those of one vehicle: whoever begins to load
 * them for another overtakes all that are still on their way.
 */
export function useEvoxLists() {
  const { get, post } = useEvoxApi();
  const [lists, setLists] = useState(NOT_LOADED);
  const [isLoadingYears, setIsLoadingYears] = useState(true);
  const [loadingLevel, setLoadingLevel] = useState<VehicleLevel>();
  const loads = useLatestRequest();
  const years = useRef<Promise<EvoxOption[] | undefined>>(undefined);

  const begin = () => {
    setLoadingLevel(undefined);
    return loads.begin();
  };

  const fetchYears = async () => {
    setIsLoadingYears(true);
    const options = await get<number[]>('get-years').then(createYearOptions).catch(reported);
    // After a failure the next vehicle asks again.
    if (!options) years.current = undefined;
    mergeState(setLists, { year: options ?? ONLY_CUSTOM });
    setIsLoadingYears(false);
    return options;
  };

  const getYears = () => {
    years.current = years.current ?? fetchYears();
    return years.current;
  };

  /** The last argument comes from `begin`. */
  const getOptions = async (level: VehicleLevel, vehicle: VehicleFormValues, isLatest: () => boolean) => {
    if (level === 'year') return getYears();
    const above = VEHICLE_FORM_CASCADE_MAP[level].parentFields.map(field => [field, vehicle[field]] as const);
    if (!above.every(([, value]) => value && value !== CUSTOM_VALUE)) return undefined;

    setLoadingLevel(level);
    const options = await post<(string | EvoxColor)[]>(PATHS[level], Object.fromEntries(above))
      .then(createOptions)
      .catch(reported);
    if (!isLatest()) return undefined;
    mergeState(setLists, { [level]: options ?? ONLY_CUSTOM });
    setLoadingLevel(undefined);
    return options;
  };

  return { lists, isLoadingYears, loadingLevel, begin, getYears, getOptions };
}

const NOT_LOADED: Record<VehicleLevel, EvoxOption[]> = {
  year: ONLY_CUSTOM,
  make: ONLY_CUSTOM,
  model: ONLY_CUSTOM,
  body: ONLY_CUSTOM,
  color: ONLY_CUSTOM,
};

const PATHS = { make: 'get-makes', model: 'get-models', body: 'get-bodies', color: 'get-colors' };

/** The request has reported it, and customers can go on with entries of their own. */
const reported = () => undefined;
