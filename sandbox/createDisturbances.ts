import type { PlatformError } from '@/common';
import { EErrorIdInternal } from '@/common';
import { Refusal } from './resources/Refusal';

type Failure = { path: string; refusal: Refusal; once: boolean };

/** What can go wrong between an app and its server, on demand. A path is named with its audience or without. */
export function createDisturbances() {
  let delay = 0;
  let failures: Failure[] = [];
  const held: { path: string; released: Promise<void> }[] = [];
  const lost: { path: string; status: number }[] = [];
  const overdue: { path: string }[] = [];

  const fail = (path: string, status: number, once: boolean, error: Partial<PlatformError> = {}) => {
    const { id = EErrorIdInternal.Unknown, message = `The sandbox was told to fail ${path}.`, data } = error;
    failures.push({ path, once, refusal: new Refusal(id, message, status, data) });
  };

  return {
    controls: {
      /** Every answer from now on takes this many milliseconds. */
      delay(milliseconds: number) {
        delay = milliseconds;
      },

      /** The next such call is refused, with the platform error given: `failNext('user/me-compressed', 503)`. */
      failNext: (path: string, status: number, error?: Partial<PlatformError>) => fail(path, status, true, error),

      /** Such calls are refused until `recover`. */
      failAlways: (path: string, status: number, error?: Partial<PlatformError>) => fail(path, status, false, error),

      recover() {
        failures = [];
      },

      /** The next such call is carried out, but its answer stays on the way until the function given back is called. */
      holdNext(path: string) {
        let release = () => {};
        const released = new Promise<void>(resolve => {
          release = resolve;
        });
        held.push({ path, released });
        return release;
      },

      /**
       * The next such call is carried out, but its answer never arrives: the connection breaks, or a gateway gives up and
       * answers with its own `status`, such as 504.
       */
      loseNext(path: string, status = CONNECTION_LOST) {
        lost.push({ path, status });
      },

      /** A gateway gives up the next such call at once, and the server carries it out a moment later. */
      finishLate(path: string) {
        overdue.push({ path });
      },
    },

    takeFailure(path: string) {
      const failure = failures.find(matches(path));
      if (failure?.once) failures = failures.filter(other => other !== failure);
      return failure?.refusal;
    },

    async wait(path: string) {
      const index = held.findIndex(matches(path));
      if (index >= 0) await held.splice(index, 1)[0]?.released;
      if (delay) await new Promise(resolve => setTimeout(resolve, delay));
    },

    takeOverdue(path: string) {
      const index = overdue.findIndex(matches(path));
      return index >= 0 && overdue.splice(index, 1).length > 0;
    },

    /** The status that arrives in place of the answer. */
    takeLoss(path: string) {
      const index = lost.findIndex(matches(path));
      return index >= 0 ? lost.splice(index, 1)[0]?.status : undefined;
    },
  };
}

/** No answer of the platform: tells `fetch` that the connection broke. */
export const CONNECTION_LOST = 599;

function matches(path: string) {
  return (wanted: { path: string }) => `/${path}`.endsWith(`/${wanted.path}`);
}
