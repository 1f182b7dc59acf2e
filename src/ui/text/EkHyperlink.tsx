import { DevLogger, openWebBrowserAsync } from '@/core';
import { useSinglePress } from '@/ui/buttons/useSinglePress';
import { EkText } from './EkText';

type EkHyperlinkProps = {
  text: string;
  url: string;
  /** Runs in place of opening the address. */
  onPressAction?: () => unknown;
  testID?: string;
};

/** A link inside a text. */
export function EkHyperlink({ text, url, onPressAction, testID }: EkHyperlinkProps) {
  // A failure has been reported by the time that it gets here.
  const open = () => openWebBrowserAsync(url).catch(DevLogger.error);
  const press = useSinglePress(onPressAction ?? open);
  return (
    <EkText.Bold
      testID={testID}
      accessibilityRole="link"
      onPress={press}
      style={{ color: 'blue', textDecorationLine: 'underline' }}
    >
      {text}
    </EkText.Bold>
  );
}
