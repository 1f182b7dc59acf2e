import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { RefreshContextProvider, useRefreshContext } from './RefreshContext';
import { RefreshRegistry } from './RefreshRegistry';
import { useRefreshEffect } from './useRefreshEffect';

/** Stands around one screen: what is in it reloads only while the screen is focused. A pull in it still reloads the app. */
export function PageRefreshProvider({ children }: PropsWithChildren) {
  const { triggerRefresh } = useRefreshContext();
  const navigation = useNavigation();
  const [page] = useState(() => new RefreshRegistry());

  useRefreshEffect(async () => {
    if (navigation.isFocused()) {
      await page.triggerRefresh();
    }
  });

  return (
    <RefreshContextProvider value={{ registerRefresh: page.registerRefresh, triggerRefresh }}>
      {children}
    </RefreshContextProvider>
  );
}
