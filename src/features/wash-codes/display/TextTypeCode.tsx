import { View } from 'react-native';
import { useZudTheme } from '@/core';
import { EkText, getReadableColorKey, useGetDeviceType } from '@/ui';
import { CodeAnimation } from './CodeAnimation';

/** A code that the customer types at the site. */
export function TextTypeCode({ value }: { value: string }) {
  const { colors } = useZudTheme();
  const width = Math.min(useGetDeviceType().width - 48, MAX_WIDTH);

  return (
    <View style={{ width, minHeight: 100, padding: 8, alignItems: 'center', justifyContent: 'center' }}>
      <EkText size={17} style={{ textAlign: 'center' }}>
        Enter the following code:
      </EkText>
      <EkText.Bold
        // The size is made for the card, and a broken code can't be read.
        allowFontScaling={false}
        numberOfLines={1}
        adjustsFontSizeToFit
        size={getCodeSize(value) * (width / MAX_WIDTH)}
        style={{ textAlign: 'center', color: colors[getReadableColorKey(colors, 'primaryLight', 'primary')] }}
      >
        {value}
      </EkText.Bold>
      <CodeAnimation />
    </View>
  );
}

const MAX_WIDTH = 400;

/** What fits into the card at its full width. */
export const getCodeSize = (code: string) => Math.min(648 / code.length, 64);
