import { StackActions } from '@react-navigation/native';
import { navigationRef, outsideNavigate } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';

type WizardRoute<Name extends keyof WashWizardParamList> = { screen: Name; params: WashWizardParamList[Name] };

/** Leads to a screen of the wizard from wherever the customer is by now: an answer may come after its screen has gone. */
export function openWashWizard<Name extends keyof WashWizardParamList>(route: WizardRoute<Name>) {
  outsideNavigate(ERootScreens.WashWizard, route);
}

/** The same, with no other screen left in the wizard to go back to. */
export function restartWashWizard<Name extends keyof WashWizardParamList>({ screen, params }: WizardRoute<Name>) {
  outsideNavigate(ERootScreens.WashWizard, { state: { routes: [{ name: screen, params }] } });
}

/** The same, in a second wizard where one is open. */
export function pushWashWizard<Name extends keyof WashWizardParamList>(route: WizardRoute<Name>) {
  const state = navigationRef.getRootState();
  if (state?.routes[state.index]?.name !== ERootScreens.WashWizard) return openWashWizard(route);
  navigationRef.dispatch({ ...StackActions.push(ERootScreens.WashWizard, route), target: state.key });
}
