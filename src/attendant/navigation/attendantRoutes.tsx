import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AttendantCashManagementNavigator } from '@/attendant/cash/AttendantCashManagementNavigator';
import { ReadOnlyCodeScreenAttendantApp } from '@/attendant/codes/ReadOnlyCodeScreenAttendantApp';
import { ScanCodeScreen } from '@/attendant/codes/ScanCodeScreen';
import { VOvevScanQrCodeScreenAttendantrApp } from '@/attendant/codes/VOvevScanQrCodeScreenAttendantrApp';
import { AttendantGiftCardNavigator } from '@/attendant/gift-cards/AttendantGiftCardNavigator';
import { EAttendantAppScreen as Screen } from '@/attendant/routes/EAttendantAppScreen';
import { AttendantHomeButton, BackButton, CloseButton, GateScanBackButton } from '@/attendant/routes/headerButtons';
import { CreateZenDeskTicketAttndantApp } from '@/attendant/shell/CreateZenDeskTicketAttndantApp';
import { AttendantAppHomeScreen } from '@/attendant/shell/home/AttendantAppHomeScreen';
import { AmShareAppScreen } from '@/attendant/shell/sharing/AmShareAppScreen';
import { GateOverridesScreen } from '@/attendant/site-tools/gates/GateOverridesScreen';
import { AttendantMaintenanceModeNavigator } from '@/attendant/site-tools/maintenance/AttendantMaintenanceModeNavigator';
import { AttendantReportsNavigator } from '@/attendant/site-tools/reports/AttendantReportsNavigator';
import { AmScorecardScreen } from '@/attendant/site-tools/score-card/AmScorecardScreen';
import { EConfigurableText } from '@/common';
import type { useConfigurableText } from '@/core';
import type { VehicleFormRoute } from '@/features/vehicle-form/useVehicleFormRoutes';
import { VehicleFormNavigator } from '@/features/vehicle-form/VehicleFormNavigator';
import { AttendantWizardNavigator } from './AttendantWizardNavigator';

type Route = Exclude<Screen, Screen.Merchandise | Screen.MerchandiseCheckout>;

interface RouteSetup
  extends Pick<NativeStackNavigationOptions, 'animation' | 'headerLeft' | 'headerRight' | 'headerBackVisible'> {
  /** The screen's code runs when it is first opened. */
  getComponent: () => ComponentType;
  /** Without a title the header says who works here. */
  title?: string;
  getTitle?: (text: ReturnType<typeof useConfigurableText>) => string;
}

const none = () => null;
const BACK_AND_HOME = { headerLeft: () => <BackButton />, headerRight: () => <AttendantHomeButton /> };
/** Lies over the home screen and comes from below. */
const FROM_BELOW = {
  animation: 'slide_from_bottom',
  headerLeft: none,
  headerBackVisible: false,
  headerRight: () => <AttendantHomeButton />,
} as const;

/** The screens of the attendant app. The first is its home. */
export const ATTENDANT_ROUTES: Record<Route | keyof VehicleFormRoute, RouteSetup> = {
  [Screen.Home]: { getComponent: () => AttendantAppHomeScreen },
  [Screen.AttendantWizard]: { getComponent: () => AttendantWizardNavigator },
  [Screen.VOvevScanQrCodeScreen]: {
    getComponent: () => VOvevScanQrCodeScreenAttendantrApp,
    title: 'Scan QR Code',
    ...BACK_AND_HOME,
    headerLeft: () => <GateScanBackButton />,
  },
  [Screen.AttendantScoreCard]: {
    getComponent: () => AmScorecardScreen,
    getTitle: text => text(EConfigurableText.AttendantScorecard, 'Daily Scorecard', 'mayBeEmpty'),
    ...FROM_BELOW,
  },
  [Screen.ReadOnlyCodeScreen]: {
    getComponent: () => ReadOnlyCodeScreenAttendantApp,
    title: 'Code',
    ...FROM_BELOW,
    ...BACK_AND_HOME,
  },
  [Screen.CreateTicketScreen]: {
    getComponent: () => CreateZenDeskTicketAttndantApp,
    getTitle: text => text(EConfigurableText.HelpTicketNavBarHeader, 'Support Ticket', 'mayBeEmpty'),
    ...FROM_BELOW,
    headerRight: () => <CloseButton />,
  },
  [Screen.GateOverrides]: { getComponent: () => GateOverridesScreen, title: 'Gate Overrides', ...FROM_BELOW },
  [Screen.ShareApp]: { getComponent: () => AmShareAppScreen, title: 'App Download Link', ...FROM_BELOW },
  [Screen.ScanCodeScreen]: { getComponent: () => ScanCodeScreen, title: 'Scan App Code', ...FROM_BELOW },
  [Screen.VehicleForm]: { getComponent: () => VehicleFormNavigator, title: '', animation: 'slide_from_right' },
  [Screen.GiftCards]: { getComponent: () => AttendantGiftCardNavigator },
  [Screen.Maintenance]: { getComponent: () => AttendantMaintenanceModeNavigator },
  [Screen.CashManagement]: { getComponent: () => AttendantCashManagementNavigator },
  [Screen.Reports]: { getComponent: () => AttendantReportsNavigator },
};
