import { type PropsWithChildren, useEffect, useState } from 'react';
import { useFirebase } from '@/core/analytics/FirebaseContext';
import { useAsync } from '@/core/state/useAsync';
import { SECURE_STORE_KEYS } from '@/core/storage/SECURE_STORE_KEYS';
import { SecureStoreService } from '@/core/storage/SecureStoreService';
import { AuthUtilitiesContextProvider } from './AuthUtilitiesContext';
import type { UserBeforeAuth } from './UserBeforeAuth';

/** Remembers, also beyond the end of the app, who was about to sign in. */
export function AuthUtilitiesProvider({ children }: PropsWithChildren) {
  const { logLogin } = useFirebase();
  const [userBeforeAuth, setUserBeforeAuth] = useState<UserBeforeAuth>();

  useAsync(async isDestroyed => {
    const stored = await readStoredUser();
    if (stored && !isDestroyed()) setUserBeforeAuth(held => held ?? stored);
  }, []);

  useEffect(() => {
    if (userBeforeAuth) storeUser(userBeforeAuth);
  }, [userBeforeAuth]);

  return (
    <AuthUtilitiesContextProvider
      value={{
        userBeforeAuth,
        setUserBeforeAuth,
        logSuccessfulLogin: logLogin,
        storeUserBeforeAuthData: storeUser,
        clearUserAuthData: () => SecureStoreService.deleteItemAsync(SECURE_STORE_KEYS.USER_BEFORE_AUTH),
      }}
    >
      {children}
    </AuthUtilitiesContextProvider>
  );
}

function storeUser(user: UserBeforeAuth) {
  return SecureStoreService.setItemAsync(SECURE_STORE_KEYS.USER_BEFORE_AUTH, JSON.stringify(user));
}

async function readStoredUser(): Promise<UserBeforeAuth | undefined> {
  const text = await SecureStoreService.getItemAsync(SECURE_STORE_KEYS.USER_BEFORE_AUTH);
  if (!text) return undefined;
  try {
    const stored: UserBeforeAuth | null = JSON.parse(text);
    return stored?.email ? stored : undefined;
  } catch {
    await SecureStoreService.deleteItemAsync(SECURE_STORE_KEYS.USER_BEFORE_AUTH);
    return undefined;
  }
}
