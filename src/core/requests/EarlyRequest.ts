/** Something asked for before its turn, so that the answer is there, or at least on its way, when the turn comes. */
export class EarlyRequest<Answer> {
  private static round = 0;
  private asked?: { answer: Promise<Answer>; at: number; round: number };

  /** The server has changed: what it said before no longer holds. */
  static outdateAll() {
    EarlyRequest.round += 1;
  }

  start(request: () => Promise<Answer>) {
    const answer = request();
    this.asked = { answer, at: Date.now(), round: EarlyRequest.round };
    // Whoever takes the answer up deals with its failure. Until then nobody listens.
    answer.catch(() => {});
  }

  /** The answer, for one taker. There is none when nobody asked early, or when that was too long ago. */
  take() {
    const { asked } = this;
    this.asked = undefined;
    const isFresh = asked && asked.round === EarlyRequest.round && Date.now() - asked.at < FRESH_MS;
    return isFresh ? asked.answer : undefined;
  }
}

/** Longer than the app waits for a server that doesn't answer. */
const FRESH_MS = 90_000;
