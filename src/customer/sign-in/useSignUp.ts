import { use } from 'react';
import { AuthContext, ErrorUtility, type LogInCredentials, SignInContext, useMountedRef } from '@/core';

/** Signs up, and lets the flow go on with the outcome, unless the user has left the screen meanwhile. */
export function useSignUp() {
  const { signUp } = use(AuthContext);
  const { setLogInCredentials, setSignUpResponse } = use(SignInContext);
  const mounted = useMountedRef();

  return async (credentials: LogInCredentials) => {
    setLogInCredentials(credentials);
    const result = await ErrorUtility.watchError(signUp(credentials.email, credentials.password));
    if (!mounted.current) return undefined;
    setSignUpResponse(result);
    return result;
  };
}
