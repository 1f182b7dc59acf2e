import { getReadableTextColor } from '@/common';
import { useZudTheme } from '@/core';
import { getZudColorKey, ZudCardColoredHeader, type ZudColorType, ZudPillWithText, ZudText } from '@/ui';

interface VehicleDetailsCardHeaderProps {
  textLeft: string;
  backgroundColor: ZudColorType;
  rightPillConfig?: {
    pillTextRight?: string;
    /** Without it the pill is only read. */
    handleOpenStatusModal?: () => void;
  };
}

export function VehicleDetailsCardHeader({
  textLeft,
  backgroundColor,
  rightPillConfig,
}: VehicleDetailsCardHeaderProps) {
  const { colors } = useZudTheme();
  const color = getZudColorKey(backgroundColor, 'medium');

  return (
    <ZudCardColoredHeader
      backgroundColor={color}
      left={
        <ZudText.BodySm
          fontWeight="bold"
          color={getReadableTextColor(colors[color])}
          numberOfLines={1}
          ellipsizeMode="tail"
          role="heading"
        >
          {textLeft.toUpperCase()}
        </ZudText.BodySm>
      }
      right={
        rightPillConfig && (
          <ZudPillWithText
            text={rightPillConfig.pillTextRight?.toUpperCase() ?? ''}
            colorType={backgroundColor}
            shade="light"
            size="md"
            iconRight={rightPillConfig.handleOpenStatusModal && 'pencil'}
            onClick={rightPillConfig.handleOpenStatusModal}
          />
        )
      }
    />
  );
}
