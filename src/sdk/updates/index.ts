import * as Updates from 'expo-updates';
import { keepTaps } from './keepTaps';

/** New versions of the app's code that come over the air, between the releases in the stores. */
export const updates = {
  /** The latest update didn't start, so the phone fell back to the code of the installed build. */
  isEmergencyLaunch: Updates.isEmergencyLaunch,
  async check() {
    const found = await Updates.checkForUpdateAsync();
    if (!found.isAvailable) return found;
    const { id, runtimeVersion }: { id: string; runtimeVersion?: string } = found.manifest;
    if (runtimeVersion === Updates.runtimeVersion) return found;
    // The phone would fetch it, start the code that it has, and find it again, without end.
    throw new Error(`The update service answered with an update for other builds: ${id}`);
  },
  fetch: () => Updates.fetchUpdateAsync(),
  /** Starts the app's code anew, from the latest update that was fetched. */
  reload: () => keepTaps(() => Updates.reloadAsync()),
};
