import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import { EkText, type EkTextProps } from '@/ui/text/EkText';

export function EkTextBanner({ style, ...props }: EkTextProps) {
  const { primary } = useZudTheme().colors;
  return (
    <EkText
      {...props}
      style={[
        {
          width: '100%',
          padding: 14,
          textAlign: 'center',
          color: getReadableTextColor(primary),
          backgroundColor: primary,
        },
        style,
      ]}
    />
  );
}

export function EkTextBannerBig({ style, ...props }: EkTextProps) {
  return <EkTextBanner {...props} style={[{ fontSize: 17 }, style]} />;
}
