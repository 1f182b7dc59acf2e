import { use } from 'react';
import { ELogInResult } from '@/common';
import { AuthContext, ErrorUtility, type LogInCredentials, SignInContext, useMountedRef } from '@/core';

/**
 * Signs in, and lets the flow go on with the outcome. Whoever has left the screen meanwhile is left alone: the next
 * steps need the credentials, which are forgotten by then.
 */
export function useLogIn() {
  const { logIn } = use(AuthContext);
  const { setLogInCredentials, setSignInResponse } = use(SignInContext);
  const mounted = useMountedRef();

  return async ({ email, password }: LogInCredentials, newPassword?: string) => {
    setLogInCredentials({ email, password: newPassword ?? password });
    const result = await ErrorUtility.watchError(logIn(email, password, newPassword));
    // The screen goes as soon as someone is signed in.
    const isAwaited = mounted.current || result === ELogInResult.Success;
    if (isAwaited) setSignInResponse(result);
    return isAwaited ? result : undefined;
  };
}
