import { useState } from 'react';
import { useCorrectCustomerContext } from '@/attendant/corrections/customer/CorrectCustomerContext';
import { useFetchDataWithDependencies } from '@/core';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';

/** The chosen customer's vehicles, a page at a time, and after the last one the guest vehicle where there may be one. */
export function useVehiclePages() {
  const { accountVehicles = [], vehiclesLoading, hideGuestVehicle } = useCorrectCustomerContext();
  const { fetchGarageVehicles } = useFetchGarageVehicles();
  const guestVehicle = useGuestVehicle();
  const [count, setCount] = useState(2 * PAGE_SIZE);
  const ids = accountVehicles.map(({ vehicleId }) => vehicleId).join();

  const shown = useFetchDataWithDependencies(() => fetchGarageVehicles(accountVehicles.slice(0, count)), [ids, count], {
    followsAccount: false,
  });
  const loading = vehiclesLoading || shown.loading;
  const vehicles = vehiclesLoading ? [] : (shown.data ?? []);
  const isListEnd = !loading && vehicles.length === accountVehicles.length;

  return {
    garageVehicles: isListEnd && !hideGuestVehicle ? [...vehicles, guestVehicle] : vehicles,
    vehiclesLoading: loading,
    fetchNextPage: () => !loading && !isListEnd && setCount(count + PAGE_SIZE),
  };
}

const PAGE_SIZE = 5;
