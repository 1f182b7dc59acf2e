import { initializeContext } from '@/core';
import type { LinkTarget } from './findLinkTarget';

/** The link that waits to be followed: what it names, if anything. */
export interface DeepLinkContextValue extends LinkTarget {
  /** Without an address the link is done with. */
  setUrl: (address?: string) => void;
}

export const [DeepLinkContext, useDeepLinkContext, DeepLinkContextProvider] =
  initializeContext<DeepLinkContextValue>('DeepLink');
