import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { EkRichText, useGetDeviceType } from '@/ui';

/** Stands in a code's place at a site whose gate has taken it already. */
export function VOvevHeader() {
  const text = useConfigurableText();
  const width = Math.min(useGetDeviceType().width - 48, 400);
  return (
    <View testID={TEST_IDS.VOvevHeader_EkCard} style={{ width, padding: 16, alignItems: 'center' }}>
      <EkRichText
        testID={TEST_IDS.VOvevHeader_EkRichText_VOvevCheckoutHeaderDyn}
        html={text(EConfigurableText.VOvevCheckoutHeader, '<p>The gate has your code. Drive in when it opens.</p>')}
      />
    </View>
  );
}
