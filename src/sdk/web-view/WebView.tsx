import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './WebViewProps';

/** A page of the web, as large as its place. */
export function WebView({ url, onMessage, ...props }: WebViewProps) {
  return (
    <NativeWebView
      {...props}
      source={{ uri: url }}
      onMessage={onMessage && (event => onMessage(event.nativeEvent.data))}
      style={{ flex: 1 }}
    />
  );
}
