import { type EAppIdId, EIntervalType, EPaymentTypeId, getStripePaymentLabel, type Invoice } from '@/common';
import { type MobileUser, useFetchDataWithDependencies, useOnChange, useOnReturn } from '@/core';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { usePrepaidSubscriptionPurchaseApi } from '@/features/plans/completion/usePrepaidSubscriptionPurchaseApi';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { ProductPrice } from '@/features/products/Product';
import { getPriceInfo } from '@/features/products/prices/getPriceInfo';
import { useOneAtATime } from '@/ui';

export interface PrepaidSubscriptionBuyer {
  user?: Pick<MobileUser, 'zip_code__c'> | null;
  /** In place of the user's own. */
  zipCode?: string | null;
  /** External. */
  accountId?: string;
  appId: EAppIdId;
  /** The saved card to charge. */
  paymentMethodId?: string;
  vehicleId?: number | null;
}

/** The invoice of a plan whose whole term is paid at once. There is none for other plans. */
export function usePrepaidSubscriptionInvoiceGlobal({
  user,
  zipCode,
  accountId,
  appId,
  paymentMethodId,
  vehicleId,
}: PrepaidSubscriptionBuyer) {
  const { selectedPrice, selectedProduct, ...signup } = usePlanSignup();
  const { closestLocation, closest_location_external_id: locationId } = useClosestLocation();
  const { createPurchase } = usePrepaidSubscriptionPurchaseApi();
  const { claimEarlier } = useUnclaimedPurchases();

  const isPrepaidSubscription = selectedPrice?.prepaid_price_in_cents != null;
  const priceId = isPrepaidSubscription ? selectedPrice.id : undefined;
  const purchaserZipCode = zipCode || user?.zip_code__c || closestLocation?.zip_code__c || undefined;

  const request = async () => {
    if (!priceId || !accountId || !locationId || !purchaserZipCode) return;
    const purchase = { accountId, priceId, locationId, purchaserZipCode, vehicleId: vehicleId ?? undefined };
    await signup.requestPrepaidSubscriptionInvoice(purchase, async () => {
      await claimEarlier();
      return createPurchase({ ...purchase, appId, paymentTypeId: EPaymentTypeId.Card, paymentMethodId });
    });
  };
  // Another account must not make a second one by itself: it comes with its own id.
  const { loading, error, retry } = useFetchDataWithDependencies(
    request,
    [accountId, priceId, locationId, purchaserZipCode, vehicleId],
    { followsAccount: false },
  );
  // After hours in the background another one takes its place.
  useOnReturn(() => retry());

  useOnChange(() => {
    signup.setPrepaidSubscriptionPurchaserZipCode(isPrepaidSubscription ? purchaserZipCode : undefined);
  }, [isPrepaidSubscription, purchaserZipCode]);

  const changes = useOneAtATime();
  const modifyInvoice = async (change: () => Promise<Invoice>) => {
    if (changes.isBusy) throw new InvoiceBusyError();
    await changes.run(async () => signup.setPrepaidSubscriptionInvoice(await change()));
  };
  const invoice = signup.prepaidSubscriptionInvoice ?? null;
  const priceInfo = isPrepaidSubscription ? getPrepaidPriceInfo(selectedPrice) : undefined;

  return {
    invoice,
    loadingInvoice: isPrepaidSubscription && (loading || changes.isBusy),
    invoiceError: isPrepaidSubscription ? error : null,
    priceInfo,
    isPrepaidSubscription,
    purchaserZipCode,
    productName: selectedProduct?.name || 'Unlimited Plan',
    priceLabel: priceInfo ? getStripePaymentLabel(selectedPrice?.metadata, `${priceInfo.text} ${priceInfo.label}`) : '',
    ...useInvoiceGiftCards({ invoice, modifyInvoice }),
  };
}

function getPrepaidPriceInfo({ prepaid_price_in_cents, interval_type, interval_count }: ProductPrice) {
  return getPriceInfo(prepaid_price_in_cents ?? 0, interval_type ?? EIntervalType.MONTH, interval_count || 1);
}
