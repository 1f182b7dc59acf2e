import type { CashDrawerRecord } from '@/attendant/counter/drawers/CashDrawerRecord';
import { useGetCashDrawersAtLocation } from '@/attendant/counter/drawers/useGetCashDrawersAtLocation';
import { isSameLane } from '@/attendant/sessions/isSameLane';
import type { DynamicSql } from '@/common';

/** The drawer that stands at a lane, if one does. */
export function useFetchCashDrawerByLane(laneId?: string | null): { cashDrawer?: CashDrawerRecord } {
  const { cashDrawers } = useGetCashDrawersAtLocation({ additionalQuery: withLane });
  return { cashDrawer: laneId ? cashDrawers?.find(({ lane }) => isSameLane(lane?.id, laneId)) : undefined };
}

const withLane = (query: DynamicSql) => query.addJoin('lane', lane => lane.setColumns(['id']));
