import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import {
  EkLoadingScreen,
  useConfiguration,
  useImpersonationModeHelpers,
  useIntegrationContext,
  useOnChange,
} from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { useClaimWashes } from '@/customer/wash-wizard/unclaimed-washes/useClaimWashes';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { InactiveEmployeeScreen } from '@/features/blocked-accounts/InactiveEmployeeScreen';
import { InactiveMembershipScreen } from '@/features/blocked-accounts/InactiveMembershipScreen';
import { useEmployeeContext } from '@/features/checkout/employees/EmployeeContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { useIsFocusedEffect } from '@/ui';
import { EkFindLocationScreen } from './find-location/EkFindLocationScreen';
import { WashWalletScreenCustomerApp } from './find-location/WashWalletScreenCustomerApp';
import { NoSubscriptionContent } from './NoSubscriptionContent';
import { OverDuePaymentScreenCustomerApp } from './OverDuePaymentScreenCustomerApp';
import { selectWashContent, type WashContent } from './selectWashContent';
import { useInitiliazeWashWizardSessionOnFocus } from './useInitiliazeWashWizardSessionOnFocus';
import { useShowUnusedCode } from './useShowUnusedCode';
import { useWashTypeRequest } from './useWashTypeRequest';

/** The first screen of the wash tab. */
export function WashScreen() {
  const { params } = useRoute<RouteProp<WashTabParamList, 'Initial'>>();
  const { checkoutSessionId, initialized } = useWashWizardSession();
  const { setInitialPromoCode } = useGetWashContext();
  const { washWalletBalanceLoading, hasWalletWashesAvailable, ...wallet } = useWashWalletContext();
  const account = useAccountData();
  const { employee } = useEmployeeContext();
  const { currentState } = useConfiguration().app;
  // Whether a wash goes back to the wallet when its code is left depends on the site's system.
  const { loadingActiveIntegrations } = useIntegrationContext();

  const sessionId = useInitiliazeWashWizardSessionOnFocus();
  const hasBegun = initialized && sessionId === checkoutSessionId;
  // What is paid comes before anything new.
  const isReady = useClaimWashes(hasBegun ? sessionId : undefined);
  useShowUnusedCode(isReady);
  const isStarting = useWashTypeRequest(isReady);

  // Each time somebody is sent here the parameters are new ones, also for a deal that they have opened before. Whoever
  // comes back without a code has only looked around, and keeps theirs until they have used or removed it.
  useOnChange(() => {
    if (params?.promoCode) setInitialPromoCode(params.promoCode);
  }, [params]);
  useIsFocusedEffect(() => {
    if (washWalletBalanceLoading || currentState !== 'active') return;
    // Some may have come since, as a gift or from staff: nobody is to pay for a wash that they have.
    wallet.getWashWalletBalance({ setLoading: !wallet.washWalletBalanceByWashType });
  }, [currentState]);

  const Content =
    CONTENTS[
      selectWashContent({
        ...useImpersonationModeHelpers(),
        ...useMemberContext(),
        ...account,
        payPerWash: params?.payPerWash ?? false,
        hasWalletWashesAvailable,
        isActiveEmployee: !!employee?.employee?.active,
      })
    ];
  const isLoading = !isReady || isStarting || washWalletBalanceLoading || loadingActiveIntegrations;
  return isLoading ? <EkLoadingScreen /> : <Content />;
}

const CONTENTS: Record<WashContent, ComponentType> = {
  findLocation: EkFindLocationScreen,
  wallet: WashWalletScreenCustomerApp,
  inactiveEmployee: InactiveEmployeeScreen,
  inactiveMembership: InactiveMembershipScreen,
  overduePayment: OverDuePaymentScreenCustomerApp,
  noSubscription: NoSubscriptionContent,
};
