import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkRefreshControl, PageWithSlides, usePullToRefresh } from '@/ui';
import { HandleActionContextProvider } from './HandleActionContext';
import { useGetColor } from './useGetColor';
import { useWidgetActions } from './useWidgetActions';
import { WidgetBoundary } from './WidgetBoundary';
import { Widgets } from './WidgetComponent';
import { WidgetImageBackground } from './WidgetImageBackground';
import type { WidgetPageConfig } from './WidgetPageConfig';
import { WidgetPageFloatingButton } from './WidgetPageFloatingButton';

/** A tab that the tenant has put together itself. */
export function WidgetPage({ widgetPageConfig }: { widgetPageConfig: WidgetPageConfig }) {
  const { widgets, background, floatingButton } = widgetPageConfig;
  const { getColor } = useGetColor();
  const pull = usePullToRefresh();
  const hasPicture = background?.type === 'IMAGE';
  const content = <Widgets widgets={widgets} />;

  return (
    <HandleActionContextProvider value={useWidgetActions()}>
      <View style={styles.page}>
        <PageWithSlides
          testID={TEST_IDS.WidgetPage_ScrollView_ImgContainer}
          refreshControl={<EkRefreshControl testID={TEST_IDS.WidgetPage_EkRefreshControl} {...pull} />}
          style={[
            { opacity: background?.opacity },
            background?.type === 'COLOR' && { backgroundColor: getColor(background.color) },
          ]}
          // The last widget can be scrolled clear of the button.
          contentContainerStyle={floatingButton && !hasPicture && { paddingBottom: 70 }}
        >
          {hasPicture ? <WidgetImageBackground background={background}>{content}</WidgetImageBackground> : content}
        </PageWithSlides>
        {floatingButton && (
          <WidgetBoundary>
            <WidgetPageFloatingButton button={floatingButton} />
          </WidgetBoundary>
        )}
      </View>
    </HandleActionContextProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
