import type { StyleProp, TextStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkText } from '@/ui';

interface MSTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

export function MSHeaderText({ text, style }: MSTextProps) {
  return (
    <EkText.Bold testID={TEST_IDS.MsText_EkTextBold_Header} role="heading" size={28} style={[ON_BAND, style]}>
      {text}
    </EkText.Bold>
  );
}

export function MsMediumHeaderTextBold({ text, style }: MSTextProps) {
  return (
    <EkText.Bold testID={TEST_IDS.MsText_EkTextBold_MediumHeader} size={24} style={[ON_BAND, style]}>
      {text}
    </EkText.Bold>
  );
}

export function MSSubHeaderText({ text, style }: MSTextProps) {
  return (
    <EkText testID={TEST_IDS.MsText_EkText_SubHeader} size={20} style={[ON_BAND, style]}>
      {text}
    </EkText>
  );
}

export function MSSubHeaderTextBold({ text, style }: MSTextProps) {
  return (
    <EkText.Bold testID={TEST_IDS.MsText_EkTextBold_SubHeader} size={20} style={[ON_BAND, style]}>
      {text}
    </EkText.Bold>
  );
}

const ON_BAND = { color: 'white', textAlign: 'center' } as const;
