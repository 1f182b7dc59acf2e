import type { StripeSubscription } from './StripeSubscription';

/** A vehicle of an account, with its membership where it has one of its own. */
export interface AccountVehicle {
  vehicleId: number;
  vehicle: VehicleRecord;
  subscription?: StripeSubscription | null;
  /** The price that the member keeps until a change of plan takes effect. */
  tempPriceId?: number | null;
}

export interface VehicleRecord {
  id: number;
  /** The account's external id. */
  account_id: string;
  subscription_id?: string | null;
  active_subscription_id?: string | null;
  price_id?: number | null;
  cancel_date?: string | null;
  created: string;
  last_modified?: string | null;
  transfer_date?: string | null;
  /** The make, model and year, and the colour; -1 for both where only the plate is known. */
  vif_id: number;
  color_id: number;
  license_plate_state?: string | null;
  license_plate_number?: string | null;
  is_temp_tag?: boolean | null;
  /** The car is known by its tag alone. */
  does_not_have_license_plate?: boolean | null;
  vin?: string | null;
  /** The customer's own name for the vehicle. */
  model_label_override?: string | null;
}
