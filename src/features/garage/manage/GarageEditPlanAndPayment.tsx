import { calculateIsActiveSubscription, calculateIsPastDue } from '@/common';
import type { StripeSubscription } from '@/core';
import { IntegrationVehicleCard } from '@/features/garage/integration/IntegrationVehicleCard';
import type { ProductPrice } from '@/features/products/Product';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { ActiveDiscountCard } from './ActiveDiscountCard';
import { ActivePlanCard, type PriceDisplay } from './ActivePlanCard';
import { PaymentFailedIndicator } from './PaymentFailedIndicator';
import { PaymentMethodCardGlobal } from './PaymentMethodCardGlobal';

export interface GarageEditPlanAndPaymentProps {
  garageVehicle: GarageVehicle | undefined;
  selectedSubscription: StripeSubscription | null | undefined;
  priceDisplay: PriceDisplay;
  currentPrice: ProductPrice | undefined;
  navToManageMembership: () => void;
  navToCaptureRFID: () => void;
  openPaymentSelector: () => void;
  isPayingInvoice: boolean;
}

/** The plan of one vehicle, and how it is paid. */
export function GarageEditPlanAndPayment({
  garageVehicle,
  selectedSubscription,
  priceDisplay,
  currentPrice,
  navToManageMembership,
  navToCaptureRFID,
  openPaymentSelector,
  isPayingInvoice,
}: GarageEditPlanAndPaymentProps) {
  if (!selectedSubscription || !calculateIsActiveSubscription(selectedSubscription)) return null;
  if (!garageVehicle?.accountVehicle.vehicle) return null;
  return (
    <>
      {calculateIsPastDue(selectedSubscription) && (
        <PaymentFailedIndicator openPaymentSelector={openPaymentSelector} isPayingInvoice={isPayingInvoice} />
      )}
      <ActivePlanCard
        priceDisplay={priceDisplay}
        currentPrice={currentPrice}
        navToManageMembership={navToManageMembership}
      />
      <ActiveDiscountCard
        coupon={selectedSubscription.discount?.coupon}
        subscriptionCost={priceDisplay.unitAmount || undefined}
        price={currentPrice}
      />
      <IntegrationVehicleCard vehicle={garageVehicle.accountVehicle.vehicle} navToCaptureRFID={navToCaptureRFID} />
      <PaymentMethodCardGlobal selectedSubscription={selectedSubscription} openPaymentSelector={openPaymentSelector} />
    </>
  );
}
