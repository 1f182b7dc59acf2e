import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { AnimationDocument } from '@/sdk/animation';
import { EkLoadingScreenBase } from './EkLoadingScreenBase';

type NonBlockingLoadingProps = PropsWithChildren<{
  loading: boolean;
  loadingText?: string;
  disablePointerEvents?: boolean;
  animationSource?: AnimationDocument;
}>;

/** Shows a loader over the whole screen. The content stays mounted below the visible area and so keeps its state. */
export function NonBlockingLoading({
  loading,
  loadingText,
  disablePointerEvents,
  animationSource,
  children,
}: NonBlockingLoadingProps) {
  return (
    <View style={styles.screen}>
      {loading && (
        <SafeAreaView style={styles.loader}>
          <EkLoadingScreenBase loadingText={loadingText} source={animationSource} />
        </SafeAreaView>
      )}
      <View
        aria-hidden={loading}
        style={[styles.content, loading && styles.waiting, { pointerEvents: disablePointerEvents ? 'none' : 'auto' }]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  loader: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', height: '100%' },
  waiting: { opacity: 0.5 },
});
