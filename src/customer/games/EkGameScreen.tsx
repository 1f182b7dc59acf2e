import { type RouteProp, useRoute } from '@react-navigation/native';
import { renderWebView } from '@/features/links/renderWebView';
import type { ERootScreens } from '@/features/navigation/ERootScreens';
import type { RootParamList } from '@/features/navigation/RootParamList';
import { useLogTimeInArcade } from './useLogTimeInArcade';

export function EkGameScreen() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.Game>>();
  useLogTimeInArcade(params?.url);
  return renderWebView({ url: params?.url });
}
