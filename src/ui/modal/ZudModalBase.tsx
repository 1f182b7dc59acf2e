import type { PropsWithChildren, ReactElement, Ref } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { getDialogProps } from './getDialogProps';

type ZudModalBaseProps = PropsWithChildren<{
  /** The box. */
  ref?: Ref<View>;
  titleText?: string;
  onClose?: () => void;
  onGoBack?: () => void;
  /** Takes the place of the row with the title and the buttons. */
  customHeader?: ReactElement;
  width?: keyof typeof BOX_WIDTHS;
  modalStyles?: StyleProp<AnimatedStyle<ViewStyle>>;
  onLayout?: (event: LayoutChangeEvent) => void;
}>;

export function ZudModalBase({
  ref,
  titleText,
  onClose,
  onGoBack,
  customHeader,
  width = 'auto',
  modalStyles,
  onLayout,
  children,
}: ZudModalBaseProps) {
  const { colors } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const boxWidth = BOX_WIDTHS[width][isTablet ? 'tablet' : 'phone'];
  const inset = isTablet ? 24 : 16;

  return (
    <Animated.View
      ref={ref}
      {...getDialogProps(titleText)}
      onLayout={onLayout}
      style={[
        {
          minWidth: boxWidth,
          maxWidth: boxWidth,
          alignSelf: 'center',
          zIndex: 1,
          borderRadius: 24,
          overflow: 'hidden',
          backgroundColor: colors.white,
        },
        modalStyles,
      ]}
    >
      {customHeader ?? <HeaderRow titleText={titleText} onClose={onClose} onGoBack={onGoBack} />}
      <View style={{ padding: inset, paddingBottom: 30 }}>{children}</View>
    </Animated.View>
  );
}

function HeaderRow({ titleText, onClose, onGoBack }: Pick<ZudModalBaseProps, 'titleText' | 'onClose' | 'onGoBack'>) {
  const { colors } = useZudTheme();
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingHorizontal: 16,
        paddingVertical: 12,
        borderBottomWidth: 1,
        borderColor: colors.grayLight,
      }}
    >
      {onGoBack ? (
        <Icon name="chevron-left" size={22} accessibilityLabel="Go back" onPress={onGoBack} />
      ) : (
        <ZudSpacer width={22} />
      )}
      <View style={{ flexShrink: 1 }}>
        <ZudText.BodyMd fontWeight="bold" color="text" align="center" role="heading">
          {titleText}
        </ZudText.BodyMd>
        <ZudSpacer height={4} />
      </View>
      {onClose ? (
        <Icon name="close" size={20} accessibilityLabel="Close" onPress={onClose} />
      ) : (
        <ZudSpacer width={20} />
      )}
    </View>
  );
}

const BOX_WIDTHS = {
  large: { tablet: '80%', phone: '90%' },
  auto: { tablet: '60%', phone: '90%' },
  full: { tablet: '100%', phone: '100%' },
} as const;
