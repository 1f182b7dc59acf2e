import type { PropsWithChildren, ReactElement, Ref } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useZudTheme } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { getDialogProps } from './getDialogProps';
import { ZudModalHeader, type ZudModalHeaderProps } from './ZudModalHeader';

type ZudModalBaseProps = PropsWithChildren<
  ZudModalHeaderProps & {
    /** The box. */
    ref?: Ref<View>;
    /** Takes the place of the row with the title and the buttons. */
    customHeader?: ReactElement;
    width?: keyof typeof BOX_WIDTHS;
    modalStyles?: StyleProp<AnimatedStyle<ViewStyle>>;
    onLayout?: (event: LayoutChangeEvent) => void;
  }
>;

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
      {customHeader ?? <ZudModalHeader titleText={titleText} onClose={onClose} onGoBack={onGoBack} />}
      <View style={{ padding: inset, paddingBottom: 30 }}>{children}</View>
    </Animated.View>
  );
}

const BOX_WIDTHS = {
  large: { tablet: '80%', phone: '90%' },
  auto: { tablet: '60%', phone: '90%' },
  full: { tablet: '100%', phone: '100%' },
} as const;
