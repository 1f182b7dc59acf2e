import { PermissionsAndroid, Platform } from 'react-native';

export async function preparePrinting() {
  const version = Number(Platform.Version);
  if (version < FIRST_THAT_PRINTS) return false;
  if (version < FIRST_THAT_ASKS) return true;
  const { BLUETOOTH_SCAN, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
  const answers = await PermissionsAndroid.requestMultiple([BLUETOOTH_SCAN, BLUETOOTH_CONNECT]);
  return Object.values(answers).every(answer => answer === PermissionsAndroid.RESULTS.GRANTED);
}

const FIRST_THAT_PRINTS = 29;
const FIRST_THAT_ASKS = 31;
