import type { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { EkText } from '@/ui';

interface RewardsHeadingProps {
  title: EConfigurableText;
  subtitle: EConfigurableText;
  titleTestID: string;
  subtitleTestID: string;
}

/** As far as the tenant has words for it. */
export function RewardsHeading({ title, subtitle, titleTestID, subtitleTestID }: RewardsHeadingProps) {
  const text = useConfigurableText();
  return (
    <>
      {!!text(title) && (
        <EkText.Bold testID={titleTestID} role="heading" size={20} style={CENTERED}>
          {text(title)}
        </EkText.Bold>
      )}
      {!!text(subtitle) && (
        <EkText testID={subtitleTestID} size={16} style={CENTERED}>
          {text(subtitle)}
        </EkText>
      )}
    </>
  );
}

const CENTERED = { textAlign: 'center' } as const;
