import { EEvoxImageType } from '@/common';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import type { ShownVehicle } from '@/features/wash-codes/display/ShownVehicle';
import type { UsageActivity } from './UsageActivity';

export interface UsageVehicleShown extends ShownVehicle {
  year?: number | null;
}

/** Gives the vehicle that was washed, or the guest vehicle where none is known. */
export function useUsageVehicle() {
  const guestVehicle = useGuestVehicle();

  return ({ vehicle }: UsageActivity): UsageVehicleShown => {
    if (!vehicle) return guestVehicle;
    const { vif, color } = vehicle;
    const findUrl = (type: EEvoxImageType) => color?.images?.find(({ image_type_id }) => image_type_id === type)?.url;
    return {
      year: vif?.year,
      make: vif?.make ?? '',
      model: vif?.model ?? '',
      accountVehicle: { vehicle },
      sideUrl: findUrl(EEvoxImageType.Side) || guestVehicle.sideUrl,
      threeQuarterUrl: findUrl(EEvoxImageType.ThreeQuarter) || guestVehicle.threeQuarterUrl,
    };
  };
}
