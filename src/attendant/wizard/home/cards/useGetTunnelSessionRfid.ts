import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

/** The tag on the windshield, where the site reads tags: the car's own, else that of its plan from an earlier system. */
export function useGetTunnelSessionRfid({ sessionData, vehicleData }: TunnelSession) {
  const { impersonationComplete } = useUserContextAttendantApp();
  // Tablets ask for a few things at a time, and what staff wait for comes first.
  const readsTags = !!useLocationContext().currentLocation?.uses_rfid && impersonationComplete;
  const ownTag = useTag('vehicleRfids', 'vehicle_id', readsTags ? vehicleData.vehicleId : null);
  const planTag = useTag('posPlansImported', 'id', readsTags ? sessionData.posPlanImportedId : null);
  return ownTag || planTag;
}

function useTag(table: 'vehicleRfids' | 'posPlansImported', column: 'id' | 'vehicle_id', id?: string | null) {
  const { dynamic } = useDynamicApi();
  const { data } = useFetchDataByKey(
    id || null,
    async wanted => {
      const query = new DynamicSql(table, tags =>
        tags
          .setColumns([...new Set(['id', 'rfid', column])])
          .addCondition(tags.eq(column, wanted))
          .orderBy(column),
      );
      return (await dynamic<{ rfid?: string | null }>(query))[0]?.rfid;
    },
    { followsAccount: false },
  );
  return data ?? undefined;
}
