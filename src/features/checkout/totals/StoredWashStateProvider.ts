import { initializeOwnedStateContext } from '@/features/checkout/initializeOwnedStateContext';
import type { StoredWashState } from '@/features/checkout/invoices/StoredWashState';

/** For purchases that no stored wash can pay. */
export const DEFAULT_STORED_WASH_STATE: StoredWashState = {
  storedWashApplied: false,
  storedWashAvailable: false,
  washTypeName: '',
};

export const [useStoredWashState, StoredWashStateProvider] =
  initializeOwnedStateContext<StoredWashState>('Stored Wash State');
