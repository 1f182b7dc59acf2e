import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EWashTypeServices } from '@/common';
import { useOnChange } from '@/core';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { useOrderWash } from '@/customer/wash-wizard/useOrderWash';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

/**
 * Starts the wash with which somebody was sent here, and tells as long as that keeps the tab's own content back. Only
 * vacuums start without a further question.
 */
export function useWashTypeRequest(isSessionReady: boolean) {
  const { washTypeId } = useRoute<RouteProp<WashTabParamList, 'Initial'>>().params ?? {};
  const navigation = useNavigation();
  const { wizardLocation, washData, loading, mergeWashSelections } = useGetWashContext();
  const { orderWash, isOrdering } = useOrderWash();
  const [isLeaving, setIsLeaving] = useState(false);

  const isDue = washTypeId !== undefined && isSessionReady && !loading;
  useOnChange(() => {
    if (!isDue) return;
    navigation.setParams({ washTypeId: undefined } as never);
    if (!wizardLocation) return;

    setIsLeaving(true);
    const washType = washData?.find(({ external_id__c }) => external_id__c === washTypeId);
    if (washType?.service__c !== EWashTypeServices.Vacuum) return;
    mergeWashSelections({ washType, service: EWashTypeServices.Vacuum });
    orderWash({ washType });
  }, [isDue]);

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => setIsLeaving(false), UNTIL_NEXT_SCREEN_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return washTypeId !== undefined || isLeaving || isOrdering;
}

/** The code's screen takes the place of this one by then. */
const UNTIL_NEXT_SCREEN_MS = 1500;
