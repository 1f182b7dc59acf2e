import type { FoundPlanForm } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberFoundScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useOpenInWizard } from '@/attendant/routes/useOpenInWizard';
import { usePlanRefusalText } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { formatToPhone, useModal } from '@/core';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { isPlanFound, type PosPlan } from '@/features/legacy-migration/PosPlan';
import { useGetPlanSale } from '@/features/legacy-migration/useGetPlanSale';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useAction } from '@/ui';
import { useAttendantWizardMigrateConfirmThatsMe } from './useAttendantWizardMigrateConfirmThatsMe';

/** Brings a plan along for its member. Whoever has no account yet gets one first. */
export function useClaimPlan(posPlan: PosPlan, newVehicle?: VehicleFormValues) {
  const { findPriceById, findPriceProduct } = useProductsContext();
  const getPlanSale = useGetPlanSale();
  const { posPlanId: claimedBefore, setPosPlanId, setSelectedProduct, setSelectedPrice } = usePlanSignup();
  const { checkoutStatus, customerInfo, mergeCustomerInfo } = useAttendantWizardContext();
  const { migratedPlanData: found } = useMigrationContext();
  const confirmThatsMe = useAttendantWizardMigrateConfirmThatsMe();
  const refusal = usePlanRefusalText({ isForOtherCar: true });
  const { showError } = useModal();
  const openInWizard = useOpenInWizard();

  /**
   * What the earlier system knows of them, as far as they haven't told it themselves. What is held since the plan of
   * somebody else was taken for theirs isn't their own.
   */
  const takeOverContact = () => {
    const { name, phone, email, posPlans } = (isPlanFound(found) && found.customer) || {};
    const theirs = [posPlan, ...(posPlans ?? [])].map(({ pos_plan_id }) => pos_plan_id);
    const told = claimedBefore && !theirs.includes(claimedBefore) ? {} : customerInfo;
    mergeCustomerInfo({
      name: told.name || name || undefined,
      phoneNumber: told.phoneNumber || formatToPhone(phone) || undefined,
      email: told.email || email || undefined,
    });
  };

  return useAction(async ({ rfidOnlyMigration, rfidNumber, ...plate }: FoundPlanForm) => {
    if (refusal) return showError(refusal);
    const price = findPriceById(posPlan.zud_price_id);
    const product = findPriceProduct(posPlan.zud_price_id);
    if (!price || !product || getPlanSale(posPlan) !== 'sold') {
      return showError('Cannot find plan, please try again');
    }
    setPosPlanId(posPlan.pos_plan_id);
    setSelectedProduct(product);
    setSelectedPrice(price);

    const { pos_plan_id: posPlanId, id: posPlanIdNumber } = posPlan;
    const { licensePlateNumber, licensePlateState, isTempTag } = plate;
    const typedRfid = rfidOnlyMigration && !posPlan.rfid ? rfidNumber : undefined;
    if (checkoutStatus === ECheckoutStatus.User) {
      const car = {
        license_plate_number: licensePlateNumber,
        license_plate_state: licensePlateState,
        is_temp_tag: isTempTag,
        rfid_number: typedRfid,
        does_not_have_license_plate: rfidOnlyMigration,
      };
      return confirmThatsMe(posPlanId, car, posPlanIdNumber, newVehicle);
    }

    takeOverContact();
    openInWizard(EAttendantWizardScreens.PlanSignupCreateCustomer, {
      posPlanId,
      posPlanIdNumber,
      ...plate,
      doesNotHaveLicensePlate: rfidOnlyMigration,
      rfidNumber: typedRfid,
    });
  });
}
