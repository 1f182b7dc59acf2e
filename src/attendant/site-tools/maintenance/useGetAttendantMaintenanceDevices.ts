import { useGetCashDrawersAtLocation } from '@/attendant/counter/drawers/useGetCashDrawersAtLocation';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { EdgeDeviceRecord, KioskRecord } from './HardwareDevice';

/** The machines of the site. A kind that can't be loaded is left out. */
export function useGetAttendantMaintenanceDevices() {
  const { dynamic } = useDynamicApi();
  const locationId = useLocationContext().currentLocation?.external_id__c;
  const kiosks = useFetchDataByKey(locationId, id => dynamic<KioskRecord>(queryKiosks(id)), { followsAccount: false });
  const edgeDevices = useFetchDataByKey(locationId, id => dynamic<EdgeDeviceRecord>(queryEdgeDevices(id)), {
    followsAccount: false,
  });
  const drawers = useGetCashDrawersAtLocation({ additionalQuery: withLane });

  return {
    kiosks: kiosks.data,
    loadingKiosks: kiosks.loading,
    cashDrawers: drawers.cashDrawers,
    loadingCashDrawers: drawers.loading,
    edgeDevices: edgeDevices.data,
    loadingEdgeDevices: edgeDevices.loading,
  };
}

const withLane = (query: DynamicSql) => query.addJoin('lane', lane => lane.setColumns(['display_name']));

function queryKiosks(locationId: string) {
  return new DynamicSql('kiosks', query =>
    query
      .addCondition(query.eq('location_id', locationId))
      .addCondition(query.eq('is_deleted', false))
      .addJoin('kioskGroup', group => group.setColumns(['kiosk_type_id']))
      .addJoin('lane', lane => lane.setColumns(['display_name'])),
  );
}

function queryEdgeDevices(locationId: string) {
  return new DynamicSql('edgeDevice', query =>
    query.addCondition(query.eq('location_id', locationId)).addCondition(query.eq('active', true)),
  );
}
