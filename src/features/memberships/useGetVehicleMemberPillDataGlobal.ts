import {
  calculateIsPastDue,
  calculateIsSubscriptionStatusActiveStatus,
  EAccountType,
  EPauseStatus,
  EStripeSubscriptionStatus,
} from '@/common';
import { useFetchDataByKey } from '@/core';
import { isRecurring } from '@/features/products/keepPrices';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { EChipType } from './EChipType';
import { type PlanDetails, useGetPlanDetailsGlobal } from './useGetPlanDetailsGlobal';
import type { PlanOverview } from './useMergeAccountContextWithOverviews';

/** What a vehicle's card says of its membership. */
export interface VehicleMemberPillData {
  /** The plan's name, or what there is in its place. */
  accountMembershipType?: string;
  accountMembershipActivityStatus?: StatusLine;
  vehicleAddedStatus?: StatusLine;
  memberSince?: Date;
  chipType: EChipType;
}

interface StatusLine {
  statusPrefix: string;
  statusDate: string;
}

interface PillInput {
  garageVehicle: GarageVehicle;
  accounts: PlanOverview[] | undefined;
  selectedAccountId: string | undefined;
  accountType: EAccountType;
  isChargePerVehicle: boolean;
  /** Gives nothing where no invoice is past due. */
  getPastDueInvoiceDate: (subscriptionId: string) => Promise<string | null | undefined>;
}

export function useGetVehicleMemberPillDataGlobal({
  garageVehicle,
  accounts,
  selectedAccountId,
  accountType,
  isChargePerVehicle,
  getPastDueInvoiceDate,
}: PillInput): VehicleMemberPillData {
  const { getPlanNameByPriceId, pricesKeyedById } = useProductsContext();
  const plan = useGetPlanDetailsGlobal({ garageVehicle, accounts, selectedAccountId, accountType, pricesKeyedById });
  const overdueSince = useOverdueDate(plan, getPastDueInvoiceDate);

  const { activePriceId, canceledDate, memberSince, vehicleAddedOn, subscriptionStatus } = plan;
  const isMember = isChargePerVehicle
    ? Boolean(activePriceId)
    : calculateIsSubscriptionStatusActiveStatus(subscriptionStatus);
  const price = activePriceId ? pricesKeyedById[activePriceId] : undefined;
  const isPaidAtOnce = price !== undefined && !isRecurring(price);

  const getMembershipType = () => {
    const isCanceled = subscriptionStatus === EStripeSubscriptionStatus.Canceled;
    if (isCanceled && canceledDate) return `Canceled ${canceledDate.toLocaleDateString()}`;
    if (accountType === EAccountType.FleetPayPerWash) return accountType;
    if (!isMember) return 'No Membership';
    return activePriceId ? getPlanNameByPriceId(activePriceId) : undefined;
  };

  return {
    accountMembershipType: getMembershipType(),
    accountMembershipActivityStatus: getActivityStatus(plan, { isMember, isPaidAtOnce, overdueSince }),
    vehicleAddedStatus: vehicleAddedOn && toLine('Added on', vehicleAddedOn),
    memberSince,
    chipType: getChipType(plan, isMember),
  };
}

/** Asked once for each overdue plan that is shown. */
function useOverdueDate(
  { subscriptionId, subscriptionStatus, currentPeriodStart }: PlanDetails,
  getPastDueInvoiceDate: PillInput['getPastDueInvoiceDate'],
) {
  const overdueId = calculateIsPastDue({ status: subscriptionStatus }) ? subscriptionId : undefined;
  const { data, loading, isError } = useFetchDataByKey(overdueId, getPastDueInvoiceDate, { followsAccount: false });

  // A failure is reported. The card does without the date.
  if (!overdueId || loading || isError) return undefined;
  return data ? new Date(data) : currentPeriodStart;
}

function getActivityStatus(
  { pauseData, currentPeriodEnd, canceledDate, cancelAt, ...plan }: PlanDetails,
  { isMember, isPaidAtOnce, overdueSince }: { isMember: boolean; isPaidAtOnce: boolean; overdueSince?: Date },
): StatusLine | undefined {
  const endsOn = canceledDate ?? cancelAt ?? (isPaidAtOnce ? currentPeriodEnd : undefined);

  if (pauseData?.pauseStatus === EPauseStatus.Paused && pauseData.pauseEndDate) {
    return toLine('Paused until', pauseData.pauseEndDate);
  }
  if (pauseData?.pauseStatus === EPauseStatus.Pending && currentPeriodEnd) return toLine('Pauses on', currentPeriodEnd);
  if (overdueSince) return toLine('Overdue as of', overdueSince);
  if (!isMember) return undefined;
  if (endsOn) {
    const isCanceled = plan.subscriptionStatus === EStripeSubscriptionStatus.Canceled;
    return isCanceled ? undefined : toLine(plan.autoCancelDate || isPaidAtOnce ? 'Ends on' : 'Cancels on', endsOn);
  }
  if (!currentPeriodEnd) return undefined;

  const isChanging = plan.tempPriceId !== undefined && plan.tempPriceId === plan.activePriceId;
  return toLine(isChanging ? 'Changes on' : 'Renews on', currentPeriodEnd);
}

function getChipType({ pauseData }: PlanDetails, isMember: boolean) {
  if (pauseData && pauseData.pauseStatus !== EPauseStatus.None) return EChipType.Paused;
  return isMember ? EChipType.Member : EChipType.NonMember;
}

function toLine(statusPrefix: string, date: Date): StatusLine {
  return { statusPrefix, statusDate: date.toLocaleDateString() };
}
