import { getNetworkStateAsync } from 'expo-network';

/** Whether the device is in any network. That says nothing of the platform's server. */
export async function isConnected() {
  return (await getNetworkStateAsync()).isConnected === true;
}
