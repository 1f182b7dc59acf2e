import * as Updates from 'expo-updates';
import { keepTaps } from './keepTaps';

/** New versions of the app's code that come over the air, between the releases in the stores. */
export const updates = {
  /** The latest update didn't start, so the phone fell back to the code of the installed build. */
  isEmergencyLaunch: Updates.isEmergencyLaunch,
  check: () => Updates.checkForUpdateAsync(),
  fetch: () => Updates.fetchUpdateAsync(),
  /** Starts the app's code anew, from the latest update that was fetched. */
  reload: () => keepTaps(() => Updates.reloadAsync()),
};
