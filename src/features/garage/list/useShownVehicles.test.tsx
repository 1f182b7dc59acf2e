import { renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { GarageContextProvider, type GarageContextValue } from '@/features/garage/GarageContext';
import { useShownVehicles } from './useShownVehicles';

const VEHICLES = [{ id: 1 }, { id: 2 }, { id: 3 }] as GarageContextValue['garageState']['garageVehicles'];

/** Has a vehicle on each page, and brings the next one before React draws that it is loading. */
function FastGarage({ children }: PropsWithChildren) {
  const [page, setPage] = useState(0);
  const garageVehicles = VEHICLES.slice(0, page + 1);
  const isListEnd = garageVehicles.length === VEHICLES.length;
  const garageState = { garageVehicles, isListEnd, page, loading: false, initialized: true };
  const garage = { garageState, fetchNextPage: () => setPage(page + 1) } as GarageContextValue;
  return <GarageContextProvider value={garage}>{children}</GarageContextProvider>;
}

test('the list goes on until it has something to show, however fast the pages come', () => {
  const { result } = renderHook(() => useShownVehicles({ vehicleFilter: ({ id }) => id === 3 }), {
    wrapper: FastGarage,
  });
  expect(result.current).toMatchObject({ vehicles: [{ id: 3 }], isLoading: false });
});
