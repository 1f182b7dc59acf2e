import { ActivityIndicator } from 'react-native-paper';
import { EAccountType, EConfigurableText, EPauseStatus, isPrepaidTermReactivateRestricted } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText } from '@/core';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import type { AccountData } from '@/features/accounts/getAccountData';
import type { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useOpenPaymentSelector } from '@/features/garage/actions/useOpenPaymentSelector';
import { useSubscriptionMetadata } from '@/features/garage/manage/useSubscriptionMetadata';
import {
  type MembershipPrices,
  useMembershipOverviewHelpersGlobal,
} from '@/features/membership-management/overview/useMembershipOverviewHelpersGlobal';
import { useMembershipStatusPill } from '@/features/membership-management/overview/useMembershipStatusPill';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useNeedsAssistanceMethods } from '@/features/support/useNeedsAssistanceMethods';
import { EkText } from '@/ui';
import type { ManageMembershipOption } from './ManageMembershipOption';
import { SavedCard } from './SavedCard';
import { type MembershipOperations, useMembershipActions } from './useMembershipActions';

interface ManageMembershipInput extends Omit<MembershipPrices, 'selectedSubscription' | 'pauseStatus'> {
  accountData: Partial<
    Pick<
      AccountData,
      | 'isPrimaryAccountHolder'
      | 'isFleetPayPerWash'
      | 'selectedSubscription'
      | 'subscriptionPauseStatus'
      | 'accountType'
    >
  >;
  billingStatus: EBillingStatus;
  allowedToModifyPlan: boolean;
  /** Missing where the account can't be shared. */
  navToManageLinkedAccounts?: () => void;
  numberOfLinkedAccounts: number;
  executeApproach: ReturnType<typeof useAccountApproachGlobal>;
  navToPlanSignup: () => void;
  navToPausePlan: () => void;
  navToCancelPlan: () => void;
  selectedVehicleId: number | null | undefined;
  primaryAccountHolderName: string;
  isPayingInvoice: boolean;
  handlePayOpenInvoice: () => Promise<string | undefined>;
  actions: MembershipOperations;
}

