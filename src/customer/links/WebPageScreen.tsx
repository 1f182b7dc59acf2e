import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import { renderWebView } from './renderWebView';

/** Any page of the web within the app. */
export function WebPageScreen() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.WebPage>>();
  return renderWebView({ url: params?.url });
}
