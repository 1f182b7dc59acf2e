import type { PropsWithChildren } from 'react';
import { MessagesContextProvider } from './MessagesContext';
import { useUserMessages } from './useUserMessages';

export function MessagesProvider({ children }: PropsWithChildren) {
  return <MessagesContextProvider value={useUserMessages()}>{children}</MessagesContextProvider>;
}
