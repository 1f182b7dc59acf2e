import { use, useRef, useState } from 'react';
import { mergeState, useEvoxApi, useLatestRequest } from '@/core';
import { CUSTOM_VALUE } from '@/features/vehicle-form/customVehicleItems';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { forEachLevel, VEHICLE_FORM_CASCADE_MAP, type VehicleLevel } from '@/features/vehicle-form/vehicleLevels';
import type { EvoxColor } from '@/features/vehicles/GarageVehicle';
import { EvoxDataContext } from './EvoxDataContext';
import { createOptions, createYearOptions, type EvoxOption, ONLY_CUSTOM } from './EvoxOption';

/**
 * What there is to choose from, by level. Below the years the lists are those of one vehicle: whoever begins to load
 * them for another overtakes all that are still on their way.
 */
export function useEvoxLists() {
  // A form over another one has no need to ask for the years again.
  const { getYears: getYearsAbove } = use(EvoxDataContext);
  const { get, post } = useEvoxApi();
  const [options, setOptions] = useState(() => forEachLevel(ONLY_CUSTOM));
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
    const loaded = await (getYearsAbove?.() ?? get<number[]>('get-years').then(createYearOptions).catch(reported));
    // After a failure the next vehicle asks again.
    if (!loaded) years.current = undefined;
    mergeState(setOptions, { year: loaded ?? ONLY_CUSTOM });
    setIsLoadingYears(false);
    return loaded;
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
    const loaded = await post<(string | EvoxColor)[]>(PATHS[level], Object.fromEntries(above))
      .then(createOptions)
      .catch(reported);
    if (!isLatest()) return undefined;
    mergeState(setOptions, { [level]: loaded ?? ONLY_CUSTOM });
    setLoadingLevel(undefined);
    return loaded;
  };

  const isLoadingOptions = {
    ...forEachLevel(false),
    ...(loadingLevel && { [loadingLevel]: true }),
    year: isLoadingYears,
  };

  return { options, isLoadingOptions, begin, getYears, getOptions };
}

const PATHS = { make: 'get-makes', model: 'get-models', body: 'get-bodies', color: 'get-colors' };

/** The request has reported it, and customers can go on with entries of their own. */
const reported = () => undefined;
