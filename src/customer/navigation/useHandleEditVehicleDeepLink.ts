import { useEffect, useState } from 'react';
import { useOnChange } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import type { VehicleOfAccount } from '@/customer/links/planLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useGarageContext } from '@/features/garage/GarageContext';

/** Gives the step that opens a vehicle in the garage, be it on another account of the user. */
export function useHandleEditVehicleDeepLink() {
  const { accounts, accountContext, selectedAccountId, selectAccount } = useAccountsContext();
  const { selectVehicle } = useGarageContext();
  const navigation = useRootNavigation();
  const [wanted, setWanted] = useState<VehicleOfAccount>();

  // Takes the next step towards the wanted vehicle.
  useOnChange(async () => {
    // At the start of the app the list of accounts is still on its way.
    if (!wanted || !accounts) return;
    const { accountId, vehicleId } = wanted;

    if (selectedAccountId !== accountId) {
      const isListed = accounts.some(({ external_id__c }) => external_id__c === accountId);
      // Another link may have come meanwhile.
      if (!isListed || !(await selectAccount(accountId))) setWanted(latest => (latest === wanted ? undefined : latest));
      return;
    }

    setWanted(undefined);
    if (accountContext.accountVehicles.some(vehicle => vehicle.vehicleId === vehicleId)) {
      await selectVehicle(vehicleId, accountId);
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.EditVehicle, params: undefined });
    }
  }, [wanted, accounts, selectedAccountId]);

  useEffect(() => {
    if (!wanted || accounts) return;
    // The user has gone on by then, and wouldn't know why the account changes.
    const timer = setTimeout(() => setWanted(undefined), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [wanted, accounts]);

  return { handleEditVehicleRedirect: setWanted };
}

const PATIENCE_MS = 10_000;
