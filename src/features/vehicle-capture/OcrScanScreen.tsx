import { OCRScan, type OCRScanProps } from './OCRScan';
import type { ScanStepTexts } from './OCRScanFlowContext';

export type OcrScanScreenProps<Data = unknown> = Omit<OCRScanProps<Data>, 'scanScreenConfig'> & {
  scanScreenConfigRaw: ScanStepTexts;
};

/** The capture as a screen of its own. */
export function OcrScanScreen<Data>({ scanScreenConfigRaw, ...props }: OcrScanScreenProps<Data>) {
  return <OCRScan {...props} scanScreenConfig={scanScreenConfigRaw} />;
}
