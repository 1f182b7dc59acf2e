import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { EOCRScanScreens, useOCRScanFlowContext } from './OCRScanFlowContext';
import { OCRScanFlowProvider, type OCRScanFlowSetup } from './OCRScanFlowProvider';
import { OCRScanIdentified, type OCRScanIdentifiedProps } from './OCRScanIdentified';
import { OCRScanLoading, type OCRScanLoadingProps } from './OCRScanLoading';
import { OCRScanManualEntry, type OCRScanManualEntryProps } from './OCRScanManualEntry';
import { OCRScanNotFound, type OCRScanNotFoundProps } from './OCRScanNotFound';
import { OcrScanCapture, type OcrScanCaptureProps } from './OcrScanCapture';

export type OCRScanProps<Data = unknown> = OCRScanFlowSetup<Data> & StepProps;

type StepProps = OcrScanCaptureProps &
  OCRScanManualEntryProps &
  OCRScanLoadingProps &
  OCRScanIdentifiedProps &
  OCRScanNotFoundProps;

/**
 * Captures a licence plate, a VIN or a tag's number with the camera or the keyboard, hands it to the caller's action
 * and shows what came of it. What the action is about is the caller's alone, so both apps use it.
 */
export function OCRScan<Data>(props: OCRScanProps<Data>) {
  const { colors } = useZudTheme();
  return (
    <OCRScanFlowProvider {...props}>
      <View style={{ flex: 1, backgroundColor: colors.background }}>
        <OCRScanContent {...props} />
      </View>
    </OCRScanFlowProvider>
  );
}

/** The step that is due. */
export function OCRScanContent(props: StepProps) {
  const Step = STEPS[useOCRScanFlowContext().currentScreen];
  return <Step {...props} />;
}

const STEPS: Record<EOCRScanScreens, ComponentType<StepProps>> = {
  [EOCRScanScreens.Scan]: OcrScanCapture,
  [EOCRScanScreens.ManuallyEnter]: OCRScanManualEntry,
  [EOCRScanScreens.LookingUp]: OCRScanLoading,
  [EOCRScanScreens.Identified]: OCRScanIdentified,
  [EOCRScanScreens.NotFound]: OCRScanNotFound,
};
