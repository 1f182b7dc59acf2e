import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchData } from '@/core';

const TUNNEL_WASHES = new DynamicSql('washTypeCategory', query => query.addCondition(query.eq('name', 'Tunnel')));

/** Where cameras watch the lanes, only what a tunnel washes is sold. */
export function useAttendantWizardWashCategoryFilter() {
  const { dynamic } = useDynamicApi();
  const hasBoards = useShowAutomatedVehicleDetection();
  const { data } = useFetchData(() => dynamic<{ external_id__c: string }>(TUNNEL_WASHES), { followsAccount: false });
  const id = data?.[0]?.external_id__c;

  return hasBoards && id ? [id] : undefined;
}
