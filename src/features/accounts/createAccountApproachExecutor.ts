import { EAccountApproach } from '@/common';

/** What to do for each way of charging an account. One that does as another names that other. */
export type AccountApproachHandlers<Result> = Record<HandlerName, (() => Result) | EAccountApproach>;

/**
 * Gives a function that picks and runs the handler of the approach. A fallback stands for approaches that the app
 * doesn't know and for handlers that are missing. Without one they are an error.
 */
export function createAccountApproachExecutor(approach?: EAccountApproach) {
  function execute<Result>(handlers: AccountApproachHandlers<Result>): Result;
  function execute<Result, Value = null>(
    handlers: Partial<AccountApproachHandlers<Result>>,
    fallback: { value?: Value },
  ): Result | Value | null;
  function execute(handlers: Partial<AccountApproachHandlers<unknown>>, fallback?: { value?: unknown }): unknown {
    const handler = findHandler(handlers, approach);
    if (handler) return handler();
    if (fallback) return fallback.value ?? null;
    throw new Error(`Account approach (${JSON.stringify(approach)}) was not recognized.`);
  }
  return execute;
}

function findHandler<Result>(
  handlers: Partial<AccountApproachHandlers<Result>>,
  approach?: EAccountApproach,
): (() => Result) | undefined {
  const handler = approach && handlers[HANDLER_NAMES[approach]];
  return typeof handler === 'string' ? findHandler(handlers, handler) : handler;
}

type HandlerName = (typeof HANDLER_NAMES)[EAccountApproach];

const HANDLER_NAMES = {
  [EAccountApproach.ChargePerUser]: 'chargePerUser',
  [EAccountApproach.ChargePerVehicleMulti]: 'chargePerVehicleMulti',
  [EAccountApproach.ChargePerVehicleSingle]: 'chargePerVehicleSingle',
  [EAccountApproach.ChargePerWash]: 'chargePerWash',
} as const;
