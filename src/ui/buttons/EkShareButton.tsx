import SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
import type { StyleProp, ViewStyle } from 'react-native';
import { DevLogger, ErrorUtility, TEST_IDS, useZudTheme } from '@/core';
import { type ShareContent, type ShareOptions, share } from '@/sdk/share';
import { PressableButton } from './PressableButton';

type EkShareButtonProps = {
  shareContent: ShareContent;
  shareOptions?: ShareOptions;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function EkShareButton({ shareContent, shareOptions, size = 40, color, style }: EkShareButtonProps) {
  const { colors } = useZudTheme();
  // A failure has been reported by then, and there is nothing that the user could do about it.
  const openShareSheet = () => ErrorUtility.watchError(() => share(shareContent, shareOptions)).catch(DevLogger.error);

  return (
    <PressableButton
      testID={TEST_IDS.ShareButton_TouchableOpacity}
      accessibilityLabel="Share"
      onPress={openShareSheet}
      style={({ pressed }) => [style, pressed && { opacity: 0.2 }]}
    >
      <SimpleLineIcons
        testID={TEST_IDS.ShareButton_SimpleLineIcons}
        name="share"
        size={size}
        color={color ?? colors.primaryLight}
        aria-hidden
      />
    </PressableButton>
  );
}
