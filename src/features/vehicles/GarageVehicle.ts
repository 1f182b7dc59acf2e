import type { EEvoxImageType } from '@/common';
import type { AccountVehicle } from '@/core';

/** A vehicle as the garage shows it: one of the customer's, or the guest vehicle, which stands for none. */
export type GarageVehicle = OwnVehicle | GuestVehicle;

export interface OwnVehicle extends VehicleAppearance {
  id: number;
  accountVehicle: AccountVehicle;
}

export interface GuestVehicle extends VehicleAppearance {
  id: null;
  accountVehicle: { [Field in keyof AccountVehicle]?: undefined };
}

interface VehicleAppearance {
  year?: number;
  make: string;
  model: string;
  body?: string;
  color?: EvoxColor;
  sideUrl: string;
  threeQuarterUrl: string;
  /** The price of the plan that the vehicle has or is about to have. */
  activePriceId?: number;
  renewalDate?: Date;
}

/** A colour of one model. Vehicles are stored with both of its ids. */
export interface EvoxColor {
  id: number;
  vif_id: number;
  name: string;
}

/** What the vehicle data knows of a colour. */
export interface ColorRecord {
  color: EvoxColor;
  images: { image_type_id: EEvoxImageType; url: string }[];
  vif: { year?: number; make?: string; model?: string; body?: string };
}
