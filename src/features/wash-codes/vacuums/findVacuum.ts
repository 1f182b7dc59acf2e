import { readScannedLink } from '@/features/wash-codes/readScannedLink';
import type { EdgeDevice } from './useGetCurrentLocationEdgeDevice';

/** The output that the code on a vacuum names. A code that names no device of the site is for the oldest one. */
export function findVacuum(edgeDevices: EdgeDevice[], scannedText: string) {
  const parameters = readScannedLink(scannedText);
  const port = parameters.get('port');
  const deviceKey = parameters.get('edge') ?? parameters.get('key');

  const device = edgeDevices.find(({ key }) => key === deviceKey) ?? edgeDevices[0];
  if (!port || !device?.voltageOutputs.some(({ key }) => key === port)) return undefined;
  return { serialNumber: device.serial_number, port };
}
