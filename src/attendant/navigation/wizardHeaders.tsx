import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { ScannedCodeCloseButton } from '@/attendant/codes/ScannedCodeCloseButton';
import { VacuumCloseButton } from '@/attendant/codes/VacuumCloseButton';
import {
  BackButton,
  BackToAttendantHomeButton,
  CloseButton,
  CloseToHomeButton,
} from '@/attendant/routes/headerButtons';
import { AttendantModeWizardHeaderRight, getNavigationDefaultHeaderLeft } from '@/ui';
import {
  CancelTransactionButton,
  HomeScreenButton,
  KeepContextHomeButton,
  LookupHomeButton,
  WizardHomeButton,
} from './wizardHeaderButtons';

export interface WizardHeader
  extends Pick<
    NativeStackNavigationOptions,
    'headerShown' | 'headerLeft' | 'headerRight' | 'headerBackVisible' | 'animation' | 'gestureEnabled'
  > {
  /** Nothing in place of the menu, in the attendant app's own header above. */
  replacesMenu?: boolean;
}

const none = () => null;
const back = { headerLeft: () => <BackButton /> };
const defaultBack = { headerLeft: getNavigationDefaultHeaderLeft() };
const nothing = { headerLeft: none, headerBackVisible: false };

// Each is the left and the right of a header, named after the screens that have it.
export const WIZARD_HOME: WizardHeader = { ...back, headerRight: () => <HomeScreenButton /> };
export const INTERIOR_HOME: WizardHeader = {
  ...defaultBack,
  headerRight: () => <WizardHomeButton leadsToInterior="always" />,
};
export const SALE: WizardHeader = { ...back, headerRight: () => <WizardHomeButton leadsToInterior="byCar" /> };
export const SALE_DEFAULT_BACK: WizardHeader = { ...SALE, ...defaultBack };
export const EXTERIOR: WizardHeader = { ...back, headerRight: () => <WizardHomeButton leadsToInterior="never" /> };
export const NO_WAY_BACK: WizardHeader = { ...EXTERIOR, ...nothing };
export const BOARD: WizardHeader = {
  headerLeft: () => <BackToAttendantHomeButton />,
  headerRight: () => <CloseToHomeButton />,
};
export const FROM_ATTENDANT_HOME: WizardHeader = BOARD;
export const MENU: WizardHeader = { ...defaultBack, headerRight: () => <AttendantModeWizardHeaderRight /> };
export const CLOSE: WizardHeader = { ...back, headerRight: () => <CloseToHomeButton /> };
export const CLOSE_DEFAULT_BACK: WizardHeader = { ...CLOSE, ...defaultBack };
export const CLOSE_SCREEN: WizardHeader = { ...nothing, headerRight: () => <CloseButton /> };
export const BACK_ONLY: WizardHeader = { ...back, headerRight: none };
export const NOTHING: WizardHeader = { ...nothing, headerRight: none };
export const LOOKUP: WizardHeader = { ...back, headerRight: () => <LookupHomeButton /> };
export const CANCEL: WizardHeader = {
  headerLeft: () => <CancelTransactionButton />,
  headerRight: () => <CloseToHomeButton />,
  replacesMenu: true,
};
export const ACCOUNT_ACTIONS: WizardHeader = CANCEL;
export const CODE: WizardHeader = { ...nothing, headerRight: () => <KeepContextHomeButton />, gestureEnabled: false };
export const SCANNED_CODE: WizardHeader = { ...nothing, headerRight: () => <ScannedCodeCloseButton /> };
export const VACUUM: WizardHeader = { ...nothing, headerRight: () => <VacuumCloseButton /> };
/** For screens with a stack or a header of their own. */
export const OWN: WizardHeader = { headerShown: false };

export const SLIDE_UP = { animation: 'slide_from_bottom' } as const;
export const FIXED = { gestureEnabled: false } as const;
