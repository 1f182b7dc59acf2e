import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export enum EAttendantCashManagementScreens {
  CashManagement = 'CashManagement',
  CashDrawerDetail = 'CashDrawerDetail',
  CashManagementKiosk = 'CashManagementKiosk',
  DigitalSafeDetail = 'DigitalSafeDetail',
}

/** The names stand in the headers, and the site is the one where the device stands. */
export type CashManagementParamList = {
  [EAttendantCashManagementScreens.CashManagement]: undefined;
  [EAttendantCashManagementScreens.CashDrawerDetail]: { locationId: string; deviceId: number; deviceName: string };
  [EAttendantCashManagementScreens.CashManagementKiosk]: { locationId: string; kioskId: number; kioskName: string };
  [EAttendantCashManagementScreens.DigitalSafeDetail]: { locationId: string; deviceId: number };
};

export const useCashManagementNavigation = () => useNavigation<NativeStackNavigationProp<CashManagementParamList>>();
