import { initializeContext } from '@/core/state/initializeContext';

export type AppMode = 'Customer' | 'Attendant';

interface ModeContextValue {
  /** Which of the two apps runs. */
  appMode: AppMode;
  /** The customer app moves on into the attendant app after a sign-in, unless this is called with `false`. */
  enterCustomerAppMode: (autoNavToAttendantMode?: boolean) => void;
  enterAttendantMode: () => void;
  autoNavToAttendantMode: boolean;
  setAutoNavToAttendantMode: (autoNavigate: boolean) => void;
}

export const [ModeContext, useAppModeContext, ModeContextProvider] =
  initializeContext<ModeContextValue>('Mode Context');
