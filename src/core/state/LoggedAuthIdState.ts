import { initializeStateContext } from './initializeStateContext';

type LoggedAuthIdState = {
  /** The signed-in user whose login was already logged, so that each sign-in is logged once. */
  loggedAuthId?: string;
};

export const [useLoggedAuthIdState, LoggedAuthIdStateProvider] =
  initializeStateContext<LoggedAuthIdState>('Logged AuthId State');
