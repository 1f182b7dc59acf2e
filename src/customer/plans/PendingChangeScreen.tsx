import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useMemberContext } from '@/features/plans/membership/MemberContext';
import { PendingChangeScreenGlobal } from '@/features/plans/pending-change/PendingChangeScreenGlobal';
import { usePlanSignupPaymentsCustomerApp } from './usePlanSignupPaymentsCustomerApp';

interface PendingChangeScreenProps {
  infoTextOverride?: string;
  /** Where it goes after the change was taken back. Back, unless given. */
  onCompleteActionOverride?: () => unknown;
}

export function PendingChangeScreen({ infoTextOverride, onCompleteActionOverride }: PendingChangeScreenProps) {
  const navigation = useRootNavigation();
  const { memberPriceId, memberDatabasePriceId } = useMemberContext();
  const { selectedSubscription, accountApproach, accountVehicles } = useAccountData();
  const { refreshContext } = useAccountsContext();
  const { selectedVehicle } = useGarageContext();
  const payments = usePlanSignupPaymentsCustomerApp();

  return (
    <PendingChangeScreenGlobal
      memberPriceId={memberPriceId}
      memberDatabasePriceId={memberDatabasePriceId}
      accountVehicles={accountVehicles}
      infoTextOverride={infoTextOverride}
      payment={{
        ...payments,
        accountApproach,
        existingSubscription: selectedSubscription,
        vehicleId: selectedVehicle?.id,
        refresh: () => refreshContext(false),
        handleActionComplete: onCompleteActionOverride ?? navigation.goBack,
      }}
    />
  );
}
