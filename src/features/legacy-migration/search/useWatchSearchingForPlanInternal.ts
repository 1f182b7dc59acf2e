import { useNavigation } from '@react-navigation/native';
import { useFormState } from 'react-hook-form';
import { compactPlate, EFindPosPlanResultFailReason } from '@/common';
import { useOnChange } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { useMigrationDynamicText } from '@/features/legacy-migration/member-lookup/useMigrationDynamicText';
import { type FindPosPlanResult, isPlanFound, type PosPlanId } from '@/features/legacy-migration/PosPlan';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { type PlanSale, useGetPlanSale } from '@/features/legacy-migration/useGetPlanSale';
import { refuseField } from '@/ui';
import { type MemberLookupFormValues, useMigrateMemberLookupForm } from './useMigrateMemberLookupForm';

interface SearchOutcomes {
  onMembershipFound: (posPlanId: PosPlanId) => void;
  onMembershipNotFound: (searched: SearchedPlanParams) => void;
}

/** Goes on when the search that the form of the lookup has started is done, or tells beside the input why it can't. */
export function useWatchSearchingForPlanInternal({ onMembershipFound, onMembershipNotFound }: SearchOutcomes) {
  const { migratedPlanData: found, searchingForMigratedPlan, planSearchesDone } = useMigrationContext();
  const navigation = useNavigation();
  const form = useMigrateMemberLookupForm();
  const { isSubmitted } = useFormState({ control: form.control });
  const getObstacle = useGetObstacle();

  const settle = () => {
    const obstacle = getObstacle(found);
    if (isPlanFound(found) && obstacle === undefined) {
      onMembershipFound(found.plan.pos_plan_id);
      return;
    }
    const values = form.getValues();
    if (isNotFound(found) && values.type !== EMemberLookupType.UserInfo) onMembershipNotFound(getSearched(values));
    const field = FIELDS[values.type];
    if (field) refuseField(form, field, obstacle);
  };

  useOnChange(() => {
    // Other screens of the migration search too, while this one stands below them.
    if (isSubmitted && !searchingForMigratedPlan && navigation.isFocused()) settle();
  }, [isSubmitted, planSearchesDone]);

  return { loading: isSubmitted && searchingForMigratedPlan };
}

/** Gives what stands between the member and the plan, in words. Nothing does where the platform sells it. */
function useGetObstacle() {
  const texts = useMigrationDynamicText();
  const getPlanSale = useGetPlanSale();
  const obstacles: Record<PlanSale, string | undefined> = {
    sold: undefined,
    ended: texts.POS_MIGRATION_INACTIVE_PLAN_ERROR,
    unknown: texts.POS_MIGRATION_UNKNOWN_PLAN_ERROR,
  };

  return (found?: FindPosPlanResult) => {
    if (found && !isPlanFound(found) && found.reason) {
      if (isNotFound(found)) return texts.POS_MIGRATION_MEMBERSHIP_NOT_FOUND_ERROR;
      const isCanceled = found.reason === EFindPosPlanResultFailReason.Canceled;
      return isCanceled ? texts.POS_MIGRATION_MEMBERSHIP_CANCELED_ERROR : found.reason;
    }
    return obstacles[getPlanSale(isPlanFound(found) ? found.plan : undefined)];
  };
}

function isNotFound(found?: FindPosPlanResult) {
  return found && !isPlanFound(found) && found.reason === EFindPosPlanResultFailReason.NotFound;
}

function getSearched({ type, licensePlateNumber, licensePlateState, rfid }: MemberLookupFormValues) {
  if (type === EMemberLookupType.AccountNumber) return { rfidValue: rfid || undefined };
  if (type !== EMemberLookupType.LicensePlate) return {};
  return {
    licensePlateNumberValue: compactPlate(licensePlateNumber ?? '') || undefined,
    licensePlateStateValue: licensePlateState || undefined,
  };
}

const FIELDS: Partial<Record<EMemberLookupType, keyof MemberLookupFormValues>> = {
  [EMemberLookupType.AccountNumber]: 'rfid',
  [EMemberLookupType.LicensePlate]: 'licensePlateNumber',
  [EMemberLookupType.UserInfo]: 'userInfo',
};
