import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { environment } from '@/core/environment/environment';
import { TEST_IDS } from '@/core/test-ids/TEST_IDS';
import type { AnimationDocument, AnimationProps } from '@/sdk/animation';
import { EkZudLoader } from './EkZudLoader';
import { LottiePlayer } from './LottiePlayer';

export type EkLoadingScreenBaseProps = PropsWithChildren<{
  loadingText?: string;
  /** The build's own loader plays when there is none. */
  source?: AnimationDocument;
  loop?: boolean;
  onAnimationFinish?: () => void;
  /** Lies over its neighbours instead of taking a place among them. */
  absolute?: boolean;
  resizeMode?: AnimationProps['resizeMode'];
  testID?: string;
}>;

/** A wait, drawn without a theme: it also shows before there is one. */
export function EkLoadingScreenBase({
  loadingText,
  source = environment.images.defaultLoader,
  children,
  absolute,
  testID = TEST_IDS.LoadingScreenBase_View_Container,
  ...animation
}: EkLoadingScreenBaseProps) {
  return (
    <View testID={testID} style={[styles.container, absolute && StyleSheet.absoluteFill]}>
      <View
        accessible
        style={loadingText ? styles.animationOverText : styles.animation}
        role="progressbar"
        aria-label={loadingText || 'Loading'}
        // An animation that plays once adorns an outcome. "Loading" would be wrong there.
        aria-hidden={animation.loop === false}
      >
        {source ? (
          <View testID={TEST_IDS.LoadingScreenBase_LottiePlayer} style={styles.player}>
            <LottiePlayer source={source} {...animation} />
          </View>
        ) : (
          <View testID={TEST_IDS.LoadingScreenBase_EkZudLoader}>
            <EkZudLoader colors={['#1c4da1', '#c25427']} />
          </View>
        )}
      </View>
      {!!loadingText && (
        <Text testID={TEST_IDS.LoadingScreenBase_Text} style={styles.text}>
          {loadingText}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', zIndex: 1000 },
  animation: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  // No taller than it is wide, so that the text stands right below the drawing.
  animationOverText: { flexShrink: 1, width: '100%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  player: { width: '100%', height: '100%' },
  text: { fontSize: 20, textAlign: 'center' },
});
