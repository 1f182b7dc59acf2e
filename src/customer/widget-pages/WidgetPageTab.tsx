import { useRoute } from '@react-navigation/native';
import { useBrandingContext } from '@/core';
import { getTabRouteName } from '@/customer/routes/getTabRouteName';
import { parseWidgetPage } from './parseWidgetPage';
import { WidgetPage } from './WidgetPage';

/** All such tabs are this one component, and each finds its page by its own name. */
export function WidgetPageTab() {
  const { name } = useRoute();
  const { bottomTabMenuOptions } = useBrandingContext();
  const pages = bottomTabMenuOptions.filter(option => getTabRouteName(option.name) === name).map(parseWidgetPage);
  const page = pages.find(Boolean);
  return page && <WidgetPage widgetPageConfig={page} />;
}
