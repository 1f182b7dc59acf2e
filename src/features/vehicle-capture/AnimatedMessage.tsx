import { View } from 'react-native';
import { EkLoadingScreen, type ELoaderOptions } from '@/core';
import { EkText } from '@/ui';

interface AnimatedMessageProps {
  animationKey: ELoaderOptions;
  loop?: boolean;
  children: string;
  testID?: string;
}

/** Tells in the middle of the screen how far a capture is. */
export function AnimatedMessage({ animationKey, loop = true, children, testID }: AnimatedMessageProps) {
  return (
    <View testID={testID} style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 }}>
      <View style={{ width: 200, height: 200 }}>
        {/* The common loader would say that there is more to wait for. */}
        <EkLoadingScreen animationKey={animationKey} loop={loop} fallbackToDefault={loop} />
      </View>
      <EkText size={20} accessibilityLiveRegion="polite" style={{ textAlign: 'center' }}>
        {children}
      </EkText>
    </View>
  );
}
