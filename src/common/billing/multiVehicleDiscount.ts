import type { AccountVehicle } from './AccountVehicle';
import { findPresentItem } from './findPresentItem';
import type { Price } from './Price';
import type { Subscription } from './Subscription';
import { calculateIsActiveSubscription } from './subscriptionStatus';
import { findPriceAtQuantity } from './tieredPrices';

type PriceLookup = Partial<Record<number, boolean>>;

/** The vehicles whose memberships lower the price of the next. */
export function getAccountVehiclesForMultiDiscount<V extends AccountVehicle>(
  accountVehicles: readonly V[],
  limitPerPlan: boolean,
  priceId: number,
  childPriceIds: readonly number[],
  prepaidSubscriptionPriceLookup: PriceLookup = {},
): V[] {
  return accountVehicles.filter(({ subscription, vehicle }) => {
    const vehiclePriceId = vehicle.price_id;
    if (!vehiclePriceId || !calculateIsActiveSubscription(subscription)) return false;
    if (prepaidSubscriptionPriceLookup[vehiclePriceId]) return false;
    return !limitPerPlan || vehiclePriceId === priceId || childPriceIds.includes(vehiclePriceId);
  });
}

export interface SubscriptionNumberInput {
  accountVehicles: readonly AccountVehicle[];
  /** The vehicle to price; none for one that is still to come. */
  selectedVehicleId?: number | null;
  /** Only memberships of the same plan level count. */
  limitPerPlan: boolean;
  priceId: number;
  childPriceIds: readonly number[];
  prepaidSubscriptionPriceLookup?: PriceLookup;
}

/** The vehicle's place among the account's memberships, oldest first, which decides its price tier. */
export function calculateSubscriptionNumber({
  accountVehicles,
  selectedVehicleId,
  limitPerPlan,
  priceId,
  childPriceIds,
  prepaidSubscriptionPriceLookup = {},
}: SubscriptionNumberInput): number {
  if (prepaidSubscriptionPriceLookup[priceId]) return 1;

  const counted = getAccountVehiclesForMultiDiscount(
    accountVehicles,
    limitPerPlan,
    priceId,
    childPriceIds,
    prepaidSubscriptionPriceLookup,
  );
  const selectedId = counted.find(({ vehicleId }) => vehicleId === selectedVehicleId)?.subscription?.id;
  const oldestFirst = counted
    .flatMap(({ subscription }) => subscription ?? [])
    .sort((a, b) => startOf(a, limitPerPlan) - startOf(b, limitPerPlan));
  const place = selectedId ? oldestFirst.findIndex(({ id }) => id === selectedId) : -1;

  return place < 0 ? counted.length + 1 : place + 1;
}

export interface TierAmountInput<P extends Pick<Price, 'id' | 'metadata'>> {
  prices: readonly { price: P; childPriceIds: readonly number[] }[];
  vehicleId?: number | null;
  isChargePerVehicleMulti: boolean;
  accountVehicles: readonly AccountVehicle[];
  limitPerPlan: boolean;
}

/** The prices with what each would cost for this vehicle as their `amount`, in cents. */
export function getPricesWithTierAmount<P extends Pick<Price, 'id' | 'metadata'>>({
  prices,
  vehicleId,
  isChargePerVehicleMulti,
  accountVehicles,
  limitPerPlan,
}: TierAmountInput<P>): (P & { amount: number })[] {
  return prices.map(({ price, childPriceIds }) => {
    const quantity = isChargePerVehicleMulti
      ? calculateSubscriptionNumber({
          accountVehicles,
          selectedVehicleId: vehicleId,
          limitPerPlan,
          priceId: price.id,
          childPriceIds,
        })
      : 1;
    return { ...price, amount: findPriceAtQuantity(price, quantity) };
  });
}

// A membership that changed its plan has been on the present one since its present item was added.
function startOf(subscription: Subscription, limitPerPlan: boolean) {
  const presentItem = limitPerPlan ? findPresentItem(subscription) : undefined;
  return presentItem?.created ?? subscription.created;
}
