import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebViewProps } from './WebViewProps';

/** A page within the page has no `ReactNativeWebView`: it posts to `window.parent` instead. */
export function WebView({ url, onLoadEnd, onMessage, testID, accessibilityLabel }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      src={url}
      title={accessibilityLabel ?? 'Web page'}
      data-testid={testID}
      onLoad={onLoadEnd}
      style={{ flex: 1, width: '100%', border: 'none' }}
    />
  );
}
