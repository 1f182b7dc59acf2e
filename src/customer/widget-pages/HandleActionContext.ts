import { initializeContext } from '@/core';
import type { WidgetAction } from './WidgetPageConfig';

/** What a press in a widget page does. The page holds it once for all that can be pressed. */
export const [HandleActionContext, useHandleAction, HandleActionContextProvider] = initializeContext<{
  handleAction: (action?: WidgetAction | null) => void;
}>('Widget actions');
