import { calculateHasJoined, findPresentItem } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMemberPriceIdsCustomerApp } from '@/customer/accounts/useMemberPriceIdsCustomerApp';
import { useEditVehicleActionsCustomer } from '@/customer/garage/actions/useEditVehicleActionsCustomer';
import { useGarageModificationHelpersCustomerApp } from '@/customer/garage/actions/useGarageModificationHelpersCustomerApp';
import { useManageVehicleNavActionsCustomerApp } from '@/customer/garage/actions/useManageVehicleNavActionsCustomerApp';
import { useOpenPaymentSelectorCustomerApp } from '@/customer/garage/actions/useOpenPaymentSelectorCustomerApp';
import { useShowMigrationMenuOption } from '@/customer/garage/migration/useShowMigrationMenuOption';
import { useGetVehicleMemberPillDataCustomer } from '@/customer/garage/useGetVehicleMemberPillDataCustomer';
import { useTieredPriceInfoCustomerApp } from '@/customer/products/useTieredPriceInfoCustomerApp';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useGarageContext } from '@/features/garage/GarageContext';
import { GarageManageVehicleScreenGlobal } from '@/features/garage/manage/GarageManageVehicleScreenGlobal';
import { useGetPaymentDetailsForRecurringPayments } from '@/features/payment-methods/useGetPaymentDetailsForRecurringPayments';
import { useProductsContext } from '@/features/products/ProductsContext';
import { getPriceInfoForAll } from '@/features/products/prices/getPriceInfo';

export function GarageManageVehicleScreenCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const { accountApproach, selectedSubscription, isChargePerVehicleMulti, isFleetChargePerVehicle } = useAccountData();
  const { allowedToTransfer, showReactivate, showUnpause } = useGarageModificationHelpersCustomerApp();

  const mayMigratePlan = useShowMigrationMenuOption();

  const { findPriceById } = useProductsContext();
  const { memberPriceId, memberDatabasePriceId } = useMemberPriceIdsCustomerApp();
  const currentPrice = findPriceById(memberPriceId);
  // Another card pays what comes next: after a pause, and after a change of plan that lies ahead.
  const nextPrice = findPriceById(memberDatabasePriceId);
  const quantity = findPresentItem(selectedSubscription)?.quantity;
  const priceDisplay = getPriceInfoForAll(currentPrice, useTieredPriceInfoCustomerApp(currentPrice), quantity);
  const nextPriceInfo = getPriceInfoForAll(nextPrice, useTieredPriceInfoCustomerApp(nextPrice), quantity);
  const paymentDetails = useGetPaymentDetailsForRecurringPayments({
    selectedPrice: nextPrice,
    discount: selectedSubscription?.discount,
    effectiveDate: selectedSubscription?.pause_collection?.resumes_at ?? selectedSubscription?.current_period_end,
    unitAmount: nextPriceInfo.unitAmount,
  });

  return (
    <GarageManageVehicleScreenGlobal
      selectedSubscription={selectedSubscription}
      isChargePerVehicleMulti={isChargePerVehicleMulti}
      isFleetChargePerVehicle={isFleetChargePerVehicle}
      priceDisplay={priceDisplay}
      currentPrice={currentPrice}
      vehiclePillData={useGetVehicleMemberPillDataCustomer(selectedVehicle)}
      allowedToTransfer={allowedToTransfer}
      showReactivate={showReactivate}
      showUnpause={showUnpause}
      showMigrateMembership={mayMigratePlan && !calculateHasJoined(selectedVehicle?.accountVehicle.subscription)}
      editVehilceActions={useEditVehicleActionsCustomer()}
      executeApproach={useAccountApproachGlobal(accountApproach)}
      navActions={useManageVehicleNavActionsCustomerApp()}
      {...useOpenPaymentSelectorCustomerApp({ paymentDetails })}
    />
  );
}
