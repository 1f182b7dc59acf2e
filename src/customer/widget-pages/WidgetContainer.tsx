import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { DevLogger, TEST_IDS } from '@/core';
import { ZudCard } from '@/ui';
import { useGetColor } from './useGetColor';
import { WidgetImageBackground } from './WidgetImageBackground';
import type { WidgetContainerConfig } from './WidgetPageConfig';

type WidgetContainerProps = PropsWithChildren<{ widgetContainer: WidgetContainerConfig }>;

export function WidgetContainer({ widgetContainer, children }: WidgetContainerProps) {
  const { getColor } = useGetColor();
  const { id, width = '100%', maxWidth = '100%', background, padding } = widgetContainer;
  const size = { width, maxWidth, alignSelf: 'center' } as const;
  const fill = background?.type === 'COLOR' && { backgroundColor: getColor(background.color) };
  const content =
    background?.type === 'IMAGE' ? (
      <WidgetImageBackground background={background} padding={padding}>
        {children}
      </WidgetImageBackground>
    ) : (
      children
    );

  switch (id) {
    case 'SCROLL':
      return (
        <ScrollView testID={SCROLL_IDS[background?.type ?? 'DEFAULT']} nestedScrollEnabled style={[size, fill]}>
          {content}
        </ScrollView>
      );
    case 'STATIC':
      return (
        <View testID={STATIC_IDS[background?.type ?? 'DEFAULT']} style={[size, fill]}>
          {content}
        </View>
      );
    case 'CARD':
      return (
        <View style={size}>
          <ZudCard padding={4}>{children}</ZudCard>
        </View>
      );
    default:
      DevLogger.warn('Widget container type does not exist.');
      return null;
  }
}

const SCROLL_IDS = {
  COLOR: TEST_IDS.WidgetScrollViewContainer_ScrollView_Color,
  IMAGE: TEST_IDS.WidgetScrollViewContainer_ScrollView_Image,
  DEFAULT: TEST_IDS.WidgetScrollViewContainer_ScrollView_Default,
};
const STATIC_IDS = {
  COLOR: TEST_IDS.WidgetViewContainer_View_Color,
  IMAGE: TEST_IDS.WidgetViewContainer_View_Image,
  DEFAULT: TEST_IDS.WidgetViewContainer_View_Default,
};
