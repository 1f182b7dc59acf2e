import { ELoaderOptions, TEST_IDS } from '@/core';
import { AnimatedMessage } from './AnimatedMessage';

export interface OCRScanLoadingProps {
  lookingUpScreenMessage?: string;
}

export function OCRScanLoading({ lookingUpScreenMessage = 'Looking up vehicle information...' }: OCRScanLoadingProps) {
  return (
    <AnimatedMessage testID={TEST_IDS.OCRScanLoading_View_Ancestor} animationKey={ELoaderOptions.LoadingDots}>
      {lookingUpScreenMessage}
    </AnimatedMessage>
  );
}
