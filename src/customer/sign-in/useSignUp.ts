import { use } from 'react';
import { AuthContext, ErrorUtility, type LogInCredentials, SignInContext, useMountedRef } from '@/core';

/** Signs up, and lets the flow go on with the outcome, unless the user has left the screen meanwhile. */
export function useSignUp() {
  const { signUp } = use(AuthContext);
  const { setLogInCredentials, setSignUpResponse } = use(SignInContext);
  const mounted = useMountedRef();

  return async ({ email: typed, password }: LogInCredentials) => {
    // The sign-in service registers it like this, and may know it by no other spelling.
    const email = typed.trim().toLowerCase();
    setLogInCredentials({ email, password });
    const result = await ErrorUtility.watchError(signUp(email, password));
    if (!mounted.current) return undefined;
    setSignUpResponse(result);
    return result;
  };
}
