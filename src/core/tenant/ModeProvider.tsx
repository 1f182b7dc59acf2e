import { type PropsWithChildren, useCallback, useState } from 'react';
import { type AppMode, ModeContextProvider } from './ModeContext';

export function ModeProvider({ children }: PropsWithChildren) {
  const [appMode, setAppMode] = useState<AppMode>('Customer');
  const [autoNavToAttendantMode, setAutoNavToAttendantMode] = useState(true);

  // Effects of the readers depend on these.
  const enterCustomerAppMode = useCallback((autoNavigate = true) => {
    setAutoNavToAttendantMode(autoNavigate);
    setAppMode('Customer');
  }, []);
  const enterAttendantMode = useCallback(() => setAppMode('Attendant'), []);

  return (
    <ModeContextProvider
      value={{ appMode, enterCustomerAppMode, enterAttendantMode, autoNavToAttendantMode, setAutoNavToAttendantMode }}
    >
      {children}
    </ModeContextProvider>
  );
}
