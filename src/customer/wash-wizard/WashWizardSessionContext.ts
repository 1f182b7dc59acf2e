import { initializeContext } from '@/core';
import type { Site } from '@/features/locations/Site';

/** One visit to the wash tab. Each begins with a session of its own. */
export interface WashWizardSession {
  /** The site that the wizard sells for. */
  wizardLocation?: Site;
  /** Whether the wash is bought away from any site. */
  isRemoteWash: boolean;
  checkoutSessionId?: string;
  /** Whether the washes of the session's site are there. */
  initialized: boolean;
  setInitialized: (initialized: boolean) => void;
  initializeSession: (id: string) => void;
  /** Goes on with the site where the customer is by now, if any. */
  followCustomer: () => void;
  /** Chooses the site of a remote wash. */
  setRemoteWashLocation: (site: Site) => void;
  /** Gives a function that tells later whether the customer is still in this session, with the same site and vehicle. */
  joinSession: () => () => boolean;
}

export const [WashWizardSessionContext, useWashWizardSession, WashWizardSessionContextProvider] =
  initializeContext<WashWizardSession>('Wash Wizard');
