import { DynamicSql } from '@/common';
import { type FetchDataOptions, useDynamicApi, useFetchDataByKey, type VehicleRecord } from '@/core';

/** The tag of a vehicle, and whether the site's own system knows of it. */
export function useGetIntegrationVehicleInfo(
  vehicle?: Pick<VehicleRecord, 'id'>,
  integrationId?: number | null,
  options?: FetchDataOptions,
) {
  const { dynamic } = useDynamicApi();
  const query = vehicle?.id && integrationId ? queryTags(vehicle.id, integrationId) : undefined;
  const { data, loading, retry } = useFetchDataByKey(
    query && `${vehicle?.id}/${integrationId}`,
    () => query && dynamic<VehicleTags>(query),
    options,
  );

  const vehicleRfid = data?.[0]?.vehicleRfids?.[0];
  const integrationVehicleData = data?.[0]?.integrationVehicles?.[0];
  // What the platform has saved last reaches the site's system a while later.
  const rfidIntegrationInProgress = (vehicleRfid?.rfid ?? null) !== (integrationVehicleData?.rfid ?? null);

  return {
    vehicleRfid,
    integrationVehicleData,
    rfidNumber: (rfidIntegrationInProgress ? vehicleRfid : integrationVehicleData)?.rfid,
    rfidIntegrationInProgress,
    loading,
    fetchIntegrationVehicleData: retry,
  };
}

interface VehicleTags {
  vehicleRfids?: { rfid: string; last_modified: string }[] | null;
  integrationVehicles?: { id: number; rfid?: string | null; error?: string | null }[] | null;
}

const queryTags = (vehicleId: number, integrationId: number) =>
  new DynamicSql('vehicles', vehicles =>
    vehicles
      .setColumns(['id'])
      .addCondition(vehicles.eq('id', vehicleId))
      .addJoin('vehicleRfids', tags =>
        tags.setColumns(['last_modified', 'rfid']).addCondition(tags.eq('integration_id', integrationId)),
      )
      .addJoin('integrationVehicles', known =>
        known.setColumns(['id', 'rfid', 'error']).addCondition(known.eq('integration_id', integrationId)),
      ),
  );
