import { use } from 'react';
import { ELogInResult } from '@/common';
import { AuthContext, ErrorUtility, ESignUpResult, type LogInCredentials, SignInContext, useMountedRef } from '@/core';
import { useLogIn } from './useLogIn';

/** Signs up, and lets the flow go on with the outcome, unless the user has left the screen meanwhile. */
export function useSignUp() {
  const { signUp } = use(AuthContext);
  const { setLogInCredentials, setSignUpResponse } = use(SignInContext);
  const logIn = useLogIn();
  const mounted = useMountedRef();

  return async ({ email: typed, password }: LogInCredentials) => {
    // The sign-in service registers it like this, and may know it by no other spelling.
    const email = typed.trim().toLowerCase();
    setLogInCredentials({ email, password });
    const result = await ErrorUtility.watchError(signUp(email, password));
    if (!mounted.current) return undefined;

    // Perhaps they signed up before and never got the answer. Their password tells, and leads on from where they stand.
    const isKnown = result === ESignUpResult.UsernameAlreadyExists;
    if (isKnown && (await logIn({ email, password })) !== ELogInResult.InvalidCredentials) return undefined;

    setSignUpResponse(result);
    return result;
  };
}
