import { ELoaderOptions, TEST_IDS } from '@/core';
import { AnimatedMessage } from './AnimatedMessage';

export interface OCRScanIdentifiedProps {
  identifiedScreenMessage?: string;
}

/** Has no way on of its own: the caller goes on. */
export function OCRScanIdentified({
  identifiedScreenMessage = 'Successfully identified vehicle',
}: OCRScanIdentifiedProps) {
  return (
    <AnimatedMessage
      testID={TEST_IDS.OCRScanIdentified_View_Ancestor}
      animationKey={ELoaderOptions.PaymentSuccessful}
      loop={false}
    >
      {identifiedScreenMessage}
    </AnimatedMessage>
  );
}
