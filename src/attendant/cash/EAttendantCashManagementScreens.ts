import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export enum EAttendantCashManagementScreens {
  CashManagement = 'CashManagement',
  CashDrawerDetail = 'CashDrawerDetail',
  CashManagementKiosk = 'CashManagementKiosk',
  DigitalSafeDetail = 'DigitalSafeDetail',
}

/** The names stand in the headers. */
export type CashManagementParamList = {
  [EAttendantCashManagementScreens.CashManagement]: undefined;
  [EAttendantCashManagementScreens.CashDrawerDetail]: { deviceId: number; deviceName: string };
  [EAttendantCashManagementScreens.CashManagementKiosk]: { kioskId: number; kioskName: string };
  [EAttendantCashManagementScreens.DigitalSafeDetail]: { deviceId: number };
};

export const useCashManagementNavigation = () => useNavigation<NativeStackNavigationProp<CashManagementParamList>>();
