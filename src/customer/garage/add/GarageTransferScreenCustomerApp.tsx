import { use, useState } from 'react';
import { EkLoadingScreen, useLatestRequest, useOnChange } from '@/core';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { toInitialValues } from '@/features/vehicle-form/data/toInitialValues';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useCorrectVehicle } from './useCorrectVehicle';
import { VehicleFormContainerCustomerApp } from './VehicleFormContainerCustomerApp';

/** Changes the selected vehicle. */
export function GarageTransferScreenCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const correctVehicle = useCorrectVehicle();
  const navigation = useRootNavigation();
  const isOpen = useOpenOnSelectedVehicle();

  const submit = async (values: VehicleFormValues) => {
    if (!selectedVehicle) return;
    await correctVehicle(selectedVehicle.id, values);
    if (navigation.isFocused()) navigation.goBack();
  };

  if (!isOpen) return <EkLoadingScreen />;
  return <VehicleFormContainerCustomerApp submitText="Modify" vehicleId={selectedVehicle?.id} onSubmit={submit} />;
}

/** The garage may still be without the colours, by which a vehicle is known. */
function useOpenOnSelectedVehicle() {
  const { selectedVehicle } = useGarageContext();
  const { fetchGarageVehicles } = useFetchGarageVehicles();
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const openings = useLatestRequest(selectedVehicle?.id);
  const [openedId, setOpenedId] = useState<number>();

  useOnChange(async () => {
    if (!selectedVehicle) return;
    const isLatest = openings.begin();
    const [known] = selectedVehicle.color
      ? [selectedVehicle]
      : await fetchGarageVehicles([selectedVehicle.accountVehicle]);
    if (!isLatest()) return;
    setVehicleInitialValues(toInitialValues(known ?? selectedVehicle));
    setOpenedId(selectedVehicle.id);
  }, [selectedVehicle?.id]);

  return openedId === selectedVehicle?.id;
}
