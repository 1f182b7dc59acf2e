import { EkLoadingScreen, ELoaderOptions, TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui';
import { LiveLookupMessage } from './LiveLookupMessage';

interface MessageSentViewProps {
  headerText?: string;
  bodyText?: string;
}

export function MessageSentView({ headerText, bodyText }: MessageSentViewProps) {
  return (
    <ZudContainer alignItems="center" gap={4}>
      <ZudContainer
        testID={TEST_IDS.LiveLookupAccountNotFoundModalMessageSentView_ZudContainer_Lottie}
        width={250}
        height={250}
      >
        <EkLoadingScreen animationKey={ELoaderOptions.Success} loop={false} fallbackToDefault={false} />
      </ZudContainer>
      <LiveLookupMessage
        header={headerText || 'Message Sent'}
        body={bodyText || 'Support has been notified and will contact the customer when the issue is resolved.'}
      />
    </ZudContainer>
  );
}
