import { useEffect, useRef, useState } from 'react';
import { useOnChange } from '@/core';
import { showAlert } from '@/sdk/alerts';
import type { CardReaderHandle } from '@/sdk/card-reader';
import { askForPermission } from './askForPermission';

/** Looks for readers nearby. A search that finds one goes on until somebody ends it. */
export function useDiscoveredReaders(handle: CardReaderHandle) {
  const { discoveredReaders } = handle;
  const [discoveringReaders, setDiscoveringReaders] = useState(false);
  const [discoveredReadersTimedOut, setTimedOut] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const ending = useRef<Promise<unknown>>(undefined);
  const cancelDiscovering = () => {
    setDiscoveringReaders(false);
    clearTimeout(timer.current);
    // Before that there is nothing to end, and the library refuses.
    if (handle.isInitialized) ending.current = handle.cancelDiscovering();
  };

  const discoverReaders = async () => {
    clearTimeout(timer.current);
    setTimedOut(false);
    setDiscoveringReaders(true);
    timer.current = setTimeout(() => setTimedOut(true), LONGEST_SEARCH_MS);
    // The library refuses a second search while the one before is still ending.
    const before = ending.current;
    await before;
    // Whoever has left meanwhile wants no more search.
    if (ending.current !== before) return;
    // Phones answer when the search has ended, and call it a failure when it was canceled.
    const { error } = await handle.discoverReaders();
    if (!error || error.reason === 'canceled') return;
    clearTimeout(timer.current);
    setDiscoveringReaders(false);
    if (error.reason === 'bluetooth-off') showAlert('Turn Bluetooth On', 'Card readers are found by Bluetooth.');
    else if (error.reason === 'bluetooth-denied') askForPermission('Bluetooth');
    else showAlert('Discover readers error: ', `${error.code}, ${error.message}`);
  };

  useOnChange(() => {
    if (discoveringReaders && discoveredReadersTimedOut && !discoveredReaders.length) cancelDiscovering();
  }, [discoveringReaders, discoveredReadersTimedOut, discoveredReaders.length]);

  return { discoverReaders, cancelDiscovering, discoveredReaders, discoveredReadersTimedOut, discoveringReaders };
}

const LONGEST_SEARCH_MS = 10_000;
