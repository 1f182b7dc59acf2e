import { DevLogger, openWebBrowserAsync } from '@/core';
import { EkText } from '@/ui/text/EkText';

type EkHyperlinkProps = {
  text: string;
  url: string;
  /** Runs in place of opening the address. */
  onPressAction?: () => void;
};

/** A link inside a text. */
export function EkHyperlink({ text, url, onPressAction }: EkHyperlinkProps) {
  // A failure has been reported by the time that it gets here.
  const open = () => void openWebBrowserAsync(url).catch(DevLogger.error);
  return (
    <EkText.Bold
      accessibilityRole="link"
      onPress={onPressAction ?? open}
      style={{ color: 'blue', textDecorationLine: 'underline' }}
    >
      {text}
    </EkText.Bold>
  );
}