/** What a customer reads about the selected membership, and what they can do with it. */
export function useManageMembershipOptionsGlobal({
  accountData,
  billingStatus,
  memberPriceId,
  memberDatabasePriceId,
  currentPlanPriceDisplay,
  executeApproach,
  selectedVehicleId,
  actions,
  ...input
}: ManageMembershipInput) {
  const { isPrimaryAccountHolder = false, isFleetPayPerWash = false, selectedSubscription } = accountData;
  const { accountType = EAccountType.Standard } = accountData;
  const pauseStatus = accountData.subscriptionPauseStatus?.pauseStatus ?? EPauseStatus.None;

  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const { findPriceById } = useProductsContext();
  const { canExtend } = useSubscriptionMetadata(selectedSubscription);
  const { SupportMenu, handleOnPress: showSupportMenu } = useNeedsAssistanceMethods();

  const overview = useMembershipOverviewHelpersGlobal({
    selectedSubscription,
    pauseStatus,
    memberPriceId,
    memberDatabasePriceId,
    currentPlanPriceDisplay,
  });
  const { isPrepaidCatalogMembership } = overview;
  const statusPill = useMembershipStatusPill({
    billingStatus,
    memberPriceId,
    memberDatabasePriceId,
    accountType,
    isPrimaryAccountHolder,
    pauseStatus,
    isPrepaidCatalogMembership,
  });

  const { openPaymentSelector } = useOpenPaymentSelector(
    selectedSubscription,
    input.isPayingInvoice,
    input.handlePayOpenInvoice,
  );
  const { isBusy, confirmReactivate, confirmExtend, confirmUnpause } = useMembershipActions({
    executeApproach,
    selectedVehicleId,
    actions,
    openPaymentSelector,
  });

  const isMember = billingStatus !== EBillingStatus.None;
  const isPrimaryMember = isMember && isPrimaryAccountHolder;
  const hasEnded = billingStatus === EBillingStatus.Canceled;
  const isActivePrimary = isPrimaryMember && !hasEnded;
  const hasPause = pauseStatus !== EPauseStatus.None;
  const isPausePending = pauseStatus === EPauseStatus.Pending;
  const endsWithPeriod = selectedSubscription?.cancel_at_period_end === true && !hasEnded;
  const canReactivate =
    endsWithPeriod &&
    !isPrepaidTermReactivateRestricted(
      findPriceById(memberPriceId ?? memberDatabasePriceId),
      selectedSubscription.metadata,
    );
  const goesOn = !canReactivate && !isPrepaidCatalogMembership && memberDatabasePriceId === memberPriceId;
  const isLeftToSupport = hasPause || !(info?.allow_in_app_cancellation__c || info?.enable_retention_bot);
  const date = toDateText(overview.nextInvoiceDate);

  const options: ManageMembershipOption[] = [
    {
      id: 1,
      label: text(EConfigurableText.UserSettingsMembershipStatusLabel, 'Membership Status'),
      rightContent: statusPill,
      active: true,
    },
    {
      id: 2,
      label: canReactivate
        ? 'Reactivate Membership'
        : text(EConfigurableText.ExtendMembershipButtonText, 'Extend Membership'),
      rightContent: isBusy && <Spinner testID={TEST_IDS.ManageMembershipOptions_ActivityIndicator1} />,
      action: canReactivate ? confirmReactivate : confirmExtend,
      disabled: isBusy,
      active:
        isPrimaryAccountHolder &&
        !isFleetPayPerWash &&
        (canExtend || (canReactivate && Boolean(selectedSubscription.cancel_at))),
    },
    {
      id: 3,
      label: 'Current Plan',
      rightContent: toElement(overview.planName),
      action: isPrepaidCatalogMembership ? undefined : input.navToPlanSignup,
      disabled: !input.allowedToModifyPlan,
      active: isMember && (isPrepaidCatalogMembership || !endsWithPeriod),
    },
    {
      id: 4,
      label: isPrepaidCatalogMembership || canReactivate ? 'Plan End Date' : 'Next Invoice Date',
      rightContent: toElement(date),
      active: isActivePrimary && !isPausePending,
    },
    {
      id: 5,
      label: 'Current Terms',
      rightContent: overview.loadingProducts ? (
        <Spinner testID={TEST_IDS.ManageMembershipOptions_ActivityIndicator3} />
      ) : (
        toElement(overview.currentTermsText)
      ),
      active: isActivePrimary,
    },
    {
      id: 6,
      label: 'Payment Method',
      rightContent: (
        <SavedCard subscription={selectedSubscription} isOverdue={billingStatus === EBillingStatus.Overdue} />
      ),
      action: openPaymentSelector,
      active: isPrimaryMember,
    },
    {
      id: 7,
      label: `${text(EConfigurableText.UserSettingsLinkedAccountsName, 'Linked account')}s`,
      rightContent: input.numberOfLinkedAccounts > 0 && toElement(String(input.numberOfLinkedAccounts)),
      action: input.navToManageLinkedAccounts,
      active: input.navToManageLinkedAccounts !== undefined,
    },
    {
      id: 8,
      label: 'Pause Your Plan',
      action: input.navToPausePlan,
      active: info?.allow_in_app_pause_subscription === true && !hasPause && isActivePrimary && goesOn,
    },
    {
      id: 9,
      label: 'Pause Date',
      rightContent: toElement(date),
      active: isActivePrimary && isPausePending,
    },
    {
      id: 10,
      label: text(EConfigurableText.PausedWashScreenButton, 'Unpause Subscription'),
      rightContent: isBusy && <Spinner testID={TEST_IDS.ManageMembershipOptions_ActivityIndicator2} />,
      action: confirmUnpause,
      disabled: isBusy,
      active: isPrimaryAccountHolder && !hasEnded && hasPause && info?.allow_in_app_unpause_subscription === true,
    },
    {
      id: 11,
      label: 'Cancel Plan',
      action: isLeftToSupport ? showSupportMenu : input.navToCancelPlan,
      active: isActivePrimary && !isFleetPayPerWash && goesOn,
    },
    {
      id: 12,
      label: 'Plan Owner',
      rightContent: toElement(input.primaryAccountHolderName),
      active: !isPrimaryAccountHolder,
    },
  ];

  return { manageMembershipOptions: options.filter(({ active }) => active), SupportMenu, showSupportMenu };
}

function toDateText(seconds: number | null | undefined) {
  return seconds ? new Date(seconds * 1000).toLocaleDateString() : undefined;
}

function toElement(text: string | undefined) {
  return text && <EkText testID={TEST_IDS.ManageMembershipOptions_EkText}>{text}</EkText>;
}

function Spinner({ testID }: { testID: string }) {
  return <ActivityIndicator testID={testID} accessibilityLabel="Loading" size="small" />;
}
