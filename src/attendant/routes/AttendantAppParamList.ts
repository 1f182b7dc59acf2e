import type { NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { WashCode } from '@/features/activity/WashCode';
import type { AttendantCodeParams, AttendantWizardParamList } from './AttendantWizardParamList';
import type { EAttendantAppScreen } from './EAttendantAppScreen';

type Nested = NavigatorScreenParams<ParamListBase> | undefined;

export type AttendantAppParamList = {
  [EAttendantAppScreen.Home]: undefined;
  [EAttendantAppScreen.AttendantWizard]: NavigatorScreenParams<AttendantWizardParamList>;
  [EAttendantAppScreen.VehicleForm]: Nested;
  [EAttendantAppScreen.CreateTicketScreen]: undefined;
  [EAttendantAppScreen.AttendantScoreCard]: undefined;
  [EAttendantAppScreen.ReadOnlyCodeScreen]: {
    /** The activity of the wash. */
    mobileUserHistoryId: number;
    licensePlateState?: string | null;
    licensePlateNumber?: string | null;
    attendantName?: string | null;
  };
  [EAttendantAppScreen.ScanCodeScreen]: { tunnelSessionId?: string } | undefined;
  [EAttendantAppScreen.VOvevScanQrCodeScreen]: Omit<AttendantCodeParams, 'code'> & {
    code: WashCode;
    receiptUrl?: string | null;
    /** The code is among the past washes, and can be opened there again. */
    isFromHistory?: boolean;
  };
  [EAttendantAppScreen.GateOverrides]: undefined;
  [EAttendantAppScreen.ShareApp]: undefined;
  [EAttendantAppScreen.GiftCards]: Nested;
  [EAttendantAppScreen.Maintenance]: Nested;
  [EAttendantAppScreen.CashManagement]: Nested;
  [EAttendantAppScreen.Reports]: Nested;
};
