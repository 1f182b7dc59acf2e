import type { PropsWithChildren } from 'react';
import { ErrorUtility, useErrorHandler, useModal, useMountedRef, useToRef, wait } from '@/core';
import { useMergeState } from '@/ui';
import type { EScanType } from './EScanType';
import { EOCRScanScreens, OCRScanFlowContextProvider, type ScanResult, type ScanStepTexts } from './OCRScanFlowContext';
import { processBarcodeResult } from './processBarcodeResult';

export interface OCRScanFlowSetup<Data> {
  scanType: EScanType;
  /** What is captured, as people call it: "VIN". */
  itemName: string;
  /** A typed value has to match one of them. */
  regExpArray: RegExp[];
  /** The look-up or change that the value is captured for. */
  onOCRScanned: (value: string) => Promise<ScanResult<Data>>;
  /** Goes on with the result, once people have read it. They may have left by then. */
  afterOCRScanned?: (result: ScanResult<Data>) => unknown;
  scanScreenConfig: ScanStepTexts;
  manualEntryScreenConfig?: ScanStepTexts;
  /** Lets people check what the camera has read. */
  manuallyVerifyInput?: boolean;
}

export function OCRScanFlowProvider<Data>({
  children,
  regExpArray,
  onOCRScanned,
  afterOCRScanned,
  manuallyVerifyInput = false,
  ...setup
}: PropsWithChildren<OCRScanFlowSetup<Data>>) {
  const { showError } = useModal();
  const handleError = useErrorHandler();
  const isShown = useMountedRef();
  const caller = useToRef({ onOCRScanned, afterOCRScanned });
  const { state, mergeState } = useMergeState<FlowState>({ currentScreen: EOCRScanScreens.Scan, scanning: false });

  const executeOnValueScanned = async (value: string) => {
    mergeState({ scannedValue: value });
    const result = await ErrorUtility.watchError(() => caller.current.onOCRScanned(value)).catch(() => undefined);
    if (result) {
      const { success, errorMessage } = result;
      mergeState({ errorMessage, currentScreen: success ? EOCRScanScreens.Identified : EOCRScanScreens.NotFound });
      wait(READING_TIME_MS)
        .then(() => caller.current.afterOCRScanned?.(result))
        .catch((error: unknown) => handleError(error));
    } else if (isShown.current) {
      mergeState({ currentScreen: EOCRScanScreens.Scan });
      showError('Could not analyze image, please restart the process.', 'An Error Occured', () => {}, 'alert');
    }
  };

  const accept = (value: string) => {
    const currentScreen = manuallyVerifyInput ? EOCRScanScreens.ManuallyEnter : EOCRScanScreens.LookingUp;
    mergeState({ scanning: false, scannedValue: value, currentScreen });
    if (!manuallyVerifyInput) void executeOnValueScanned(value);
  };

  return (
    <OCRScanFlowContextProvider
      value={{
        ...setup,
        ...state,
        ocrScanNavigate: currentScreen => mergeState({ currentScreen }),
        setScanning: scanning => mergeState({ scanning }),
        onOCRScan: text => accept(text.toUpperCase()),
        onBarcodeScan(results) {
          const value = processBarcodeResult(results, regExpArray);
          if (value) accept(value);
        },
        onMaxScanAttempts: () =>
          mergeState({
            scanning: false,
            errorMessage: 'Could not detect any license plate. Please try again.',
            currentScreen: EOCRScanScreens.NotFound,
          }),
        executeOnValueScanned,
      }}
    >
      {children}
    </OCRScanFlowContextProvider>
  );
}

interface FlowState {
  currentScreen: EOCRScanScreens;
  scanning: boolean;
  scannedValue?: string;
  errorMessage?: string;
}

const READING_TIME_MS = 500;
