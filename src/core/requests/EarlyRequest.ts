/** Something asked for before its turn, so that the answer is there, or at least on its way, when the turn comes. */
export class EarlyRequest<Answer> {
  private answer?: Promise<Answer>;

  start(request: () => Promise<Answer>) {
    this.answer = request();
    // Whoever takes the answer up deals with its failure. Until then nobody listens.
    this.answer.catch(() => {});
  }

  /** The answer, for one taker. There is none when nobody asked early. */
  take() {
    const { answer } = this;
    this.answer = undefined;
    return answer;
  }
}
