import { use } from 'react';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { useAcceptRetentionOffer } from '@/customer/plans/useAcceptRetentionOffer';
import { useAccountApproachCustomerApp } from '@/customer/plans/useAccountApproachCustomerApp';
import { useTieredPriceInfoCustomerApp } from '@/customer/products/useTieredPriceInfoCustomerApp';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePauseMembershipGlobal } from '@/features/membership-management/pause/usePauseMembershipGlobal';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useOpenGarage } from './useOpenGarage';

export function usePauseMembershipCustomerApp() {
  const { memberPriceId, memberDatabasePriceId } = useMemberContext();
  const { selectedSubscription, subscriptionPauseStatus } = useAccountData();
  const { findPriceById } = useProductsContext();
  const { selectedVehicle } = useGarageContext();
  const { pauseSubscription } = useAccountUserManager();
  const { pauseVehicleSubscription } = use(AccountVehicleManagerContext);
  const acceptRetentionOffer = useAcceptRetentionOffer();
  const openGarage = useOpenGarage();

  return usePauseMembershipGlobal({
    memberPriceId,
    memberDatabasePriceId,
    selectedSubscription,
    pauseStatus: subscriptionPauseStatus.pauseStatus,
    currentPlanPriceDisplay: useTieredPriceInfoCustomerApp(findPriceById(memberPriceId)),
    executeApproach: useAccountApproachCustomerApp(),
    pauseSubscription,
    pauseVehicleSubscription,
    selectedVehicleId: selectedVehicle?.id,
    onComplete({ numberOfCycles }) {
      acceptRetentionOffer(`Pause offer - Pause length: ${numberOfCycles} cycles`);
      openGarage();
    },
  });
}
