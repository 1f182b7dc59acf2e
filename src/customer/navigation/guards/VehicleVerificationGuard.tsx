import { type PropsWithChildren, useState } from 'react';
import { DynamicSql } from '@/common';
import { IsLoading, PauseLoading, useDynamicApi, useFetchDataByKey } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { MigratedVehicle } from '@/customer/garage/verification/MigratedVehicle';
import { VehicleVerificationScreen } from '@/customer/garage/verification/VehicleVerificationScreen';
import { useGarageContext } from '@/features/garage/GarageContext';

/**
 * Has the holder verify the vehicles that came from the operator's earlier point-of-sale system. Those of a fleet aren't
 * changed in the app.
 */
export function VehicleVerificationGuard({ children }: PropsWithChildren) {
  const { accountVehicles, isPrimaryAccountHolder, isFleet } = useAccountData();
  const { resetGarage } = useGarageContext();
  const { dynamic } = useDynamicApi();
  // Vehicles that are added later are described by the customer.
  const [ids] = useState(() =>
    isPrimaryAccountHolder && !isFleet
      ? accountVehicles.filter(({ vehicle }) => vehicle.vif_id === -1).map(({ vehicleId }) => vehicleId)
      : [],
  );
  const { data, isError, setData } = useFetchDataByKey(
    ids.length ? ids.join() : undefined,
    () => dynamic<MigratedVehicle>(queryMigratedVehicles(ids)),
    { followsAccount: false },
  );

  if (!ids.length || isError || data?.length === 0) return children;
  if (!data) return <IsLoading />;
  return (
    <PauseLoading>
      <VehicleVerificationScreen
        migratedVehicles={data}
        setMigratedVehicles={left => {
          setData(left);
          if (!left.length) resetGarage();
        }}
      />
    </PauseLoading>
  );
}

const queryMigratedVehicles = (ids: number[]) =>
  new DynamicSql('migratedVehicle', vehicles => vehicles.addCondition(vehicles.in('vehicle_id', ids)));
