import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLocationContext } from '@/features/locations/LocationContext';
import type {
  CashManagementParamList,
  EAttendantCashManagementScreens as Screen,
} from './EAttendantCashManagementScreens';

/** Where the open device stands. The tablet's own site may be another by now: cash that is being counted stays here. */
export function useSiteOfDevice() {
  const { locationId } = useRoute<RouteProp<CashManagementParamList, Exclude<Screen, Screen.CashManagement>>>().params;
  const site = useLocationContext().locations.find(({ external_id__c }) => external_id__c === locationId);
  return { locationId, takesCoins: Boolean(site?.accept_coins) };
}
