import { getReadableTextColor } from '@/common';
import { useZudTheme, type ZudColorKey, type ZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { getZudColorKey, getZudFontColor, type ZudColorType } from '@/ui/layout/getZudFontColor';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudPill, type ZudPillProps } from './ZudPill';

export type ZudPillWithTextProps = Omit<ZudPillProps, 'children'> & {
  /** An icon may stand alone, with an empty text. */
  text?: string;
  iconLeft?: string;
  iconRight?: string;
  iconSize?: keyof typeof ICON_SIZES;
};

export function ZudPillWithText({ text, iconLeft, iconRight, iconSize = 'md', ...pill }: ZudPillWithTextProps) {
  const { colors } = useZudTheme();
  const color = getTextColor(colors, pill.shade, pill.colorType);
  const icon = { size: ICON_SIZES[iconSize] ?? ICON_SIZES.md, iconColor: colors[color] };
  const Label = LABELS[pill.size];
  if (!Label) {
    throw new Error('Size not handled');
  }

  return (
    <ZudPill accessibilityLabel={text || toIconLabel(iconLeft ?? iconRight ?? '')} {...pill}>
      {iconLeft && <Icon name={iconLeft} {...icon} />}
      {iconLeft && <ZudSpacer width={5} />}
      <Label fontWeight="bold" color={color} numberOfLines={2} style={{ flexShrink: 1 }}>
        {text}
      </Label>
      {iconRight && <ZudSpacer width={5} />}
      {iconRight && <Icon name={iconRight} {...icon} />}
    </ZudPill>
  );
}

function getTextColor(colors: ZudTheme['colors'], shade: ZudPillProps['shade'], colorType: ZudColorType): ZudColorKey {
  switch (shade) {
    case 'dark':
    case 'medium':
      return getReadableTextColor(colors[getZudColorKey(colorType, shade)]);
    case 'light':
      return ON_LIGHT[colorType] ?? getReadableTextColor(colors[getZudColorKey(colorType, shade)]);
    case 'none':
      // White outlines are for dark pictures.
      return colorType === 'white'
        ? 'white'
        : getReadableColorKey(colors, getZudFontColor(colorType, 'medium'), getZudFontColor(colorType, 'dark'));
    default:
      throw new Error('Shade not handled');
  }
}

const ON_LIGHT: Partial<Record<ZudColorType, ZudColorKey>> = {
  success: 'successDark',
  warning: 'warningDark',
  error: 'errorDark',
  'info-blue': 'blueText',
};

const LABELS = { xl: ZudText.CaptionLg, lg: ZudText.CaptionMd, md: ZudText.CaptionSm, sm: ZudText.CaptionSm };

const ICON_SIZES = { sm: 12, md: 16, lg: 20 };
