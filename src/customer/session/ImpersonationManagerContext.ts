import { initializeContext, type ZudUserContextRecord } from '@/core';

export enum EImpersonationState {
  NotImpersonating = 'Not Impersonating',
  Loading = 'Loading',
  Impersonating = 'Impersonating',
}

/** The texts say what the wait is for. */
interface ImpersonationManager {
  impersonateByContext: (userContext: ZudUserContextRecord, loadingText?: string) => void;
  impersonateUserById: (userId: string, loadingText?: string) => void;
  impersonateGuest: (loadingText?: string) => void;
  impersonationState: EImpersonationState;
  isImpersonatingGuest: boolean;
}

export const [ImpersonationManagerContext, useImpersonationManager, ImpersonationManagerContextProvider] =
  initializeContext<ImpersonationManager>('impersonation manager');
