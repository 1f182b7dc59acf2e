import { SimpleStoreService } from './SimpleStoreService';

/** These lists stay when all else that the app has stored is wiped. */
const NAMES = ['CAPTURED_PAYMENTS', 'SENT_PROMOTION_CODES', 'UNCLAIMED_PURCHASES', 'USED_CODES'] as const;

type Change<Entry> = (entries: Entry[]) => Entry[];

/**
 * What was begun on this device and must not be lost, as a payment, until it has ended. It outlasts the app, however long
 * that stays closed, and a storage that fails for a while.
 */
export class KeptList<Entry extends object> {
  private lastTurn: Promise<unknown> = Promise.resolve();
  private latest: Entry[] = [];
  /** What the storage has yet to take. */
  private unsaved: Change<Entry>[] = [];

  constructor(
    private readonly name: (typeof NAMES)[number],
    private readonly getId: (entry: Entry) => string,
  ) {}

  list(): Promise<Entry[]> {
    return this.takeTurn();
  }

  /** In place of the one with the same id. */
  async keep(entry: Entry) {
    await this.takeTurn(entries => [...entries.filter(this.isOther(this.getId(entry))), entry]);
  }

  /** Notes more on the one with this id, as long as it is kept. */
  async note(id: string, news: Partial<Entry>) {
    await this.takeTurn(entries => entries.map(entry => (this.isOther(id)(entry) ? entry : { ...entry, ...news })));
  }

  async forget(id: string) {
    await this.takeTurn(entries => entries.filter(this.isOther(id)));
  }

  private isOther(id: string) {
    return (entry: Entry) => this.getId(entry) !== id;
  }

  /** One after the other, or one would undo the other. */
  private takeTurn(change?: Change<Entry>): Promise<Entry[]> {
    const turn = this.lastTurn.then(() => this.update(change));
    this.lastTurn = turn;
    return turn;
  }

  private async update(change?: Change<Entry>) {
    if (change) this.unsaved.push(change);
    try {
      const stored = (await SimpleStoreService.readObject(this.name)) as Entry[] | undefined;
      this.latest = this.unsaved.reduce((entries, apply) => apply(entries), stored ?? []);
      if (this.unsaved.length && (await SimpleStoreService.setObjectAsync(this.name, this.latest))) this.unsaved = [];
    } catch {
      // Reported. Nothing is written over a list that can't be read.
      if (change) this.latest = change(this.latest);
    }
    return this.latest;
  }
}

/** By the key in the storage, of whichever tenant. */
export const isKeptList = (storedKey: string) => NAMES.some(name => storedKey.endsWith(`-${name}`));
