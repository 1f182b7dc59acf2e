import { useEffect, useEffectEvent, useState } from 'react';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { goOn } from '@/features/checkout/paying/goOn';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';

/**
 * Whoever is about to choose a vehicle starts without one, and gets the present one back if they leave without a choice.
 * Tells when it is done.
 */
export function useTemporarilyUnselectVehicle(isVehicleGiven: boolean): boolean {
  const { selectedVehicle, selectVehicle } = useGarageContext();
  const { selectedAccountId } = useAccountsContext();
  const [previous] = useState(selectedVehicle);
  const [isUnselected, setIsUnselected] = useState(isVehicleGiven);

  const unselect = useEffectEvent(() => {
    goOn(() => selectVehicle(null, selectedAccountId));
    setIsUnselected(true);
  });
  const reselect = useEffectEvent(() => {
    if (!selectedVehicle && previous) goOn(() => selectVehicle(previous.id, getAccountId(previous)));
  });

  useEffect(() => {
    if (isVehicleGiven) return;
    unselect();
    return () => reselect();
  }, [isVehicleGiven]);

  return isUnselected;
}

const getAccountId = ({ accountVehicle }: OwnVehicle) => accountVehicle.vehicle.account_id;
