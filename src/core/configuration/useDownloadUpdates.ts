import { useRef, useState } from 'react';
import { EOtaStatus } from '@/common';
import { useOnChange } from '@/core/state/useOnChange';
import { downloadUpdates, type UpdatesState, VERSION_NOTES } from './downloadUpdates';

/** Looks for an update each time the app comes to the front. */
export function useDownloadUpdates(currentState: string) {
  const [updatesState, setUpdatesState] = useState<UpdatesState>({ status: EOtaStatus.Checking, notes: VERSION_NOTES });
  const running = useRef(false);

  const retryUpdates = async () => {
    if (running.current) return;
    running.current = true;
    await downloadUpdates(setUpdatesState);
    running.current = false;
  };

  useOnChange(() => {
    if (currentState === 'active') retryUpdates();
  }, [currentState]);

  return { updatesState, retryUpdates };
}
