import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isRecord } from '@/common';
import { ErrorUtility } from '@/core';
import { renderWebView } from '@/customer/links/renderWebView';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGames } from './GamesContext';

/** A wheel of prizes. Its page tells when it has been spun, and when it is over. */
export function SpinnerGameScreen() {
  const { params } = useRoute<RouteProp<RootParamList, ERootScreens.SpinnerGame>>();
  const navigation = useRootNavigation();
  const { fetchSpinnerGames } = useGames();
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    if (!isOver) return;
    const timer = setTimeout(navigation.goBack, TIME_TO_READ_THE_RESULT_MS);
    return () => clearTimeout(timer);
  }, [isOver, navigation]);

  const onMessage = (message: string) => {
    const type = readMessageType(message);
    if (type === 'PLAYED' || type === 'NOT_VALID') fetchSpinnerGames();
    if (type === 'ENDED') setIsOver(true);
  };

  return renderWebView({ url: params?.url, webViewProps: { onMessage } });
}

const TIME_TO_READ_THE_RESULT_MS = 5000;

/** Pages send other messages too. */
function readMessageType(message: string) {
  try {
    const value: unknown = JSON.parse(message || '{}');
    return isRecord(value) && value.gameId ? value.type : undefined;
  } catch (error) {
    ErrorUtility.captureError(error);
  }
}
