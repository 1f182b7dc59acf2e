import { useEffect, useState } from 'react';
import { ErrorUtility } from '@/core';
import { askForPermission } from '@/features/card-reader/askForPermission';
import { preparePrinting, type ReceiptPrinter, searchPrinters } from '@/sdk/receipt-printer';
import { getCachedPrinter } from './cachedPrinter';

/** The printers that the tablet can reach. It looks for them each time when `enabled` is switched on. */
export function useDiscoverPrinters({ enabled }: { enabled: boolean }) {
  const [discoveredPrinters, setDiscoveredPrinters] = useState<ReceiptPrinter[]>([]);
  const [isDiscovering, setIsDiscovering] = useState(false);

  useEffect(() => {
    if (!enabled) return;
    let isWanted = true;
    let stop: (() => Promise<void>) | undefined;
    const stopSearch = () => {
      stop?.().catch(() => {
        // It ends by itself a moment later.
      });
    };

    const search = async () => {
      // Refused by staff, who know why nothing is found.
      if (!(await preparePrinting().catch(() => false))) return;
      const cached = await getCachedPrinter();
      if (!isWanted) return;
      if (cached) {
        setDiscoveredPrinters([cached]);
        return;
      }

      setIsDiscovering(true);
      setDiscoveredPrinters([]);
      const onFound = (found: ReceiptPrinter) => setDiscoveredPrinters(printers => [...printers, found]);
      const onFinished = () => setIsDiscovering(false);
      stop = await searchPrinters({ durationMs: SEARCH_MS, onFound, onFinished });
      if (!isWanted) stopSearch();
    };
    search().catch(error => {
      setIsDiscovering(false);
      if (isBluetoothMissing(error)) askForPermission('Bluetooth', WHAT_FOR);
      else ErrorUtility.captureError(error);
    });

    return () => {
      isWanted = false;
      setIsDiscovering(false);
      stopSearch();
    };
  }, [enabled]);

  return { discoveredPrinters, isDiscovering };
}

const SEARCH_MS = 2000;

const WHAT_FOR = 'Bluetooth permissions are required to discover printers. Please enable them in Settings.';

const isBluetoothMissing = (error: unknown) =>
  error instanceof Error && error.message.toLowerCase().includes('bluetooth unavailable');
