import { Pressable } from 'react-native';
import { useGetZudColor } from '@/ui/buttons/useGetZudColor';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { ZudLoadingIndicator } from '@/ui/images/ZudLoadingIndicator';
import type { ZudColorType, ZudShade } from '@/ui/layout/getZudFontColor';
import { usePositionStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudContainer } from '@/ui/layout/ZudContainer';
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
  const position = usePositionStyles(positionConfig);
  const press = useSinglePress(onPress);

  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={loading}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: 8,
          paddingHorizontal: 12,
          paddingVertical: 8,
          borderBottomLeftRadius: 16,
          borderBottomRightRadius: 16,
          backgroundColor: getColor(colorType, shade),
          opacity: pressed || disabled ? 0.5 : 1,
          zIndex: 1000,
        },
        position,
      ]}
    >
      {loading ? (
        <ZudContainer>
          <ZudLoadingIndicator size="sm" colorType="white" />
        </ZudContainer>
      ) : (
        icon && <ZudIcon icon={icon} size="sm" color="white" />
      )}
      <ZudText.BodySm fontWeight="bold" color="white" style={{ flexShrink: 1 }}>
        {text}
      </ZudText.BodySm>
    </Pressable>
  );
}
