import { useState } from 'react';
import { type AccountVehicle, mergeState, useLatestRequest, useOnChange, wait } from '@/core';
import type { GarageVehicle, OwnVehicle } from '@/features/vehicles/GarageVehicle';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { searchVehicles } from './searchVehicles';

export interface GarageState {
  /** In the order of the list. At its end the guest vehicle follows, unless it is hidden. */
  garageVehicles: GarageVehicle[];
  loading: boolean;
  isListEnd: boolean;
  /** The last one asked for, from 0. */
  page: number;
  /** Until then the list is not shown. */
  initialized: boolean;
  /** Whose vehicles the last complete load was for. */
  accountId?: string;
}

type LoadedState = Omit<GarageState, 'garageVehicles'> & { garageVehicles: OwnVehicle[] };

/** Shows a list of vehicles page by page, or those of them that a search finds. */
export function useManageGarageState(
  vehiclesRaw: AccountVehicle[],
  accountId: string | undefined,
  onSearchCleared: () => void,
  hideGuestVehicle = false,
) {
  const { fetchGarageVehicles, hasFailedColors } = useFetchGarageVehicles();
  const guestVehicle = useGuestVehicle();
  const loads = useLatestRequest();
  const [state, setState] = useState<LoadedState>(INITIAL_STATE);
  const [searchFilter, setFilter] = useState<string>();

  /** Shows the vehicles up to the end of a page. Those that are kept are not loaded again. */
  const load = async (page: number, filter: string | undefined, kept: OwnVehicle[], minimumMs: number) => {
    const isLatest = loads.begin();
    mergeState(setState, { page, loading: true });
    const found = searchVehicles(vehiclesRaw, filter);
    const wanted = found.slice(kept.length, (page + 1) * PAGE_SIZE);

    const [added] = await Promise.all([fetchGarageVehicles(wanted), wait(minimumMs)]);
    if (!isLatest()) return;
    const garageVehicles = [...kept, ...added];
    const isListEnd = garageVehicles.length >= found.length;
    mergeState(setState, { garageVehicles, isListEnd, loading: false, accountId });
    await completeColors(garageVehicles, isLatest);
  };

  /** Nobody waits for the colours. Those that couldn't be loaded are asked for again, at growing intervals. */
  const completeColors = async (garageVehicles: OwnVehicle[], isLatest: () => boolean) => {
    const accountVehicles = garageVehicles.map(({ accountVehicle }) => accountVehicle);
    for (let pause = FIRST_PAUSE_MS; hasFailedColors(garageVehicles); pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
      await wait(pause);
      if (!isLatest()) return;
      const completed = await fetchGarageVehicles(accountVehicles);
      if (isLatest() && !hasFailedColors(completed)) mergeState(setState, { garageVehicles: completed });
    }
  };

  // Each new list is loaded.
  useOnChange(() => {
    if (state.initialized) load(state.page, searchFilter, [], RELOAD_MS);
  }, [vehiclesRaw]);

  const fetchNextPage = () => {
    if (!state.loading && !state.isListEnd) load(state.page + 1, searchFilter, state.garageVehicles, 0);
  };

  const setSearchFilter = (text: string | undefined) => {
    setFilter(text);
    // The first load will look at it.
    if (!state.initialized) return;
    if (!text) {
      mergeState(setState, { garageVehicles: [], isListEnd: false });
      onSearchCleared();
    }
    load(state.page, text, [], RELOAD_MS);
  };

  /** With `loading` the caller announces a new list, and what is being loaded no longer counts. */
  const updateGarageState = (patch: Partial<LoadedState>) => {
    if (patch.loading) loads.outdate();
    mergeState(setState, patch);
  };

  // The new list of another account is announced only after it was drawn for the first time.
  const isOutdated = state.accountId !== undefined && state.accountId !== accountId;
  const shown = isOutdated ? { ...state, ...NOTHING_YET } : state;
  const showsGuest = shown.isListEnd && !hideGuestVehicle;
  const garageState: GarageState = {
    ...shown,
    garageVehicles: showsGuest ? [...shown.garageVehicles, guestVehicle] : shown.garageVehicles,
  };

  return { garageState, updateGarageState, fetchGarageVehicles, fetchNextPage, searchFilter, setSearchFilter };
}

const PAGE_SIZE = 5;
/** Long enough to be seen as a reload. */
const RELOAD_MS = 500;

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const NOTHING_YET = { garageVehicles: [], loading: true, isListEnd: false };

const INITIAL_STATE: LoadedState = { ...NOTHING_YET, page: 0, initialized: false };
