import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useSaleState } from '@/attendant/acting-for/useSaleState';
import type { SelectWashParams } from '@/attendant/routes/AttendantWizardParamList';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkLoadingScreen, useConfigurableText, useImpersonationModeHelpers, useOnChange } from '@/core';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { InactiveMembershipScreen } from '@/features/blocked-accounts/InactiveMembershipScreen';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { EmptyViewPlaceholder, useIsFocusedEffect } from '@/ui';
import { AttendantWizardSelectWashScreen } from './AttendantWizardSelectWashScreen';
import { ESelectWashScreen } from './ESelectWashScreen';
import { OverDuePaymentScreenAttendantApp } from './members/OverDuePaymentScreenAttendantApp';
import { useCalculateBillingStatusAttendantApp } from './members/useCalculateBillingStatusAttendantApp';
import { useCanMemberWashBePulledAttendantApp } from './members/useCanMemberWashBePulledAttendantApp';
import { WashWalletScreenAttendantApp } from './members/WashWalletScreenAttendantApp';

/** The washes that staff can sell or pull for the customer at the lane, unless something about them comes first. */
export function SelectWashScreenRouter() {
  useTakeScannedPromotion();
  const { canMemberWashBePulled, loading } = useCanMemberWashBePulledAttendantApp();
  const [wantsNewWash, setWantsNewWash] = useSaleState(false);
  // Whoever comes back finds the prepaid washes again.
  useIsFocusedEffect(() => setWantsNewWash(false));
  const screen = useScreen(loading, wantsNewWash);

  if (screen === ESelectWashScreen.Loading) return <EkLoadingScreen loadingText="Loading wash types..." />;
  if (!canMemberWashBePulled) return <MemberWashRefused />;
  if (screen === ESelectWashScreen.SelectWash) {
    return (
      <AttendantWizardLayout
        headerKey={EConfigurableText.AmWizardSelectWashHeader}
        subheaderKey={EConfigurableText.AmWizardSelectWashSubheader}
      >
        <AttendantWizardSelectWashScreen />
      </AttendantWizardLayout>
    );
  }
  const Screen = SCREENS[screen];
  return <Screen handleNavToGetNewWash={() => setWantsNewWash(true)} />;
}

type ScreenBefore = Exclude<ESelectWashScreen, ESelectWashScreen.Loading | ESelectWashScreen.SelectWash>;

const SCREENS: Record<ScreenBefore, ComponentType<{ handleNavToGetNewWash: () => void }>> = {
  [ESelectWashScreen.WashWalletBalance]: WashWalletScreenAttendantApp,
  [ESelectWashScreen.OverduePayment]: OverDuePaymentScreenAttendantApp,
  [ESelectWashScreen.InactiveFleet]: () => <InactiveMembershipScreen />,
};

function useScreen(isRuleLoading: boolean, wantsNewWash: boolean): ESelectWashScreen {
  const { loading, washData } = useGetWashContext();
  const { hasWalletWashesAvailable, washWalletBalanceLoading } = useWashWalletContext();
  const { isGuestMode } = useImpersonationModeHelpers();
  const { isFleetOrFleetPayPerWash, hasActiveSubscription } = useAccountDataNullableAttendantApp();
  const billingStatus = useCalculateBillingStatusAttendantApp();

  // What is there stays while it's loaded again: the wallet after each wash.
  if ((loading && !washData) || washWalletBalanceLoading || isRuleLoading) return ESelectWashScreen.Loading;
  if (isFleetOrFleetPayPerWash && !hasActiveSubscription) return ESelectWashScreen.InactiveFleet;
  if (hasWalletWashesAvailable && !isGuestMode && !wantsNewWash) return ESelectWashScreen.WashWalletBalance;
  if (billingStatus === EBillingStatus.Overdue && !wantsNewWash) return ESelectWashScreen.OverduePayment;
  return ESelectWashScreen.SelectWash;
}

function MemberWashRefused() {
  const text = useConfigurableText();
  return (
    <EmptyViewPlaceholder
      brandImage={EBrandingImage.AttendantMemberWashRestricted}
      title="Member Wash Cannot Be Pulled"
      message={text(
        EConfigurableText.AttendantsNotAllowedToPullMemberWashCodesMessage,
        'This customer does not meet the requirements for a wash code to be pulled.',
        'mayBeEmpty',
      )}
    />
  );
}

/** From the code that was scanned before. */
function useTakeScannedPromotion() {
  const { initialPromoCode, validForWashTypeIds, skipToCheckout, isPromotionalFormCode } = (useRoute().params ??
    {}) as SelectWashParams;
  const wash = useGetWashContext();

  useOnChange(() => {
    if (initialPromoCode) wash.setInitialPromoCode(initialPromoCode);
    wash.setPromoValidForWashTypeIds(validForWashTypeIds);
    wash.setSkipToCheckout(skipToCheckout ?? false);
    wash.setIsPromotionalFormCode(isPromotionalFormCode ?? false);
  }, [initialPromoCode, validForWashTypeIds, skipToCheckout, isPromotionalFormCode]);
}
