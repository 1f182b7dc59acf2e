import { CellularGeneration, getCarrierNameAsync, getCellularGenerationAsync } from 'expo-cellular';

/** The carrier's name, where the device tells it. */
export const getCarrierName = async () => (await getCarrierNameAsync()) ?? undefined;

/** Such as "CELLULAR_4G"; "UNKNOWN" outside a cellular network. */
export async function getCellularGeneration() {
  return CellularGeneration[await getCellularGenerationAsync()] as keyof typeof CellularGeneration;
}
