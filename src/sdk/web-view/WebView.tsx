import { lazy, Suspense } from 'react';
import type { WebViewProps } from './WebViewProps';

// Few people ever open a page, and the app starts sooner without its viewer.
const NativeWebView = lazy(async () => ({ default: (await import('react-native-webview')).WebView }));

/** A page of the web, as large as its place. */
export function WebView({ url, onMessage, ...props }: WebViewProps) {
  return (
    <Suspense>
      <NativeWebView
        {...props}
        source={{ uri: url }}
        // On Android a page would get the position as soon as the app may have it, without a question.
        geolocationEnabled={false}
        onMessage={onMessage && (event => onMessage(event.nativeEvent.data))}
        style={{ flex: 1 }}
      />
    </Suspense>
  );
}
