import { type RouteProp, useRoute } from '@react-navigation/native';
import type { WashRequest, WashTabParamList } from '@/customer/routes/WashTabParamList';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

/** What the customer wants of the wash tab, for when that starts over at its first page. */
export function useWish(): Pick<WashRequest, 'payPerWash' | 'promoCode'> {
  const { name, params } = useRoute<RouteProp<WashTabParamList, 'Initial' | 'FindLocation' | 'LocationNotFound'>>();
  const { initialPromoCode } = useGetWashContext();
  return {
    payPerWash: params?.payPerWash || ASKED_FOR_A_WASH.includes(name),
    promoCode: initialPromoCode ?? undefined,
  };
}

/** The first page offers other things too. */
const ASKED_FOR_A_WASH: (keyof WashTabParamList)[] = ['FindLocation', 'SelectService'];
