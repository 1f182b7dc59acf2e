import { useEffect, useRef, useState } from 'react';
import { EEndpointType } from '@/common';
import { type AccountVehicle, useApi, useLatestRequest, useOnChange, type ZudUserContextRecord } from '@/core';
import { mergeVehicles } from './mergeVehicles';
import { sortVehicles } from './sortVehicles';
import { useManageGarageState } from './useManageGarageState';
import { useSelectedVehicle } from './useSelectedVehicle';
import { useViewAll } from './useViewAll';

interface GarageInput {
  currentZudUserContext: ZudUserContextRecord;
  /** Answers `false` when the account can't be shown. */
  selectAccount: (accountId: string) => unknown;
  /** The garage waits until the user context is that of this account. */
  requestedAccountId: string | undefined;
  allowViewAll?: boolean;
}

/** The garage of a user: the vehicles of the account that is shown, or with `isViewAll` those of all their accounts. */
export function useGarageContextProvider({
  currentZudUserContext: { accountContext, mobileUser },
  selectAccount,
  requestedAccountId,
  allowViewAll = true,
}: GarageInput) {
  const { post } = useApi(EEndpointType.Public, 'user');
  const accountId = accountContext.account.external_id__c;
  const userId = mobileUser.external_id__c;

  const { isViewAll, setIsViewAll, setInitialViewAll } = useViewAll(allowViewAll);
  const [userOfViewAll, setUserOfViewAll] = useState<string>();
  const isReady = requestedAccountId === accountId;
  const isStarted = isReady && userOfViewAll === userId;

  const [vehiclesRaw, setVehiclesRaw] = useState<AccountVehicle[]>([]);
  // For lists that arrive later: the selection may have changed by then.
  const selectedId = useRef<number | null>(null);
  const { updateGarageState, ...garage } = useManageGarageState(vehiclesRaw, accountId, () =>
    setVehiclesRaw(sortVehicles(vehiclesRaw, selectedId.current)),
  );
  const { garageVehicles } = garage.garageState;
  const { selectedVehicleId, selectedVehicle, selectVehicle } = useSelectedVehicle(garageVehicles, accountContext);
  useEffect(() => {
    selectedId.current = selectedVehicleId ?? null;
  }, [selectedVehicleId]);

  const fetchVehicles = async () => {
    const vehiclesOfAccount = accountContext.accountVehicles;
    if (!isViewAll) return vehiclesOfAccount;
    try {
      return await post<AccountVehicle[]>('get-all-user-vehicles');
    } catch {
      // Reported by the request. The vehicles of the account that is shown are known without it.
      return vehiclesOfAccount;
    }
  };

  const resets = useLatestRequest(isStarted, accountId);
  const resetGarage = async (resetPage = true) => {
    if (!isStarted) return;
    const isLatest = resets.begin();
    updateGarageState({ ...EMPTY, initialized: true, ...(resetPage && { page: 0 }) });
    const vehicles = await fetchVehicles();
    if (isLatest()) setVehiclesRaw(sortVehicles(vehicles, selectedId.current));
  };

  // Starts over with each other garage.
  useOnChange(() => {
    if (isStarted) {
      resetGarage();
      return;
    }
    setVehiclesRaw([]);
    updateGarageState({ ...EMPTY, initialized: false });
  }, [isStarted, accountId, isViewAll]);

  const reads = useLatestRequest(userId);
  // Each user has chosen for themselves whether all vehicles are shown.
  useOnChange(async () => {
    if (!isReady || isStarted) return;
    const isLatest = reads.begin();
    await setInitialViewAll();
    if (isLatest()) setUserOfViewAll(userId);
  }, [isReady, userId]);

  // Takes over what has changed in the account. With another one the garage starts over, above.
  const listedAccountId = useRef(accountId);
  useOnChange(() => {
    const isSameAccount = listedAccountId.current === accountId;
    listedAccountId.current = accountId;
    if (!isStarted || !isSameAccount) return;
    setVehiclesRaw(vehicles => sortVehicles(mergeVehicles(vehicles, accountContext), selectedVehicleId));
  }, [accountContext.accountVehicles]);

  // The selected vehicle is always among those shown.
  useOnChange(() => {
    const isShown = garageVehicles.some(({ id }) => id === selectedVehicleId);
    const place = vehiclesRaw.findIndex(({ vehicleId }) => vehicleId === selectedVehicleId);
    if (!isShown && place > 0) setVehiclesRaw(vehicles => sortVehicles(vehicles, selectedVehicleId));
  }, [selectedVehicleId]);

  /** A vehicle of another account brings that account with it, or fails to be selected. */
  const selectVehicleAndAccount = async (vehicleId: number | null | undefined, ownerId: string) => {
    await selectVehicle(vehicleId, ownerId);
    if (!isViewAll || ownerId === accountId) return;
    const isShown = await selectAccount(ownerId);
    if (isShown === false) throw new Error(`Vehicle ${vehicleId} is not selected: its account is not shown.`);
  };

  return {
    ...garage,
    /** Only a long list is worth searching. */
    showSearch: vehiclesRaw.length > 10,
    isViewAll,
    setIsViewAll,
    selectedVehicle,
    /** `null` for the guest vehicle. Missing until it is known which one is selected. */
    selectedVehicleId,
    selectVehicle: selectVehicleAndAccount,
    resetGarage,
    /** Whoever adds a vehicle to an account puts it first here, and then selects it. */
    setVehiclesRaw,
  };
}

const EMPTY = { garageVehicles: [], isListEnd: false, loading: true };
