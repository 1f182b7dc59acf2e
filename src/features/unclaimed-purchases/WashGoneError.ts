/** A paid wash can't be had any more: support has given the money back, or somebody has had it. Its texts are for people. */
export class WashGoneError extends Error {
  readonly headline = 'Your paid wash is no longer available';

  constructor(washName: string) {
    super(`${washName} can't be used any more. If you have not had it, nor your money back, please contact support.`);
  }
}
