import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { PendingChangeScreenGlobal } from '@/features/plans/pending-change/PendingChangeScreenGlobal';
import { usePlanPaymentSetupCustomerApp } from './usePlanPaymentSetupCustomerApp';

interface PendingChangeScreenProps {
  infoTextOverride?: string;
  /** Where it goes after the change was taken back. Back, unless given. */
  onCompleteActionOverride?: () => unknown;
}

export function PendingChangeScreen({ infoTextOverride, onCompleteActionOverride }: PendingChangeScreenProps) {
  const navigation = useRootNavigation();
  const { accountVehicles } = useAccountData();

  return (
    <PendingChangeScreenGlobal
      accountVehicles={accountVehicles}
      infoTextOverride={infoTextOverride}
      payment={{
        ...usePlanPaymentSetupCustomerApp(),
        handleActionComplete: onCompleteActionOverride ?? navigation.goBack,
      }}
    />
  );
}
