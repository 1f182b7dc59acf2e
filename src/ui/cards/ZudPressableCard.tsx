import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { TEST_IDS, type ZudColorKey } from '@/core';
import type { ButtonProps } from '@/ui/buttons/PressableButton';
import { ZudTouchableOverlay } from '@/ui/buttons/ZudTouchableOverlay';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudIconBadge } from '@/ui/pills/ZudIconBadge';
import { ZudCard, type ZudCardProps } from './ZudCard';

type ZudPressableCardProps = Omit<ZudCardProps, 'glowConfig'> &
  Pick<ButtonProps, 'onPress' | 'disabled' | 'accessibilityLabel'> & {
    /** Without a value the card is no choice, only a button. */
    isSelected?: boolean;
    selectionColor?: ZudColorKey;
    showBadge?: boolean;
    showArrow?: boolean;
  };

export function ZudPressableCard({
  children,
  onPress,
  disabled = false,
  isSelected,
  selectionColor = 'accent',
  showBadge = true,
  showArrow = false,
  padding,
  gap = 4,
  fullHeight = false,
  accessibilityLabel,
  ...card
}: ZudPressableCardProps) {
  const flex = fullHeight ? 1 : undefined;
  return (
    <View style={{ flex }}>
      <ZudCard
        {...card}
        fullHeight={fullHeight}
        glowConfig={isSelected ? { color: selectionColor, animate: true } : undefined}
      >
        <ZudTouchableOverlay
          testID={TEST_IDS.ZudPressableCard_TouchableOpacity}
          onPress={onPress}
          disabled={disabled || !onPress}
          selected={isSelected}
          accessibilityLabel={accessibilityLabel}
          colorType="black"
          flex={flex}
        >
          <View
            testID={TEST_IDS.ZudPressableCard_ZudContainer_Children}
            style={[{ flex }, disabled && { opacity: 0.5 }]}
          >
            <ZudContainer
              flex={flex}
              flexDirection="row"
              gap={gap}
              paddingVertical={padding ?? 6}
              paddingLeft={padding ?? 6}
              paddingRight={padding ?? (showArrow ? 4 : 6)}
            >
              {children}
              {showArrow && (
                <ZudContainer flexGrow={1} alignItems="flex-end" justifyContent="center">
                  <ZudIcon icon="chevron-right" size="sm" />
                </ZudContainer>
              )}
            </ZudContainer>
          </View>
        </ZudTouchableOverlay>
      </ZudCard>
      {isSelected !== undefined && showBadge && <CheckBadge isShown={isSelected} color={selectionColor} />}
    </View>
  );
}

function CheckBadge({ isShown, color }: { isShown: boolean; color: ZudColorKey }) {
  const fade = useStyleTransition(['opacity'], 200);
  return (
    <Animated.View
      style={[{ position: 'absolute', top: -10, right: -10, opacity: isShown ? 1 : 0, pointerEvents: 'none' }, fade]}
    >
      <ZudIconBadge icon="check-circle" size="xs" color={color} />
    </Animated.View>
  );
}
