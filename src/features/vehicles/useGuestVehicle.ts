import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudThemeContext } from '@/core';
import type { GuestVehicle } from './GarageVehicle';

/** Stands where a customer has no vehicle or picks none. */
export function useGuestVehicle(): GuestVehicle {
  const { images } = useZudThemeContext();
  const text = useConfigurableText();
  return {
    id: null,
    accountVehicle: NO_ACCOUNT_VEHICLE,
    make: '',
    model: text(EConfigurableText.GuestCarNamingConvention, 'N/A'),
    body: '',
    sideUrl: images[EBrandingImage.DefaultCarSide].uri,
    threeQuarterUrl: images[EBrandingImage.DefaultCarThreeQuarter].uri,
  };
}

const NO_ACCOUNT_VEHICLE = {
  vehicleId: undefined,
  vehicle: undefined,
  subscription: undefined,
  tempPriceId: undefined,
};
