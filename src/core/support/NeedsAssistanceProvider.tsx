import { type PropsWithChildren, useState } from 'react';
import {
  type CancellationSupportData,
  NeedsAssistanceContextProvider,
  type NeedsAssistanceUser,
} from './NeedsAssistanceContext';

export function NeedsAssistanceProvider({ children }: PropsWithChildren) {
  const [needsAssistanceUser, setNeedsAssistanceUser] = useState<NeedsAssistanceUser>();
  const [cancellationSupportData, setCancellationSupportData] = useState<CancellationSupportData>();

  return (
    <NeedsAssistanceContextProvider
      value={{ needsAssistanceUser, setNeedsAssistanceUser, cancellationSupportData, setCancellationSupportData }}
    >
      {children}
    </NeedsAssistanceContextProvider>
  );
}
