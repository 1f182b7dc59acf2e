import { EOtaStatus } from '@/common';
import { environment } from '@/core/environment/environment';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { wait, waitForever } from '@/core/errors/wait';
import { EarlyRequest } from '@/core/requests/EarlyRequest';
import { updates } from '@/sdk/updates';
import { untilRestartIsAllowed } from './delayRestart';
import { describeManifest, describeUpdateError } from './updateNotes';

export interface UpdatesState {
  status: EOtaStatus;
  /** For the log on the server. */
  notes: string;
}

const { buildVersion, otaVersion } = environment.version;

export const VERSION_NOTES = `Build version / OTA version: ${buildVersion} / ${otaVersion}`;

const ATTEMPTS = 3;

type FoundUpdate = Awaited<ReturnType<typeof updates.check>>;

const earlyCheck = new EarlyRequest<FoundUpdate>();

/** Looks for an update beside the gates that stand before it. The first attempt of `downloadUpdates` takes it up. */
export function checkForUpdateEarly() {
  if (environment.production && !updates.isEmergencyLaunch) earlyCheck.start(updates.check);
}

/** Installs an update if there is one, which starts the app anew, and tells of each step. */
export async function downloadUpdates(onChange: (state: UpdatesState) => void) {
  if (!environment.production) return onChange({ status: EOtaStatus.UpToDate, notes: VERSION_NOTES });
  if (updates.isEmergencyLaunch) return onChange({ status: EOtaStatus.Emergency, notes: VERSION_NOTES });

  onChange({ status: EOtaStatus.Checking, notes: VERSION_NOTES });
  for (let attempt = 1; ; attempt++) {
    try {
      return await installUpdate(onChange);
    } catch (error) {
      const notes = `Attempt ${attempt} error: ${describeUpdateError(error)}`;
      if (attempt === ATTEMPTS) {
        ErrorUtility.captureError(error, { tags: { ota: 'true' } });
        return onChange({ status: EOtaStatus.Failed, notes });
      }
      await wait(1000);
      onChange({ status: EOtaStatus.Retrying, notes });
    }
  }
}

/**
 * Installs the update that was there when the app started, if any. It asks for none itself: until that is answered, a
 * phone doesn't start the app anew, and whoever presses "Retry" would wait.
 */
export async function installEarlyUpdate(onChange: (state: UpdatesState) => void) {
  const found = await earlyCheck.take()?.catch(() => undefined);
  if (found?.isAvailable) await install(found, onChange);
}

async function installUpdate(onChange: (state: UpdatesState) => void) {
  const found = await (earlyCheck.take() ?? updates.check());
  if (!found.isAvailable) return onChange({ status: EOtaStatus.UpToDate, notes: VERSION_NOTES });
  return install(found, onChange);
}

async function install(found: FoundUpdate, onChange: (state: UpdatesState) => void) {
  // From here on the app is covered, and then starts anew.
  await untilRestartIsAllowed();
  onChange({ status: EOtaStatus.Downloading, notes: describeManifest(found.manifest) });
  const fetched = await updates.fetch();

  onChange({ status: EOtaStatus.Reloading, notes: describeManifest(fetched.manifest) });
  await updates.reload();
  return waitForever();
}
