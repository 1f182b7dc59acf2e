import { getNetworkStateAsync } from 'expo-network';

export { callInTime, SilentConnectionError } from './callInTime';

/** Whether the device is in any network. That says nothing of the platform's server. */
export async function isConnected() {
  return (await getNetworkStateAsync()).isConnected === true;
}
