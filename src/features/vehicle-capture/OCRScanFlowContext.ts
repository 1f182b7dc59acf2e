import { initializeContext } from '@/core';
import type { EScanType } from './EScanType';

/** The steps of a capture. */
export enum EOCRScanScreens {
  Scan = 'Scan',
  ManuallyEnter = 'ManuallyEnter',
  LookingUp = 'LookingUp',
  Identified = 'Identified',
  NotFound = 'NotFound',
}

export interface ScanStepTexts {
  headerText?: string;
  subHeaderText?: string;
}

/** What came of a captured value. `data` is the caller's own, such as the vehicle that was found. */
export interface ScanResult<Data = unknown> {
  success: boolean;
  /** Why it came to nothing. */
  errorMessage?: string;
  data?: Data;
}

interface OCRScanFlow {
  scanType: EScanType;
  /** What is captured, as people call it: "VIN". */
  itemName: string;
  scanScreenConfig: ScanStepTexts;
  manualEntryScreenConfig?: ScanStepTexts;

  currentScreen: EOCRScanScreens;
  ocrScanNavigate: (screen: EOCRScanScreens) => void;
  /** What was captured or typed last. */
  scannedValue?: string;
  /** Why the last value came to nothing. */
  errorMessage?: string;
  /** Whether photos are being taken. It outlasts the step, so that one comes back to a running search. */
  scanning: boolean;
  setScanning: (scanning: boolean) => void;

  /** Takes what the camera has read. */
  onOCRScan: (text: string) => void;
  /** The same, unless no code fits what is wanted. */
  onBarcodeScan: (results: { value: string }[]) => void;
  onMaxScanAttempts: () => void;
  /** Runs the caller's action. */
  executeOnValueScanned: (value: string) => Promise<void>;
}

export const [OCRScanFlowContext, useOCRScanFlowContext, OCRScanFlowContextProvider] =
  initializeContext<OCRScanFlow>('OCR Scan Lookup');
