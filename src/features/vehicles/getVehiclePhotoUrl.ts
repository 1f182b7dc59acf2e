import type { GarageVehicle } from './GarageVehicle';

export type VehiclePerspective = 'Side' | 'ThreeQuarterFull' | 'ThreeQuarterCropped' | 'ThreeQuarterTiny';

export type VehiclePhotoUrls = Partial<Pick<GarageVehicle, 'sideUrl' | 'threeQuarterUrl'>>;

export function getVehiclePhotoUrl(perspective: string, { sideUrl, threeQuarterUrl }: VehiclePhotoUrls) {
  return perspective === 'Side' ? sideUrl : (threeQuarterUrl ?? sideUrl);
}
