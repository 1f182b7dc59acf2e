import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

/** Where cameras watch the lanes, only what a tunnel washes is sold. */
export function useAttendantWizardWashCategoryFilter() {
  const { dynamic } = useDynamicApi();
  const category = useShowAutomatedVehicleDetection() ? 'Tunnel' : undefined;
  const { data, loading } = useFetchDataByKey(
    category,
    name => dynamic<{ external_id__c: string }>(queryCategory(name)),
    { followsAccount: false },
  );
  const id = data?.[0]?.external_id__c;

  return { categoryExtIds: id ? [id] : undefined, loading };
}

const queryCategory = (name: string) =>
  new DynamicSql('washTypeCategory', category => category.addCondition(category.eq('name', name)));
