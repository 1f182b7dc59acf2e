import { View } from 'react-native';
import { EkLoadingScreen, type LottieAnimationOptions } from '@/core';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';
import { EkRichText } from '@/ui/text/rich-text/EkRichText';
import { EkModal } from './EkModal';
import { useTimeout } from './useTimeout';

type LottieAnimationModalProps = LottieAnimationOptions & { visible: boolean };

export function LottieAnimationModal({
  visible,
  animation,
  headline,
  message,
  closeText = 'Close',
  showClose = true,
  onClose,
  timeout,
  loop = true,
  animationHeight = 300,
  isRichText = false,
}: LottieAnimationModalProps) {
  const { height } = useGetDeviceType();
  useTimeout(onClose, visible ? timeout : undefined);

  return (
    <EkModal visible={visible} accessibilityLabel={headline}>
      {/* Leaves room for what stands below it, also on a low window. */}
      <View style={{ height: Math.min(animationHeight, 0.35 * height) }}>
        <EkLoadingScreen animationKey={animation} loop={loop} />
      </View>
      <View style={{ padding: 20 }}>
        <EkText.Bold size={30} style={{ textAlign: 'center' }} role="heading">
          {headline}
        </EkText.Bold>
        {isRichText ? (
          <EkRichText html={message} />
        ) : (
          <EkText size={20} style={{ textAlign: 'center' }}>
            {message}
          </EkText>
        )}
      </View>
      {showClose && (
        <View style={{ paddingVertical: 32, paddingHorizontal: 20 }}>
          <ZudButtonWide buttonType="filled" colorType="accent" size="sm" label={closeText} onPress={onClose} />
        </View>
      )}
    </EkModal>
  );
}
