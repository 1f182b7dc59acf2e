export type WebViewProps = {
  url: string;
  /** Called after every load: the first, and those of links that are followed within the page. */
  onLoadEnd?: () => void;
  /** Gets what the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  testID?: string;
  accessibilityLabel?: string;
};
