import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useEffectiveAccountApproach } from '@/attendant/acting-for/useEffectiveAccountApproach';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { DynamicSql, EAccountApproach } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';

/**
 * Whether the site's earlier system has trouble with the account at the lane, or with its car where each has a plan. It's
 * asked only where that `matters`.
 */
export function useGetIntegrationErrorAttendantApp(matters: boolean) {
  const { dynamic } = useDynamicApi();
  const execute = useAccountApproachGlobal(useEffectiveAccountApproach());
  const { legacyPosIntegrationId } = useCurrentLocationIntegration();
  const accountExtId = useAccountDataNullableAttendantApp().account?.external_id__c;
  const { vehicleId } = useVehicleContextAttendantApp();

  const query = execute<DynamicSql | undefined>({
    chargePerUser: () => queryErrors('integrationAccounts', legacyPosIntegrationId, 'account_id', accountExtId),
    chargePerVehicleMulti: () => queryErrors('integrationVehicles', legacyPosIntegrationId, 'vehicle_id', vehicleId),
    chargePerVehicleSingle: EAccountApproach.ChargePerVehicleMulti,
    chargePerWash: () => undefined,
  });
  const { data, loading } = useFetchDataByKey(
    matters && query ? JSON.stringify(query.buildQuery()) : undefined,
    async () => (query ? dynamic<{ error?: string | null }>(query) : []),
    { followsAccount: false },
  );
  return { hasIntegrationError: !!data?.[0]?.error, loading };
}

function queryErrors(
  table: 'integrationAccounts' | 'integrationVehicles',
  integrationId: number | null,
  column: string,
  id: string | number | null | undefined,
) {
  if (!integrationId || !id) return undefined;
  return new DynamicSql(table, rows =>
    rows
      .setColumns(['id', 'error'])
      .addCondition(rows.eq('integration_id', integrationId))
      .addCondition(rows.eq(column, id)),
  );
}
