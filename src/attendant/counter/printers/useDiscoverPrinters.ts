import { useEffect, useState } from 'react';
import { ErrorUtility } from '@/core';
import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';
import { preparePrinting, searchPrinters } from '@/sdk/receipt-printer';
import { type CachedPrinter, getCachedPrinter, useTimesPrinterCleared } from './cachedPrinter';

/** The printers that the tablet can reach. It looks for them whenever `enabled` is switched on or the known one cleared. */
export function useDiscoverPrinters({ enabled }: { enabled: boolean }) {
  const [discoveredPrinters, setDiscoveredPrinters] = useState<CachedPrinter[]>([]);
  const [isDiscovering, setIsDiscovering] = useState(false);
  const timesCleared = useTimesPrinterCleared();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the search begins anew once the known printer is forgotten
  useEffect(() => {
    if (!enabled) return;
    let isWanted = true;
    let stop: (() => Promise<void>) | undefined;
    const stopSearch = () => {
      stop?.().catch(() => {
        // The search ends by itself a moment later.
      });
    };

    const search = async () => {
      // Refused by staff, who know why nothing is found.
      if (!(await preparePrinting().catch(() => false))) return;
      const cached = await getCachedPrinter();
      if (!isWanted) return;
      setDiscoveredPrinters(cached ? [cached] : []);
      if (cached && !cached.hasFailed) return;

      setIsDiscovering(true);
      let hasFound = false;
      let isBack = false;
      stop = await searchPrinters({
        durationMs: SEARCH_MS,
        onFound(found) {
          if (!isWanted) return;
          hasFound = true;
          if (found.identifier === cached?.identifier) {
            isBack = true;
            setIsDiscovering(false);
          }
          // Beside one that is still missing, staff choose: it may have been replaced.
          setDiscoveredPrinters(printers =>
            isBack && cached ? [{ ...cached, hasFailed: false }] : [...printers, found],
          );
        },
        onFinished(hadBluetooth) {
          if (!isWanted) return;
          setIsDiscovering(false);
          if (!hasFound && !hadBluetooth) askForBluetooth();
        },
      });
      if (!isWanted) stopSearch();
    };
    search().catch(error => {
      setIsDiscovering(false);
      ErrorUtility.captureError(error);
    });

    return () => {
      isWanted = false;
      setIsDiscovering(false);
      stopSearch();
    };
  }, [enabled, timesCleared]);

  return { discoveredPrinters, isDiscovering };
}

const SEARCH_MS = 2000;

/** Bluetooth may be off, and an iPad may keep it from the app. */
const askForBluetooth = () =>
  showAlert('Turn Bluetooth On', 'No printer was found in the network.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
