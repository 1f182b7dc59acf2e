import { useZudTheme, type ZudColorKey } from '@/core';
import { BodyMd, BodySm } from '@/ui/text/ZudText';
import { ZudCard } from './ZudCard';
import { ZudCardActionIcon } from './ZudCardActionIcon';
import { ZudCardContent, ZudCardLeft, ZudCardRight } from './ZudCardSlots';

type ZudListItemCardProps = {
  iconName?: string;
  iconColor?: string;
  leftLabel?: string;
  leftLabelColor?: ZudColorKey;
  bottomLeftLabel?: string;
  bottomLeftLabelColor?: ZudColorKey;
  rightLabel?: string;
  rightLabelColor?: ZudColorKey;
  bottomRightLabel?: string;
  bottomRightLabelColor?: ZudColorKey;
};

/** A row of a list: what it is, and at the right what it comes to, each with a line below. */
export function ZudListItemCard({
  iconName,
  iconColor,
  leftLabel,
  leftLabelColor = 'text',
  bottomLeftLabel,
  bottomLeftLabelColor = 'info',
  rightLabel,
  rightLabelColor = 'text',
  bottomRightLabel,
  bottomRightLabelColor = 'info',
}: ZudListItemCardProps) {
  const { colors } = useZudTheme();
  return (
    <ZudCard flexDirection="row" borderRadius="sm">
      {iconName && (
        <ZudCardLeft justifyContent="center">
          <ZudCardActionIcon name={iconName} iconColor={iconColor ?? colors.primaryLight} />
        </ZudCardLeft>
      )}
      <ZudCardContent justifyContent="center">
        <BodyMd color={leftLabelColor} numberOfLines={1}>
          {leftLabel}
        </BodyMd>
        {bottomLeftLabel ? <BodySm color={bottomLeftLabelColor}>{bottomLeftLabel}</BodySm> : null}
      </ZudCardContent>
      <ZudCardRight justifyContent="center" alignItems="flex-end">
        {rightLabel ? <BodyMd color={rightLabelColor}>{rightLabel}</BodyMd> : null}
        {bottomRightLabel ? <BodySm color={bottomRightLabelColor}>{bottomRightLabel}</BodySm> : null}
      </ZudCardRight>
    </ZudCard>
  );
}
