import { createContext } from 'react';
import type { AccountContextRecord, StripeSubscription } from '@/core';
import type { AccountChange } from '@/features/memberships/AccountChange';
import type {
  SubscriptionCancellation,
  SubscriptionPurchase,
} from '@/features/memberships/useAccountManagerSubscriptionEndpoints';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import type { LicensePlate } from './useAddVehicleByAccountId';

/** What the customer can do with the vehicles of the selected account, and with their memberships. */
export interface AccountVehicleManager {
  addVehicle: (values: VehicleFormValues, vehicleData?: unknown) => ChangedAccount;
  addVehicleLicensePlateOnly: (plate: LicensePlate & { is_temp_tag?: boolean | null }) => ChangedAccount;
  addSkippedVehicle: (
    licensePlateState?: string | null,
    licensePlateNumber?: string | null,
    doesNotHaveLicensePlate?: boolean,
  ) => ChangedAccount;
  modifyVehicle: (
    vehicleId: number,
    values: VehicleFormValues,
    accountId?: string,
    ignoreTransferDate?: boolean,
  ) => ChangedAccount;
  modifyVehicleLicensePlateOnly: (
    vehicleId: number,
    plate: LicensePlate,
    accountId?: string,
    ignoreTransferDate?: boolean,
  ) => ChangedAccount;
  removeVehicle: (vehicleId: number) => ChangedAccount;

  /** Answers the new membership. The account is as before until it is refreshed. */
  createVehicleSubscription: (vehicleId: number, purchase: SubscriptionPurchase) => Promise<StripeSubscription>;
  modifyVehicleSubscription: (
    priceId: number,
    vehicleId: number,
    tunnelSessionId?: number | string | null,
  ) => Promise<AccountChange<StripeSubscription>>;
  removeVehicleSubscriptions: (cancellation: SubscriptionCancellation) => Promise<AccountChange>;
  reactivateVehicleSubscription: (modification: { vehicleIds: number[] }) => Promise<AccountChange>;
  extendVehicleSubscription: (vehicleId: number) => Promise<AccountChange>;
  pauseVehicleSubscription: (vehicleId: number, numberOfCycles: number, comment?: string) => Promise<AccountChange>;
  unpauseVehicleSubscription: (vehicleId: number) => Promise<AccountChange>;
}

type ChangedAccount = Promise<AccountContextRecord | undefined>;

const noProvider = () => {
  throw new Error('No account vehicle manager context.');
};

export const AccountVehicleManagerContext = createContext<AccountVehicleManager>({
  addVehicle: noProvider,
  addVehicleLicensePlateOnly: noProvider,
  addSkippedVehicle: noProvider,
  modifyVehicle: noProvider,
  modifyVehicleLicensePlateOnly: noProvider,
  removeVehicle: noProvider,
  createVehicleSubscription: noProvider,
  modifyVehicleSubscription: noProvider,
  removeVehicleSubscriptions: noProvider,
  reactivateVehicleSubscription: noProvider,
  extendVehicleSubscription: noProvider,
  pauseVehicleSubscription: noProvider,
  unpauseVehicleSubscription: noProvider,
});
