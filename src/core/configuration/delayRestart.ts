const running = new Set<Promise<unknown>>();

/** Keeps the app from starting anew before the work has ended: the outcome of a payment would be lost with it. */
export function delayRestart<Result>(work: Promise<Result>): Promise<Result> {
  const forget = () => running.delete(work);
  running.add(work);
  work.then(forget, forget);
  return work;
}

export function mayRestart() {
  return running.size === 0;
}

export async function untilRestartIsAllowed() {
  while (!mayRestart()) await Promise.allSettled(running);
}
