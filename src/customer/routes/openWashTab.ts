import { outsideNavigate } from '@/core';
import { ERootScreens } from './ERootScreens';
import type { WashTabParamList } from './WashTabParamList';

type Arguments<Name extends keyof WashTabParamList> = undefined extends WashTabParamList[Name]
  ? [screen: Name, params?: WashTabParamList[Name]]
  : [screen: Name, params: WashTabParamList[Name]];

/**
 * Leads to a screen of the wash tab from wherever the customer is by now, else to the one where they left it, and closes what
 * lies over the tabs.
 */
export function openWashTab<Name extends keyof WashTabParamList>(...[screen, params]: Arguments<Name> | []) {
  outsideNavigate(ERootScreens.Root, {
    screen: 'Wash',
    params: screen && { screen, params, initial: screen === 'Initial' },
  });
}
