import { SimpleStoreService } from './SimpleStoreService';

/**
 * What was begun on this device and must not be lost, as a payment, until it has ended. It outlasts the app, however long
 * that stays closed.
 */
export class KeptList<Entry extends object> {
  private lastChange = Promise.resolve();

  constructor(
    private readonly key: string,
    private readonly getId: (entry: Entry) => string,
  ) {}

  async list(): Promise<Entry[]> {
    return ((await SimpleStoreService.getObjectAsync(this.key)) as Entry[] | undefined) ?? [];
  }

  /** In place of the one with the same id. */
  keep(entry: Entry) {
    return this.change(entries => [...entries.filter(this.isOther(this.getId(entry))), entry]);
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
  private change(apply: (entries: Entry[]) => Entry[]) {
    this.lastChange = this.lastChange.then(async () =>
      SimpleStoreService.setObjectAsync(this.key, apply(await this.list())),
    );
    return this.lastChange;
  }
}
