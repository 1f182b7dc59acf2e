import { initializeContext } from '@/core/state/initializeContext';

interface ImpersonationModeContextValue {
  /** "Guest" stands for the user under which the tenant serves people without an account. */
  impersonationMode: 'None' | 'User' | 'Guest';
  /** The user whom staff ask to act for. Whether they may: see `useUserImpersonation`. */
  userId?: string;
  enterUserImpersonationMode: (userId: string) => void;
  enterGuestMode: () => void;
  stopImpersonation: () => void;
}

export const [ImpersonationModeContext, useImpersonationModeContext, ImpersonationModeContextProvider] =
  initializeContext<ImpersonationModeContextValue>('Impersonation Mode Context');
