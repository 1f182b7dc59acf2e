import type { StripeSubscription } from '@/core';
import type { SubscriptionPurchase } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';

/** What the server does to make or change a membership. Each app binds it to the account that it acts for. */
export interface PlanSignupPayments {
  createUserSubscription: (purchase: SubscriptionPurchase) => Promise<StripeSubscription>;
  createVehicleSubscription: (vehicleId: number, purchase: SubscriptionPurchase) => Promise<StripeSubscription>;
  modifyUserSubscription: (priceId: number) => Promise<StripeSubscription>;
  modifyVehicleSubscription: (
    priceId: number,
    vehicleId: number,
    tunnelSessionId?: number | string | null,
  ) => Promise<StripeSubscription>;
  /** For a membership that is there already: the code isn't sent with the change itself. */
  applyPromoCode: (subscriptionId: string, code: string) => Promise<unknown>;
}
