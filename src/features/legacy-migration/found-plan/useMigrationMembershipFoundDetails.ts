import { EConfigurableText, EIntervalType, formatPaymentTermLabel, getStripePaymentTermLabel } from '@/common';
import { type AccountVehicle, useConfigurableText } from '@/core';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { ProductPrice } from '@/features/products/Product';
import { usePricesWithTieredAmount } from '@/features/products/usePricesWithTieredAmount';
import {
  useMigrationMembershipBillingCycleAnchor,
  useMigrationMembershipFoundBillingCycleAnchorDateString,
  useMigrationMembershipFoundPriceAmount,
  useMigrationMembershipProductPrice,
} from './billingOfPlan';

export interface FoundPlanSetup {
  plan: PosPlan;
  isChargePerVehicleMulti: boolean;
  accountVehicles?: AccountVehicle[] | null;
  /** The plate as it is entered at present. */
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
}

/** What the member is to recognise their plan by, and what it will cost them when. */
export function useMigrationMembershipFoundDetails({
  plan,
  licensePlateState,
  licensePlateNumber,
  ...pricing
}: FoundPlanSetup) {
  const text = useConfigurableText();
  const { price, planName } = useMigrationMembershipProductPrice({ plan });
  const billingCycleAnchor = useMigrationMembershipBillingCycleAnchor({ plan, membershipProductPrice: price });
  const { billingCycleAnchorDateString } = useMigrationMembershipFoundBillingCycleAnchorDateString({
    billingCycleAnchor,
  });
  const currentPrice = useCurrentPrice(usePricesWithTieredAmount({ ...pricing, prices: price ? [price] : [] })?.[0]);
  const isPrepaidPlan = Boolean(plan.is_prepaid_plan);

  return {
    migrationMembershipFoundDetails: [
      { label: 'CURRENT PLAN', value: plan.pos_plan_name || planName },
      { label: 'LICENSE PLATE', value: [licensePlateState, licensePlateNumber].filter(Boolean).join(' ') || 'Unknown' },
      {
        label: text(EConfigurableText.PosMigrationRfidName, 'RFID NUMBER').toUpperCase(),
        value: plan.rfid || 'Unknown',
      },
      {
        label: 'CURRENT PRICE',
        value: isPrepaidPlan ? `Prepaid through ${billingCycleAnchorDateString}` : currentPrice,
      },
      { label: isPrepaidPlan ? 'EXPIRATION DATE' : 'NEXT BILLING DATE', value: billingCycleAnchorDateString },
    ],
    licensePlateHelperText: getMissingPlateText(licensePlateState, licensePlateNumber),
    isPrepaidPlan,
    billingCycleAnchorDateString,
  };
}

/** "$29.99 per month". */
function useCurrentPrice(price?: ProductPrice) {
  const { priceAmount } = useMigrationMembershipFoundPriceAmount({ price: price?.amount });
  const term = formatPaymentTermLabel(price?.interval_type ?? EIntervalType.MONTH, price?.interval_count ?? 1);
  return getStripePaymentTermLabel(price?.metadata, `${priceAmount} ${term}`);
}

function getMissingPlateText(state?: string | null, number?: string | null) {
  if (state && number) return undefined;
  if (state) return 'Number required';
  return number ? 'State required' : 'License plate required';
}
