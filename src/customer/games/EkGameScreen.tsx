import { type RouteProp, useRoute } from '@react-navigation/native';
import { renderWebView } from '@/customer/links/renderWebView';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import { useLogTimeInArcade } from './useLogTimeInArcade';

export function EkGameScreen() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.Game>>();
  useLogTimeInArcade(params?.url);
  return renderWebView({ url: params?.url });
}
