import { getReadableTextColor } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { ZudText } from '@/ui/text/ZudText';
import { ZudContainer } from './ZudContainer';

type ZudColoredHeaderProps = { backgroundColor: ZudColorKey; headerText?: string; bodyText?: string };

export function ZudColoredHeader({ backgroundColor, headerText, bodyText }: ZudColoredHeaderProps) {
  const textColor = getReadableTextColor(useZudTheme().colors[backgroundColor]);
  return (
    <ZudContainer
      fullWidth
      backgroundColor={backgroundColor}
      alignItems="flex-start"
      justifyContent="flex-end"
      paddingHorizontal={10}
      paddingVertical={6}
      gap={2}
    >
      <ZudText.BodyXl fontWeight="bold" color={textColor} accessibilityRole="header">
        {headerText}
      </ZudText.BodyXl>
      <ZudText.BodyMd color={textColor}>{bodyText}</ZudText.BodyMd>
    </ZudContainer>
  );
}
