/** Money was asked for, and nobody has said what became of it. */
export class AnswerLostError extends Error {
  constructor(cause: unknown) {
    super('The answer to a payment was lost', { cause });
  }
}
