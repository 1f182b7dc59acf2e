import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { DynamicSql } from '@/common';
import { type MobileUser, useDynamicApi, useFetchDataByKey, useUserImpersonation } from '@/core';
import { isPlanFound, type PosPlanId } from '@/features/legacy-migration/PosPlan';
import { usePaymentActions } from '@/features/plans/completion/usePaymentActions';
import { useRfidIntegration } from '@/features/vehicle-capture/rfid/useRfidIntegration';
import { useCompletionSteps } from './useCompletionSteps';
import { usePlanPaymentSetupAttendantApp } from './usePlanPaymentSetupAttendantApp';

/** Ends the sale of a plan that renews itself, or the move of one from the earlier system. */
export function useCompletePlanSignupWithAttendantWizard(user?: MobileUser, posPlanId?: PosPlanId | null) {
  const { steps, goToRfidScreen, watchCompletion } = useCompletionSteps(posPlanId);
  const lacksTag = useLacksTag();
  const isPaidInAdvance = useIsPaidInAdvance(posPlanId);

  return watchCompletion(
    usePaymentActions({
      ...usePlanPaymentSetupAttendantApp(),
      ...steps,
      user,
      posPlanId: posPlanId ?? null,
      goToRfidScreen: lacksTag ? goToRfidScreen : undefined,
      requirePaymentMethod: !isPaidInAdvance,
    }),
  );
}

/** Whether the car is to get a tag, by which the site knows its members. */
function useLacksTag() {
  const { rfidEnabled } = useRfidIntegration();
  const { impersonatingUserId } = useUserImpersonation();
  const { vehicleId } = useVehicleContextAttendantApp();
  const { dynamic } = useDynamicApi();
  const { data } = useFetchDataByKey(vehicleId, id => dynamic<{ rfid?: string | null }>(queryTags(id)), {
    followsAccount: false,
  });
  return rfidEnabled && !!impersonatingUserId && !data?.[0]?.rfid;
}

const queryTags = (vehicleId: number) =>
  new DynamicSql('vehicleRfids', tags =>
    tags.setColumns(['id', 'rfid', 'vehicle_id']).addCondition(tags.eq('vehicle_id', vehicleId)),
  );

/** What was paid in the earlier system for a term isn't paid again. */
function useIsPaidInAdvance(posPlanId?: PosPlanId | null) {
  const { migratedPlanData: found } = useMigrationContextAttendantApp();
  if (!posPlanId || !isPlanFound(found)) return false;
  const plans = [found.plan, ...(found.customer?.posPlans ?? [])];
  return !!plans.find(({ pos_plan_id }) => pos_plan_id === posPlanId)?.is_prepaid_plan;
}
