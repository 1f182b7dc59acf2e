import { useEffect, useRef, useState } from 'react';
import { useOnChange } from '@/core';
import { showAlert } from '@/sdk/alerts';
import type { CardReaderHandle } from '@/sdk/card-reader';
import { askForBluetooth } from './askForBluetooth';

/** Looks for readers nearby. A search that finds one goes on until somebody ends it. */
export function useDiscoveredReaders(handle: CardReaderHandle) {
  const { discoveredReaders } = handle;
  const [discoveringReaders, setDiscoveringReaders] = useState(false);
  const [discoveredReadersTimedOut, setTimedOut] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const cancelDiscovering = () => {
    setDiscoveringReaders(false);
    // Before that there is nothing to end, and the library refuses.
    if (handle.isInitialized) handle.cancelDiscovering();
  };

  const discoverReaders = async () => {
    clearTimeout(timer.current);
    setTimedOut(false);
    setDiscoveringReaders(true);
    const { error } = await handle.discoverReaders();
    if (error) {
      setDiscoveringReaders(false);
      if (error.reason === 'bluetooth-denied') askForBluetooth();
      else showAlert('Discover readers error: ', `${error.code}, ${error.message}`);
      return;
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setTimedOut(true), LONGEST_SEARCH_MS);
  };

  useOnChange(() => {
    if (discoveringReaders && discoveredReadersTimedOut && !discoveredReaders.length) cancelDiscovering();
  }, [discoveringReaders, discoveredReadersTimedOut, discoveredReaders.length]);

  return { discoverReaders, cancelDiscovering, discoveredReaders, discoveredReadersTimedOut, discoveringReaders };
}

const LONGEST_SEARCH_MS = 10_000;
