import { initializeContext } from '@/core/state/initializeContext';

interface UserImpersonationContextValue {
  canImpersonateUser: boolean;
  /** The customer for whom staff act now. */
  impersonatingUserId?: string;
  /** Whose data is loaded: the customer's, else that of the signed-in user. */
  userKey?: string;
  /** Whether a bar at the top says for whom staff act. */
  showImpersonateBar: boolean;
  setShowImpersonateBar: (show: boolean) => void;
}

export const [UserImpersonationContext, useUserImpersonation, UserImpersonationContextProvider] =
  initializeContext<UserImpersonationContextValue>({
    debugName: 'UserImpersonation',
    createInitial: ({ throwNotAvailable }) => ({
      get canImpersonateUser() {
        return throwNotAvailable();
      },
      get impersonatingUserId() {
        return throwNotAvailable();
      },
      get userKey() {
        return throwNotAvailable();
      },
      get showImpersonateBar() {
        return throwNotAvailable();
      },
      setShowImpersonateBar: throwNotAvailable,
    }),
  });
