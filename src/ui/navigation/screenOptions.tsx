import type { ColorValue } from 'react-native';
import type { ZudTheme } from '@/core';
import { HeaderTitle } from './HeaderTitle';
import {
  AttendantModeWizardHeaderRight,
  EkWizardHeaderRight,
  getEkWizardHeaderRight,
  getNavigationDefaultHeaderLeft,
  getWizardHeaderLeft,
} from './headerButtons';

/** What a header tells its right button. */
type HeaderRightProps = { tintColor?: ColorValue };

/** The header that all stacks start from. */
export function getEkDefaultScreenOptions(theme: ZudTheme, backgroundColor?: string, tintColor?: string) {
  return {
    headerTitleAlign: 'center',
    headerBackButtonDisplayMode: 'minimal',
    headerStyle: { backgroundColor: backgroundColor ?? theme.colors.primary },
    headerTintColor: tintColor ?? 'white',
    headerTitle: (props: { children: string; tintColor?: string }) => <HeaderTitle {...props} />,
    headerLeft: getNavigationDefaultHeaderLeft(tintColor),
  } as const;
}

/** For the customer's menus and wizards. The name is that of the wizard's route in the root stack. */
export function getMenuScreenOptions(wizardRouteName: string, theme: ZudTheme) {
  return {
    ...getEkDefaultScreenOptions(theme),
    headerLeft: getWizardHeaderLeft(wizardRouteName),
    headerRight: (props: HeaderRightProps) => <EkWizardHeaderRight {...props} />,
    animation: 'slide_from_right',
  } as const;
}

/** The same on white. */
export function getZudMenuScreenOptions(wizardRouteName: string, theme: ZudTheme) {
  return {
    ...getEkDefaultScreenOptions(theme, 'white', 'black'),
    headerLeft: getWizardHeaderLeft(wizardRouteName, theme.colors.primary),
    headerRight: getEkWizardHeaderRight(theme.colors.primary),
    animation: 'slide_from_right',
  } as const;
}

export function getAttendantAppMenuScreenOptions(theme: ZudTheme) {
  return {
    ...getEkDefaultScreenOptions(theme),
    headerLeft: getNavigationDefaultHeaderLeft(),
    headerRight: (props: HeaderRightProps) => <AttendantModeWizardHeaderRight {...props} />,
    animation: 'slide_from_right',
  } as const;
}
