/** A refusal, with the name and the message that the real service gives it. */
export class CognitoRefusal extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export function refuse(code: string, message: string): never {
  throw new CognitoRefusal(code, message);
}
