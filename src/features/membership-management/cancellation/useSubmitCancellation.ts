import { useNavigation } from '@react-navigation/native';
import { EConfigurableText } from '@/common';
import {
  type StripeSubscription,
  useBrandingContext,
  useConfigurableText,
  useModal,
  useNeedsAssistanceContext,
} from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { useSubscriptionPeriodEndDate } from '@/features/garage/manage/useSubscriptionPeriodEndDate';
import type { RetentionOffer } from '@/features/membership-management/retention/RetentionOfferContext';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';

export interface CancellationReason {
  key: number;
  label: string;
  value: number;
}

export interface CancellationValues {
  /** The value of a `CancellationReason`. Missing where there are none. */
  reason?: number | null;
  /** Nothing until somebody writes. */
  comment: string | null;
}

export interface Cancellation {
  /** Shows the offer, if there is one for somebody who leaves for this reason. */
  maybeGetRetentionOffer: (comment: string, reasonId: number) => Promise<RetentionOffer | undefined>;
  /** At the end of the paid period. */
  cancelPlan: (comment: string, reasonId: number) => Promise<unknown>;
  /** Tells whether the screen shall open a support menu of its own. */
  onShowSupportMenu: () => { showPlanCancellationSupportMenu: boolean };
  accountExternalId: string | undefined;
  numberOfActiveSubscriptions: number;
  numberOfAccountUsers: number;
  selectedSubscription: StripeSubscription | null | undefined;
  selectedVehicleId: number | null | undefined;
}

/** What follows when a member asks to leave: an offer to stay, the cancellation, or a talk with support. */
export function useSubmitCancellation(
  {
    maybeGetRetentionOffer,
    cancelPlan,
    onShowSupportMenu,
    accountExternalId,
    selectedVehicleId,
    ...account
  }: Cancellation,
  reasons: CancellationReason[],
  openSupportMenu: () => void,
) {
  const { info } = useBrandingContext();
  const { setCancellationSupportData } = useNeedsAssistanceContext();
  const { logSubscriptionCancellationAttempt } = useAccountManagerSubscriptionEndpoints();
  const warnOfShareLimit = useShareLimitWarning(account);
  const navigation = useNavigation();

  const turnToSupport = ({ reason, comment }: CancellationValues) => {
    const { label } = reasons.find(({ value }) => value === reason) ?? {};
    setCancellationSupportData({ reason: label || 'Unknown reason', comments: comment || undefined });
    if (onShowSupportMenu().showPlanCancellationSupportMenu) openSupportMenu();
  };

  return async (values: CancellationValues) => {
    const comment = values.comment ?? '';
    const reasonId = values.reason ?? 0;
    if (accountExternalId) {
      // Nobody stays a member because this can't be noted.
      await goOn(() =>
        logSubscriptionCancellationAttempt(accountExternalId, {
          cancelAtPeriodEnd: true,
          comment,
          cancellationReasonId: reasonId,
          vehicleIds: selectedVehicleId ? [selectedVehicleId] : undefined,
        }),
      );
    }

    const mayOffer = info?.enable_retention_bot === true;
    if (mayOffer && reasonId && (await maybeGetRetentionOffer(comment, reasonId))) return;
    if (!mayOffer || !info.allow_in_app_cancellation__c) {
      turnToSupport(values);
      return;
    }
    await cancelPlan(comment, reasonId);
    warnOfShareLimit();
    navigation.goBack();
  };
}

/** Some tenants let as many people share an account as it has plans. With this plan goes the place of one of them. */
function useShareLimitWarning({
  numberOfActiveSubscriptions,
  numberOfAccountUsers,
  selectedSubscription,
}: Pick<Cancellation, 'numberOfActiveSubscriptions' | 'numberOfAccountUsers' | 'selectedSubscription'>) {
  const { info } = useBrandingContext();
  const { confirm } = useModal();
  const text = useConfigurableText();
  const periodEnd = useSubscriptionPeriodEndDate(selectedSubscription);
  const warning = text(EConfigurableText.DynamicShareLimitWarning);
  const isOverLimit =
    info?.use_dynamic_shared_account_limit &&
    numberOfAccountUsers > 1 &&
    numberOfAccountUsers > numberOfActiveSubscriptions;

  return () => {
    if (!isOverLimit || !warning || !periodEnd) return;
    confirm({
      message: warning.replace('[planCancelDate]', periodEnd),
      confirmText: text(EConfigurableText.AcknowledgeMustRemoveLinked, 'Got It'),
      showCancel: false,
      onConfirm() {},
    });
  };
}
