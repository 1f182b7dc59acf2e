import type { Subscription } from './Subscription';

/** A vehicle of an account, with its membership where it has one of its own. */
export interface AccountVehicle {
  vehicleId: number;
  vehicle: { price_id?: number | null };
  subscription?: Subscription | null;
}
