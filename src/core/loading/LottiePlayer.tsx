import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core/test-ids/TEST_IDS';
import { Animation, type AnimationDocument, type AnimationProps } from '@/sdk/animation';

interface LottiePlayerProps {
  source: AnimationDocument;
  /** On by default. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  resizeMode?: AnimationProps['resizeMode'];
  onAnimationFinish?: () => void;
}

/** Plays an animation above its neighbours. Touches pass through it. */
export function LottiePlayer({
  source,
  loop = true,
  style,
  resizeMode = 'contain',
  onAnimationFinish,
}: LottiePlayerProps) {
  return (
    <View testID={TEST_IDS.LottiePlayer_View_Ancestor} style={[styles.container, style]}>
      <Animation
        testID={TEST_IDS.LottiePlayer_AnimatedLottieView}
        source={source}
        loop={loop}
        resizeMode={resizeMode}
        onFinish={onAnimationFinish}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1000,
    pointerEvents: 'none',
  },
});
