import { SimpleStoreService } from './SimpleStoreService';

/** In milliseconds since the epoch. */
type Kept<Entry> = Entry & { begun: number };

/** What was begun on this device and must not be lost, as a payment, until it has ended. It outlasts the app. */
export class KeptList<Entry extends object> {
  private lastChange = Promise.resolve();

  constructor(
    private readonly key: string,
    private readonly getId: (entry: Entry) => string,
  ) {}

  async list(): Promise<Kept<Entry>[]> {
    const entries = (await SimpleStoreService.getObjectAsync(this.key)) as Kept<Entry>[] | undefined;
    return (entries ?? []).filter(({ begun }) => Date.now() - begun < LONGEST_WAIT_MS);
  }

  /** In place of the one with the same id. One that was kept before goes on from when it was begun. */
  keep(entry: Entry & Partial<Kept<object>>) {
    return this.change(entries => [
      ...entries.filter(this.isOther(this.getId(entry))),
      { begun: Date.now(), ...entry },
    ]);
  }

  /** Notes more on the one with this id, as long as it is kept. */
  note(id: string, news: Partial<Entry>) {
    return this.change(entries => entries.map(entry => (this.isOther(id)(entry) ? entry : { ...entry, ...news })));
  }

  forget(id: string) {
    return this.change(entries => entries.filter(this.isOther(id)));
  }

  private isOther(id: string) {
    return (entry: Entry) => this.getId(entry) !== id;
  }

  /** One after the other, or one would undo the other. */
  private change(apply: (entries: Kept<Entry>[]) => Kept<Entry>[]) {
    this.lastChange = this.lastChange.then(async () =>
      SimpleStoreService.setObjectAsync(this.key, apply(await this.list())),
    );
    return this.lastChange;
  }
}

/** By then support has taken care of it. */
const LONGEST_WAIT_MS = 7 * 24 * 60 * 60 * 1000;
