import { ScrollView, View } from 'react-native';
import { useZudTheme } from '@/core';
import { EkRichText } from '@/ui/text/rich-text/EkRichText';
import { ZudText } from '@/ui/text/ZudText';
import { useGetDeviceType } from './useGetDeviceType';
import { ZudSpacer } from './ZudSpacer';

type LayoutHeaderProps = {
  header?: string;
  /** As HTML. It scrolls when it would take more than a quarter of the screen. */
  subheader?: string;
  additionalHeight?: number;
};

export function LayoutHeader({ header, subheader, additionalHeight }: LayoutHeaderProps) {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  return (
    <View style={{ padding: 25, backgroundColor: colors.primaryBackground }}>
      {header ? <ZudText.H1_Old accessibilityRole="header">{header}</ZudText.H1_Old> : null}
      {header && subheader ? <ZudSpacer height={10} /> : null}
      {subheader ? (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={{ flexGrow: 0, width: '100%', maxHeight: height / 4 }}
          contentContainerStyle={{ padding: 10 }}
        >
          <EkRichText html={subheader} />
        </ScrollView>
      ) : null}
      {additionalHeight ? <ZudSpacer height={additionalHeight} /> : null}
    </View>
  );
}
