import { ZudContainer, ZudText } from '@/ui';

interface LiveLookupMessageProps {
  header: string;
  body: string;
}

export function LiveLookupMessage({ header, body }: LiveLookupMessageProps) {
  return (
    <ZudContainer gap={2} alignItems="center">
      <ZudText.BodyXl fontWeight="bold" color="text" align="center" role="heading">
        {header}
      </ZudText.BodyXl>
      <ZudText.BodyMd color="info" align="center">
        {body}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
