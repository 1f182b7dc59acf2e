import { useMemo } from 'react';
import type { EAccountApproach } from '@/common';
import { createAccountApproachExecutor } from './createAccountApproachExecutor';

export function useAccountApproachGlobal(approach?: EAccountApproach) {
  // Effects depend on it.
  return useMemo(() => createAccountApproachExecutor(approach), [approach]);
}
