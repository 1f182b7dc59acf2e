import type { EErrorId, EErrorIdInternal, PlatformError } from '@/common';

type ErrorId = (typeof EErrorId)[keyof typeof EErrorId] | EErrorIdInternal | 'BAD_REQUEST' | 'NOT_FOUND';

/** Thrown by a call to be answered with an error of the platform. */
export class Refusal extends Error {
  constructor(
    readonly id: ErrorId | (string & {}),
    message: string,
    readonly status: number = 400,
    readonly data?: Record<string, unknown>,
  ) {
    super(message);
  }

  /** The body of the answer. */
  toJSON(): { message: string; error: PlatformError } {
    const { id, message, data } = this;
    return { message, error: { zud: true, id, message, data } };
  }
}

/** What was asked for, unless there is no such thing. */
export function found<Value>(value: Value | undefined, id: ErrorId, message: string): Value {
  if (value === undefined) throw new Refusal(id, message, 404);
  return value;
}
