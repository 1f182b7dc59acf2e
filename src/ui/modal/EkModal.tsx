import type { PropsWithChildren } from 'react';
import { PixelRatio, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { getReadableTextColor } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { DialogScrollView } from './DialogScrollView';
import { useDialogProps } from './useDialogProps';
import { ZudModalContainerPopup } from './ZudModalContainerPopup';

/** How wide a modal's box is: this share of the window, in percent, but no more than so many points. */
export const MODAL_WITH_PERCENT_NUMBER = 85;
export const MODAL_MAX_WIDTH = 500;

/** In whole pixels, so that pages of this width line up with the box. */
export const getModalWidth = (windowWidth: number) =>
  PixelRatio.roundToNearestPixel(Math.min((windowWidth * MODAL_WITH_PERCENT_NUMBER) / 100, MODAL_MAX_WIDTH));

export type EkModalProps = PropsWithChildren<{
  visible: boolean;
  /** Lets a tap beside the box close the modal. */
  onDismiss?: () => void;
  /** Gives the box a close button. */
  onClose?: () => void;
  /** What the device's back key and Escape do. By default they dismiss or close the modal, where that can be done. */
  onBack?: () => void;
  closeButtonProps?: { iconColor?: string };
  modalStyles?: StyleProp<AnimatedStyle<ViewStyle>>;
  testID?: string;
  accessibilityLabel?: string;
}>;

/** The white box in the middle of the screen that the older modals stand in. */
export function EkModal({
  visible,
  onDismiss,
  onClose,
  onBack = onDismiss ?? onClose,
  closeButtonProps,
  modalStyles,
  testID = TEST_IDS.EkModal_AnimatedView,
  accessibilityLabel,
  children,
}: EkModalProps) {
  const { colors } = useZudTheme();
  const { width } = useGetDeviceType();
  const dialog = useDialogProps(accessibilityLabel, visible);
  const buttonColor = closeButtonProps?.iconColor ?? colors.accent;

  return (
    <ZudModalContainerPopup testID={TEST_IDS.EkModal_Modal} visible={visible} onDismiss={onDismiss} onBack={onBack}>
      <Animated.View
        testID={testID}
        {...dialog}
        style={[
          {
            backgroundColor: 'white',
            padding: 25,
            width: getModalWidth(width),
            maxWidth: MODAL_MAX_WIDTH,
            flexShrink: 1,
            borderRadius: 5,
            overflow: 'hidden',
          },
          modalStyles,
        ]}
      >
        {onClose && (
          <Icon
            testID={TEST_IDS.EkModal_IconButton}
            name="close"
            size={18}
            iconColor={getReadableTextColor(buttonColor)}
            accessibilityLabel="Close"
            onPress={onClose}
            style={{
              position: 'absolute',
              top: 0,
              right: 0,
              padding: 8,
              zIndex: 500,
              elevation: 10,
              backgroundColor: buttonColor,
            }}
          />
        )}
        <DialogScrollView style={{ flexGrow: 0 }}>{children}</DialogScrollView>
      </Animated.View>
    </ZudModalContainerPopup>
  );
}
