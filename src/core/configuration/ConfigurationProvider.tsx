import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { getMinutesBetweenDates } from '@/common';
import { useAppModeContext } from '@/core/tenant/ModeContext';
import { ConfigurationInitializer } from './ConfigurationInitializer';
import { mayRestart } from './delayRestart';
import { requestStartEarly } from './requestStartEarly';
import { useAppState } from './useAppState';

const MINUTES_UNTIL_FRESH_START = 45;

/** Starts the app afresh, as a customer's, when it comes back to the front after a long time. */
export function ConfigurationProvider({ children }: PropsWithChildren) {
  const app = useAppState();
  const { enterCustomerAppMode } = useAppModeContext();
  const [starts, setStarts] = useState(0);
  const leftAt = useRef<Date>(undefined);
  const isActive = app.currentState === 'active';

  useEffect(() => {
    if (!isActive) {
      leftAt.current = new Date();
      return;
    }
    const away = leftAt.current;
    leftAt.current = undefined;
    if (away && mayRestart() && getMinutesBetweenDates(new Date(), away) >= MINUTES_UNTIL_FRESH_START) {
      requestStartEarly();
      setStarts(previous => previous + 1);
      enterCustomerAppMode();
    }
  }, [isActive, enterCustomerAppMode]);

  return (
    <ConfigurationInitializer key={starts} app={app}>
      {children}
    </ConfigurationInitializer>
  );
}
