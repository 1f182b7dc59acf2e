import { EmptyLaneCard } from '@/attendant/boards/cards/EmptyLaneCard';
import type { LaneRecord } from '@/attendant/boards/rows/useGetActiveLanesAtLocation';

interface InteriorSessionEmptyLaneCardProps {
  lane: LaneRecord;
  onAddVehiclePress: () => unknown;
}

export function InteriorSessionEmptyLaneCard({ lane, onAddVehiclePress }: InteriorSessionEmptyLaneCardProps) {
  return <EmptyLaneCard lane={lane} handleCapture={onAddVehiclePress} interiorSession />;
}
