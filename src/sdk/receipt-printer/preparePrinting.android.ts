import { PermissionsAndroid, Platform } from 'react-native';
import { askInTurn } from '@/sdk/permissions/askInTurn';

export async function preparePrinting() {
  const version = Number(Platform.Version);
  if (version < FIRST_THAT_PRINTS) return false;
  const { ACCESS_FINE_LOCATION, BLUETOOTH_SCAN, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
  // Before that, who may look for Bluetooth devices may know where they are. The library calls it missing Bluetooth.
  const needed = version < FIRST_THAT_ASKS_FOR_BLUETOOTH ? [ACCESS_FINE_LOCATION] : [BLUETOOTH_SCAN, BLUETOOTH_CONNECT];
  const answers = await askInTurn(() => PermissionsAndroid.requestMultiple(needed));
  return Object.values(answers).every(answer => answer === PermissionsAndroid.RESULTS.GRANTED);
}

const FIRST_THAT_PRINTS = 29;
const FIRST_THAT_ASKS_FOR_BLUETOOTH = 31;
