import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { TEST_IDS, useZudTheme } from '@/core';
import { WebView, type WebViewProps } from '@/sdk/web-view';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';

type EkWebViewProps = Omit<WebViewProps, 'onLoadEnd'> & {
  /** Shown until the page has come; by default a spinner. */
  loader?: ReactNode;
};

/** A page of the web, which slides in from below once it has loaded. */
export function EkWebView({ loader, testID = TEST_IDS.WebView_WebView_ShowWebViewOnLoad, ...page }: EkWebViewProps) {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  const slideMs = useReducedMotion() ? 0 : 800;
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLoaderShown, setIsLoaderShown] = useState(true);

  return (
    <View style={{ flex: 1, overflow: 'hidden', backgroundColor: colors.surface }}>
      {isLoaderShown && (
        <View testID={TEST_IDS.WebView_TouchableWithoutFeedback} style={{ flex: 1 }}>
          {loader ?? (
            <ActivityIndicator
              testID={TEST_IDS.WebView_ActivityIndicator}
              accessibilityLabel="Loading"
              size="large"
              style={{ flex: 1 }}
            />
          )}
        </View>
      )}
      <Animated.View
        testID={TEST_IDS.WebView_AnimatedView}
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateY: isLoaded ? 0 : height }] },
          { transitionProperty: 'transform', transitionDuration: slideMs },
        ]}
      >
        <WebView
          {...page}
          testID={testID}
          // Links that are followed within the page load too.
          onLoadEnd={() => {
            if (isLoaded) return;
            setIsLoaded(true);
            setTimeout(() => setIsLoaderShown(false), slideMs);
          }}
        />
      </Animated.View>
    </View>
  );
}
