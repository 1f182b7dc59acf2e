/** Runs asynchronous jobs one at a time, in the order in which they were given. */
export class Blocker {
  private last: Promise<unknown> = Promise.resolve();

  /** Queues a job and returns at once. The job reports its own failure: here it only makes room for the next one. */
  block(job: () => Promise<unknown>): void {
    this.last = this.last.then(() => job()).catch(() => undefined);
  }
}
