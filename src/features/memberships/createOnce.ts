import type { EErrorId } from '@/common';
import { ApiUtility, ConnectionError } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { OtherPlanError } from './OtherPlanError';

interface CreationSteps<Created> {
  create: () => Promise<Created>;
  /** What was created, as the server knows it now. */
  find: () => Promise<Created | null | undefined>;
  /** How the server refuses to do it a second time. */
  refusalOfSecond: (typeof EErrorId)[keyof typeof EErrorId];
}

/**
 * The end of the latest attempt at each place. What it has bought may be unknown to the screen: its answer was lost, or the account
 * couldn't be loaded again. There the server is asked before anything else is bought.
 */
const attempts = new Map<string, Promise<void>>();

/** Buys something for a place, such as an account or one vehicle of it, and never a second time. */
export function createOnce<Created>(place: string, steps: CreationSteps<Created>): Promise<Created> {
  const earlier = attempts.get(place);
  const attempt = earlier ? earlier.then(async () => (await find(steps)) ?? create(steps)) : create(steps);
  // Not what it has bought: a tablet runs for weeks.
  const forget = () => {};
  attempts.set(place, attempt.then(forget, forget));
  return attempt;
}

async function find<Created>(steps: CreationSteps<Created>) {
  const found = await steps.find().catch(cause => {
    throw cause instanceof OtherPlanError ? cause : new PaymentUncertainError(cause);
  });
  return found ?? undefined;
}

async function create<Created>(steps: CreationSteps<Created>) {
  return steps.create().catch(async error => {
    const isLost = error instanceof ConnectionError;
    // Phones and browsers repeat a request by themselves when its connection breaks: the first one has done it then.
    const isSecond = ApiUtility.isError(error) && error.known?.id === steps.refusalOfSecond;
    if (!isLost && !isSecond) throw error;
    const created = await find(steps);
    if (created === undefined) throw isLost ? new PaymentUncertainError(error) : error;
    return created;
  });
}
