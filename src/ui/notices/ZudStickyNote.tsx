import { getReadableTextColor } from '@/common';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { Icon } from '@/ui/icons/Icon';
import { useZudIconSize } from '@/ui/icons/ZudIcon';
import type { ZudColorType, ZudShade } from '@/ui/layout/getZudFontColor';
import { useGetZudColor } from '@/ui/layout/useGetZudColor';
import { usePositionStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudText } from '@/ui/text/ZudText';

type ZudStickyNoteProps = {
  text: string;
  icon?: string;
  colorType?: ZudColorType;
  shade?: ZudShade;
  positionConfig?: Pick<ZudContainerStyleProps, 'position' | 'positionLocation'>;
  onPress?: () => unknown;
  disabled?: boolean;
  /** Shows a spinner; only `disabled` refuses presses. */
  loading?: boolean;
};

/** A note that hangs from the top edge of a card. */
export function ZudStickyNote({
  text,
  icon,
  colorType = 'warning',
  shade = 'medium',
  positionConfig = {},
  onPress,
  disabled = false,
  loading = false,
}: ZudStickyNoteProps) {
  const getColor = useGetZudColor();
  const background = getColor(colorType, shade);
  const textColor = getReadableTextColor(background);
  const iconSize = useZudIconSize('sm');
  const position = usePositionStyles(positionConfig);

  return (
    <PressableButton
      loading={loading}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: 8,
          paddingHorizontal: 12,
          paddingVertical: 8,
          borderBottomLeftRadius: 16,
          borderBottomRightRadius: 16,
          backgroundColor: background,
          opacity: pressed || disabled ? 0.5 : 1,
          zIndex: 1000,
        },
        position,
      ]}
    >
      {(loading || icon) && <Icon name={icon ?? ''} loading={loading} size={iconSize} iconColor={textColor} />}
      <ZudText.BodySm fontWeight="bold" color={textColor} style={{ flexShrink: 1 }}>
        {text}
      </ZudText.BodySm>
    </PressableButton>
  );
}
