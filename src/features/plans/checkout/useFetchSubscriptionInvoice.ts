import { type StripeSubscription, useFetchDataWithDependencies } from '@/core';
import {
  type NewSubscriptionPreview,
  type SubscriptionChangePreview,
  useInvoiceEndpoints,
} from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { ProductPrice } from '@/features/products/Product';
import { findPlanItem } from './findPlanItem';

interface SubscriptionPurchase {
  selectedPrice: ProductPrice;
  currentPrice?: ProductPrice;
  /** The membership to change. Without one a new one begins. */
  subscription?: StripeSubscription;
  isDowngrade: boolean;
  isSubscriptionUpgradeDeal: boolean;
  /** Only new memberships are billed with one. */
  promoCodeID?: string;
  /** In milliseconds since the epoch. */
  billingCycleAnchor?: number | null;
  vehicleId?: number | null;
  /** The site whose taxes apply. */
  locationId?: string | null;
  /** Not sent, but another zip means another invoice: the server may tax by the card's address. */
  billingZip?: string | null;
}

/** Asks the server what it would bill, and again after each change of what the amount depends on. */
export function useFetchSubscriptionInvoice(purchase: SubscriptionPurchase) {
  const { previewNewSubscriptionInvoice, previewSubscriptionInvoice } = useInvoiceEndpoints();
  const { selectedPrice, currentPrice, subscription, promoCodeID, locationId, billingZip } = purchase;

  const preview = async () => {
    if (selectedPrice.id === currentPrice?.id) throw new Error('Current price ID cannot be the same as new Price ID');
    const invoice = await (subscription
      ? previewSubscriptionInvoice(describeChange(purchase, subscription))
      : previewNewSubscriptionInvoice(describeBeginning(purchase)));
    if (!invoice) throw new Error(`The server has no preview for price ${selectedPrice.id}.`);
    return invoice;
  };

  const { data, loading, error, retry } = useFetchDataWithDependencies(preview, [
    selectedPrice.id,
    promoCodeID,
    locationId,
    billingZip,
  ]);
  return { invoice: data, loading, error, retry };
}

function describeChange(
  { selectedPrice, currentPrice, vehicleId, isDowngrade, isSubscriptionUpgradeDeal }: SubscriptionPurchase,
  subscription: StripeSubscription,
): SubscriptionChangePreview {
  const item = findPlanItem(subscription, currentPrice);
  if (!item || !currentPrice) throw new Error('Cannot find current plan item on subscription');
  const quantity = item.quantity ?? 1;

  return {
    vehicleId: vehicleId ?? undefined,
    addPriceData: { id: selectedPrice.id, quantity },
    removePriceData: { id: currentPrice.id, quantity },
    // What costs more is paid from today on.
    prorationBehavior: isDowngrade || isSubscriptionUpgradeDeal ? 'none' : 'always_invoice',
  };
}

function describeBeginning({
  selectedPrice,
  promoCodeID,
  billingCycleAnchor,
  locationId,
}: SubscriptionPurchase): NewSubscriptionPreview {
  return {
    addPriceData: { id: selectedPrice.id, quantity: 1 },
    promoCodeId: promoCodeID,
    billingCycleAnchor: billingCycleAnchor ?? undefined,
    prorationBehavior: billingCycleAnchor ? 'none' : 'always_invoice',
    locationId: locationId ?? '',
  };
}
