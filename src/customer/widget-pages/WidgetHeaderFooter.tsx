import { StyleSheet, View } from 'react-native';
import { DevLogger, useZudTheme } from '@/core';
import type { WidgetHeaderFooterConfig, WidgetTextConfig } from './WidgetPageConfig';
import { WidgetText } from './WidgetText';

export function WidgetHeaderFooter({ widgetHeaderFooter }: { widgetHeaderFooter: WidgetHeaderFooterConfig }) {
  switch (widgetHeaderFooter.type) {
    case 'SINGLE_TEXT':
      return (
        <View style={[styles.row, styles.box, { justifyContent: 'center' }]}>
          <HeaderText text={widgetHeaderFooter.text} />
        </View>
      );
    case 'MULTI_TEXT':
      return (
        <View style={[styles.row, { justifyContent: 'space-between' }]}>
          <View style={styles.box}>
            <HeaderText text={widgetHeaderFooter.leftText} />
          </View>
          <View style={styles.box}>
            <HeaderText text={widgetHeaderFooter.rightText} />
          </View>
        </View>
      );
    default:
      DevLogger.warn('Widget header/footer type is not supported.');
      return null;
  }
}

function HeaderText({ text }: { text?: WidgetTextConfig | null }) {
  const { colors } = useZudTheme();
  const defaults = { size: 'H3', bold: true, color: { hexCode: colors.black } } as const;
  return text ? <WidgetText configuration={{ text: { ...defaults, ...text } }} /> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flexShrink: 1, paddingHorizontal: 24, paddingVertical: 12 },
});
