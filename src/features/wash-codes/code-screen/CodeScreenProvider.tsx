import type { PropsWithChildren } from 'react';
import { CodeScreenContextProvider } from './CodeScreenContext';
import { type CodeScreenInput, useCodeScreen } from './useCodeScreen';

export function CodeScreenProvider({ children, ...input }: PropsWithChildren<CodeScreenInput>) {
  return <CodeScreenContextProvider value={useCodeScreen(input)}>{children}</CodeScreenContextProvider>;
}
