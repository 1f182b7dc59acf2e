import { wait } from '@/core/errors/wait';

/** For what people don't wait long for, and what stops nothing where it fails. */
export const inTime = <Answer, Otherwise>(answer: Promise<Answer>, otherwise: Otherwise): Promise<Answer | Otherwise> =>
  Promise.race([answer.catch(() => otherwise), wait(PATIENCE_MS).then(() => otherwise)]);

const PATIENCE_MS = 5000;
