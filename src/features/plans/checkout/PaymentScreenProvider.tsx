import type { PropsWithChildren } from 'react';
import { convertUTCSecondsToDate, EAccountApproach, ESubscriptionSource } from '@/common';
import { type AccountContextRecord, type MobileUser, type StripeSubscription, useBrandingContext } from '@/core';
import { useGetAttendantPromoCodes } from '@/features/checkout/employees/useGetAttendantPromoCodes';
import { EValidateCouponType } from '@/features/checkout/promo-validation/usePromoCodeValidationApi';
import { useSubscriptionPromoCodeValidator } from '@/features/checkout/promo-validation/useSubscriptionPromoCodeValidator';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product, ProductPrice } from '@/features/products/Product';
import { ESubscriptionChangeType } from './ESubscriptionChangeType';
import { getOfferedDiscounts } from './getOfferedDiscounts';
import { getSubscriptionChangeType } from './getSubscriptionChangeType';
import type { PaymentScreenContentProps } from './PaymentScreenContent';
import { PaymentScreenContextProvider } from './PaymentScreenContext';
import { useCalculateCheckoutSummary } from './useCalculateCheckoutSummary';
import { useFetchSubscriptionInvoice } from './useFetchSubscriptionInvoice';
import { useInitialValidation } from './useInitialValidation';

/** Who buys a membership, and what for. */
export interface SubscriptionCheckout {
  currentUser: MobileUser;
  accountContext: AccountContextRecord;
  /** The membership that is there already, with what it costs now. */
  existingSubscriptionData?: { subscription: StripeSubscription; currentPrice: ProductPrice };
  vehicleId?: number | null;
  /** The membership comes from the operator's earlier system. */
  isMigrationPayment?: boolean;
  /** When such a one is first billed, in milliseconds since the epoch. */
  billingCycleAnchor?: number | null;
  /** Of the customer's bill, in place of the card's. */
  initialZipCode?: string | null;
  /** The site whose taxes apply, in place of the closest one. */
  locationOverrideId?: string | null;
  /** Of the staff at the lane. */
  tunnelSessionId?: number | string | null;
  dealCode?: string;
  /** The membership is raised for free. */
  isSubscriptionUpgradeDeal?: boolean;
}

type PaymentScreenProviderProps = PropsWithChildren<
  SubscriptionCheckout &
    Pick<PaymentScreenContentProps, 'initialPromoCodeOverride'> & {
      selectedProduct: Product;
      selectedPrice: ProductPrice;
    }
>;

/** Holds one checkout: of one price, for one vehicle. */
export function PaymentScreenProvider({
  selectedProduct,
  selectedPrice,
  currentUser,
  accountContext,
  existingSubscriptionData,
  vehicleId,
  isMigrationPayment = false,
  billingCycleAnchor,
  initialZipCode,
  locationOverrideId,
  tunnelSessionId,
  dealCode,
  isSubscriptionUpgradeDeal = false,
  initialPromoCodeOverride,
  children,
}: PaymentScreenProviderProps) {
  const signup = usePlanSignup();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const { closest_location_external_id: closestLocationId } = useClosestLocation();
  const locationId = locationOverrideId || closestLocationId || null;

  const { subscription, currentPrice } = existingSubscriptionData ?? {};
  const isMigrating = !!billingCycleAnchor;
  const isPerVehicle = accountContext.account.account_approach__c === EAccountApproach.ChargePerVehicleMulti;
  const existingSubscription = isMigrating ? undefined : subscription;
  const changeType = getSubscriptionChangeType(selectedPrice, currentPrice);
  const isDowngrade = changeType === ESubscriptionChangeType.Downgrade;

  const { invoice, loading, error, retry } = useFetchSubscriptionInvoice({
    selectedPrice,
    currentPrice,
    subscription: existingSubscription,
    isDowngrade,
    isSubscriptionUpgradeDeal,
    promoCodeID: signup.promoCode?.stripe_promotion_code_id,
    billingCycleAnchor,
    // Elsewhere the plan is the account's.
    vehicleId: isPerVehicle ? vehicleId : undefined,
    locationId,
    billingZip: initialZipCode || defaultPaymentMethod?.billing_details?.address?.postal_code,
  });

  const source = getSource(isMigrationPayment, !!subscription);
  const purchase = { priceId: selectedPrice.id, subtotal: invoice?.subtotal ?? 0, tunnelSessionId };
  const { validatePromoCode, validatingPromoCode } = useSubscriptionPromoCodeValidator(
    subscription
      ? { ...purchase, type: EValidateCouponType.ExistingSubscription, subscriptionId: subscription.id, dealCode }
      : { ...purchase, type: EValidateCouponType.NewSubscription, vehicleId: vehicleId ?? null, source, locationId },
  );
  const { getSubscriptionPromoCodes } = useGetAttendantPromoCodes();

  const isUpgrade = changeType === ESubscriptionChangeType.Upgrade;
  const { isProrated } = useCalculateCheckoutSummary(invoice);
  const offeredDiscounts = getOfferedDiscounts({
    selectedPrice,
    existingSubscription,
    isUpgrade,
    isMigrating,
    isSubscriptionUpgradeDeal,
    isProrated,
    tenant: useBrandingContext().info,
  });

  const { handleInitialValidation, isPending, refusedPromoCode } = useInitialValidation({
    validatePromoCode,
    // A change that offers none would take one without a word, and could lose the one that the member has.
    takesPromoCode: !existingSubscription || offeredDiscounts.promoCode,
    promisedCodes: [dealCode, initialPromoCodeOverride],
    currentUsersReferralCode: currentUser.referral_code__c,
  });
  const periodEnd = convertUTCSecondsToDate(existingSubscription?.current_period_end ?? invoice?.next_payment_attempt);

  return (
    <PaymentScreenContextProvider
      value={{
        selectedProduct,
        selectedPrice,
        loading: loading || isPending,
        invoice,
        invoiceError: error,
        retryInvoice: () => retry(),
        handleInitialValidation,
        validatePromoCode,
        validatingPromoCode,
        refusedPromoCode,
        offeredDiscounts,
        getSubscriptionPromoCodes: async () =>
          closestLocationId ? getSubscriptionPromoCodes({ priceId: selectedPrice.id, source, locationId }) : null,
        setPromoCode: signup.setPromoCode,
        appliedPromoCode: signup.promoCode,
        isMigrating,
        isDowngrade,
        isUpgrade,
        isSubscriptionUpgradeDeal,
        currentPeriodEnd: periodEnd?.toLocaleDateString() ?? null,
        billingCycleAnchor,
        currentUser,
        currentPrice,
        accountContext,
        existingSubscription,
      }}
    >
      {children}
    </PaymentScreenContextProvider>
  );
}

function getSource(isMigrationPayment: boolean, hasMembership: boolean) {
  if (isMigrationPayment) return ESubscriptionSource.Legacy;
  return hasMembership ? ESubscriptionSource.Unknown : ESubscriptionSource.New;
}
