import { ZudIcon } from '@/ui/icons/ZudIcon';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCardHeader } from './ZudCardHeader';

export function ExpiringSoonHeader() {
  return (
    <ZudCardHeader
      backgroundColor="error"
      left={
        <>
          <ZudContainer paddingHorizontal={4}>
            <ZudIcon icon="alert-circle" size="xxs" color="white" />
          </ZudContainer>
          <ZudText.CaptionSm color="white">{LABEL}</ZudText.CaptionSm>
        </>
      }
    />
  );
}

const LABEL = 'EXPIRING SOON';
