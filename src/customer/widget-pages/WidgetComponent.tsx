import { View } from 'react-native';
import { DevLogger, TEST_IDS } from '@/core';
import { toMargin, toPadding } from './toStyle';
import { useWidgetCondition } from './useWidgetCondition';
import { WidgetBoundary } from './WidgetBoundary';
import { WidgetContainer } from './WidgetContainer';
import { WidgetContent } from './WidgetContent';
import { WidgetHeaderFooter } from './WidgetHeaderFooter';
import type { WidgetConfig, WidgetIfElseConfig } from './WidgetPageConfig';

/** Widgets one under the other. */
export function Widgets({ widgets }: { widgets?: WidgetConfig[] | null }) {
  if (!Array.isArray(widgets)) return null;
  return widgets.map((widget, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a widget is known by its place alone
    <WidgetBoundary key={index}>
      <WidgetComponent widget={widget} />
    </WidgetBoundary>
  ));
}

export function WidgetComponent({ widget }: { widget: WidgetConfig }) {
  const { condition, padding, margin, header, footer } = widget;
  if (!useWidgetCondition(condition)) return null;

  return (
    <View testID={TEST_IDS.WidgetModule_View_Ancestor} style={[toPadding(padding), toMargin(margin)]}>
      {header && <WidgetHeaderFooter widgetHeaderFooter={header} />}
      <WidgetBoundary>
        <WidgetComponentPicker widget={widget} />
      </WidgetBoundary>
      {footer && <WidgetHeaderFooter widgetHeaderFooter={footer} />}
    </View>
  );
}

function WidgetComponentPicker({ widget }: { widget: WidgetConfig }) {
  switch (widget.type) {
    case 'IF_ELSE':
      return <WidgetIfElse widgetIfElse={widget} />;
    case 'CONTAINER':
      return (
        <WidgetContainer widgetContainer={widget}>
          <Widgets widgets={widget.widgets} />
        </WidgetContainer>
      );
    case 'CONTENT':
      return <WidgetContent widgetContent={widget} />;
    default:
      DevLogger.warn('Widget type is not supported.');
      return null;
  }
}

function WidgetIfElse({ widgetIfElse: { test, truthy, falsy } }: { widgetIfElse: WidgetIfElseConfig }) {
  return <Widgets widgets={useWidgetCondition(test) ? truthy : falsy} />;
}
