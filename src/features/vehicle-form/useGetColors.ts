import { useEvoxApi } from '@/core';
import type { EvoxColor } from '@/features/vehicles/GarageVehicle';
import { CUSTOM_VALUE } from './customVehicleItems';
import type { VehicleFormValues } from './VehicleFormValues';

/** The colour to save a vehicle with. For a customer's own entries the vehicle data gets a new model first. */
export function useGetColors() {
  const { post } = useEvoxApi();

  return async (values: VehicleFormValues): Promise<EvoxColor | null | undefined> => {
    const { year, make, model, body, color } = values;
    if (color !== CUSTOM_VALUE && ![year, make, model].includes(CUSTOM_VALUE)) return color;

    const customVehicle = {
      year: year === CUSTOM_VALUE ? values.yearCustom : year,
      make: make === CUSTOM_VALUE ? values.makeCustom : make,
      model: model === CUSTOM_VALUE ? values.modelCustom : model,
      body: body === CUSTOM_VALUE ? values.bodyCustom : body,
      colorName: values.colorCustom,
    };
    const answer = await post<{ color: EvoxColor }>('create-custom-vehicle', customVehicle);
    return answer.color;
  };
}
