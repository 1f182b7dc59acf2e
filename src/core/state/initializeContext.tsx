import { type Context, createContext, type PropsWithChildren, use } from 'react';

type ContextSetup<Value> = {
  debugName: string;
  /** What readers outside any provider get. `throwNotAvailable` is for members that only work inside one. */
  createInitial: (tools: { throwNotAvailable: () => never }) => Value;
};

/** A context with its hook and its provider. Without `createInitial` the hook fails outside the provider. */
export function initializeContext<Value>(setup: string | ContextSetup<Value>) {
  const { debugName, createInitial } =
    typeof setup === 'string' ? { debugName: setup, createInitial: undefined } : setup;

  const throwNotAvailable = () => {
    throw new Error(
      `The specific functionality you are trying to access/use on context (${debugName}) is not available.`,
    );
  };
  const ValueContext: Context<Value | undefined> = createContext(createInitial?.({ throwNotAvailable }));
  ValueContext.displayName = debugName;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the context's own file loads
  function useValue(): Value {
    const value = use(ValueContext);
    if (value === undefined) throw new Error(`The requested context (${debugName}) is not available.`);
    return value;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function ValueProvider({ value, children }: PropsWithChildren<{ value: Value }>) {
    return <ValueContext value={value}>{children}</ValueContext>;
  }

  return [ValueContext, useValue, ValueProvider] as const;
}
