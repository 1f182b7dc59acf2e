import { type RouteProp, useRoute } from '@react-navigation/native';
import type { WashRequest, WashTabParamList } from '@/customer/routes/WashTabParamList';

/** What the customer wants of the wash tab, for when that starts over at its first page. */
export function useWish(): Pick<WashRequest, 'payPerWash'> {
  const { name, params } = useRoute<RouteProp<WashTabParamList, 'Initial' | 'FindLocation' | 'LocationNotFound'>>();
  return { payPerWash: params?.payPerWash || ASKED_FOR_A_WASH.includes(name) };
}

/** The first page offers other things too. */
const ASKED_FOR_A_WASH: (keyof WashTabParamList)[] = ['FindLocation', 'SelectService'];
