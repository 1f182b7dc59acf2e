import type { PropsWithChildren } from 'react';
import { useFetchDataWithDependencies } from '@/core';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useSaleState } from './useSaleState';
import { VehicleContextProviderAttendantApp } from './VehicleContextAttendantApp';

export function VehicleProviderAttendantApp({ children }: PropsWithChildren) {
  const { served, getServed, serve } = useServed();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { vehicleId, isVehicleChosen } = served;
  const [addedVehicleId, setAddedVehicleId] = useSaleState<number | undefined>(undefined);
  const currentVehicle = vehicleId
    ? impersonatedUserZudContext?.accountContext.accountVehicles.find(vehicle => vehicle.vehicleId === vehicleId)
    : undefined;

  const guestVehicle = useGuestVehicle();
  const { fetchGarageVehicles } = useFetchGarageVehicles();
  const shown = useFetchDataWithDependencies(
    async () => (currentVehicle ? (await fetchGarageVehicles([currentVehicle]))[0] : undefined),
    [currentVehicle],
    { followsAccount: false },
  );
  // Until its colour is there, a car isn't shown as the one before.
  const isCurrent = shown.data?.id === currentVehicle?.vehicleId;

  return (
    <VehicleContextProviderAttendantApp
      value={{
        vehicleId,
        isVehicleChosen,
        setVehicleId: (id, options) => serve(getServed().customer, { ...options, vehicleId: id ?? null, goesOn: true }),
        addedVehicleId,
        setAddedVehicleId,
        currentVehicle,
        currentGarageVehicle: (isCurrent && shown.data) || guestVehicle,
        loadingCurrentGarageVehicle: shown.loading,
      }}
    >
      {children}
    </VehicleContextProviderAttendantApp>
  );
}
