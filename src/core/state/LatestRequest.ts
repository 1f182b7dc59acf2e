/**
 * Tells whether an answer is still the answer to the present question.
 *
 * `begin` is called before asking and gives a test to call when the answer is there. A later `begin`, or `outdate`,
 * makes all earlier questions outdated: a newer load, a sign-out, a switch of the account. `join` asks beside the
 * earlier questions, which stay.
 */
export class LatestRequest {
  private current = 0;

  begin() {
    this.outdate();
    return this.join();
  }

  join() {
    const mine = this.current;
    return () => mine === this.current;
  }

  outdate() {
    this.current += 1;
  }
}
