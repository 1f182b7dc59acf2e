import { TEST_IDS } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkWebView } from '@/ui';

interface WebViewSetup {
  /** Missing where the server has sent none. */
  url?: string | null;
  webViewProps?: { onMessage?: (message: string) => void };
}

export function renderWebView({ url, webViewProps }: WebViewSetup) {
  return url ? (
    <EkWebView testID={TEST_IDS.WebPageScreen_EkWebView} url={url} {...webViewProps} />
  ) : (
    <SomethingWentWrongScreen testID={TEST_IDS.WebPageScreen_SomethingWentWrongScreen} />
  );
}
