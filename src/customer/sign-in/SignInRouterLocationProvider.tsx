import type { PropsWithChildren } from 'react';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { useLocationContextProvider } from '@/features/locations/useLocationContextProvider';

/** The sites, for people who aren't signed in: the app's own provider of them is there only afterwards. */
export function SignInRouterLocationProvider({ children }: PropsWithChildren) {
  return (
    <LocationContextProvider value={useLocationContextProvider({ userZipCode: null })}>
      {children}
    </LocationContextProvider>
  );
}
