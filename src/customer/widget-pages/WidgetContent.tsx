import { DevLogger } from '@/core';
import { WidgetButtons } from './WidgetButtons';
import { WidgetDeals } from './WidgetDeals';
import { WidgetImage } from './WidgetImage';
import { WidgetLocations } from './WidgetLocations';
import type { WidgetContentConfig } from './WidgetPageConfig';
import { WidgetText } from './WidgetText';

export function WidgetContent({ widgetContent: content }: { widgetContent: WidgetContentConfig }) {
  if (!content.configuration) return null;
  switch (content.id) {
    case 'BUTTONS':
      return <WidgetButtons configuration={content.configuration} />;
    case 'DEALS':
      return <WidgetDeals configuration={content.configuration} />;
    case 'IMAGE':
      return <WidgetImage configuration={content.configuration} />;
    case 'LOCATIONS':
      return <WidgetLocations configuration={content.configuration} />;
    case 'TEXT':
      return <WidgetText configuration={content.configuration} />;
    default:
      DevLogger.warn('Widget content id is not supported.');
      return null;
  }
}
