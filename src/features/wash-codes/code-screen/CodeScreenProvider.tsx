import type { PropsWithChildren } from 'react';
import { CodeScreenContextProvider } from './CodeScreenContext';
import { type CodeScreenInput, useCodeScreen } from './useCodeScreen';

type CodeScreenProviderProps = PropsWithChildren<CodeScreenInput>;

/** Nothing stays of the code before: at the lane it may be another customer's, with their phone. */
export function CodeScreenProvider(props: CodeScreenProviderProps) {
  return <CodeScreen key={props.code.external_id__c} {...props} />;
}

function CodeScreen({ children, ...input }: CodeScreenProviderProps) {
  return <CodeScreenContextProvider value={useCodeScreen(input)}>{children}</CodeScreenContextProvider>;
}
