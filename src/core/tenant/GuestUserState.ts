import type { ZudUserContextRecord } from '@/core/identity/ZudUserContextRecord';
import { initializeStateContext } from '@/core/state/initializeStateContext';

export interface GuestUserState {
  /** Kept once fetched, so that the next guest is served without a wait. */
  guestUserContext?: ZudUserContextRecord;
}

export const [useGuestUserState, GuestUserStateProvider] = initializeStateContext<GuestUserState>('Guest User State');
