/** A vehicle that was added before its details were known, and has no membership. */
export function getIsSkippedVehicle(
  vehicleDataId: number | null | undefined,
  subscriptionId: string | null | undefined,
) {
  return vehicleDataId === -1 && !subscriptionId;
}
