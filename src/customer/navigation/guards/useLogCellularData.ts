import { getCarrierName, getCellularGeneration } from '@/sdk/cellular';

/** Gives the operation that reads what the device tells of its mobile network. */
export function useLogCellularData() {
  return readCellularData;
}

async function readCellularData() {
  const [carrierName, cellularGeneration] = await Promise.all([getCarrierName(), getCellularGeneration()]);
  return { carrierName, cellularGeneration };
}
