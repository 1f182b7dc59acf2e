import { useRef, useState } from 'react';
import { EOtaStatus } from '@/common';
import { useOnChange } from '@/core/state/useOnChange';
import { downloadUpdates, type UpdatesState, VERSION_NOTES } from './downloadUpdates';

/** Looks for an update each time the app comes to the front. */
export function useDownloadUpdates(currentState: string) {
  const [updatesState, setUpdatesState] = useState<UpdatesState>({ status: EOtaStatus.Checking, notes: VERSION_NOTES });
  const running = useRef(false);
  const nextLook = useRef(0);

  const retryUpdates = async () => {
    if (running.current) return;
    running.current = true;
    await downloadUpdates(state => {
      // Where it is still here after that, the app was covered for nothing, and whoever used it had to begin anew.
      if (state.status === EOtaStatus.Downloading) nextLook.current = Date.now() + PAUSE_MS;
      setUpdatesState(state);
    });
    running.current = false;
  };

  useOnChange(() => {
    if (currentState === 'active' && Date.now() >= nextLook.current) retryUpdates();
  }, [currentState]);

  return { updatesState, retryUpdates };
}

const PAUSE_MS = 60 * 60_000;
