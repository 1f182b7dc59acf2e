import { useIsFocused } from '@react-navigation/native';
import { type EffectCallback, useEffect } from 'react';

/** Runs the step when the screen gains focus and, while it has it, when one of the values changes. */
export function useIsFocusedEffect(step: EffectCallback, values: readonly unknown[] = []) {
  useEffectWhile(useIsFocused(), step, values);
}

/** Runs the step when the screen loses focus, or is mounted without it, and when one of the values changes. */
export function useIsUnFocusedEffect(step: EffectCallback, values: readonly unknown[] = []) {
  useEffectWhile(!useIsFocused(), step, values);
}

function useEffectWhile(condition: boolean, step: EffectCallback, values: readonly unknown[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the step depends on
  useEffect(() => (condition ? step() : undefined), [condition, ...values]);
}
