import type { ComponentType } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useZudTheme } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkBanner } from '@/ui';

/** A screen for an account that gets no washes at present: the brand above the reason, and the way to support below. */
export function withScrollViewAndBanner<Props extends object>(
  Content: ComponentType<Props>,
  contentStyle?: StyleProp<ViewStyle>,
) {
  return function ScrollViewAndBanner(props: Props) {
    const { colors } = useZudTheme();
    const bannerHeight = useWindowDimensions().height * 0.15 || 70;

    return (
      <ScrollView
        style={{ flex: 1, backgroundColor: colors.surface }}
        contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' }}
      >
        <View style={[{ width: '100%', paddingHorizontal: '10%', alignItems: 'center' }, contentStyle]}>
          <EkBanner style={{ height: bannerHeight, marginTop: bannerHeight / 1.5, marginBottom: 15 }} />
          <Content {...props} />
        </View>
        <View style={{ margin: 30 }}>
          <NeedAssistanceComponent />
        </View>
      </ScrollView>
    );
  };
}
