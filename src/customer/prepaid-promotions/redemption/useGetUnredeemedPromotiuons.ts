import { useRef } from 'react';
import { EEndpointType, type EPrepaidPromotionType, type EStripeIntervalId } from '@/common';
import { useApi, useFetchData } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useIsFocusedEffect } from '@/ui';

/** A wash from a book, or a plan that is yet to begin. */
export type UnredeemedPromotion = UnredeemedPlan | UnredeemedWash;

export interface UnredeemedPlan extends Unredeemed {
  type: EPrepaidPromotionType.Plan;
  data: {
    planName: string;
    productId: number;
    intervalCount: number;
    stripeIntervalId: EStripeIntervalId;
    durationInMonths: number;
  };
}

export interface UnredeemedWash extends Unredeemed {
  type: EPrepaidPromotionType.Wash;
  /** The wash type's external id. */
  data: { washTypeName: string; washTypeId: string };
}

interface Unredeemed {
  /** Of the prepaid plan or of the stored wash. */
  id: number;
  purchaseDate: string;
  expirationDate?: string | null;
}

export function useGetUnredeemedPromotiuons() {
  const { post } = useApi(EEndpointType.User, 'unredeemed-prepaid-promotion');
  const { isFleetPayPerWash, account } = useAccountData();
  const { data, loading, error, retry } = useFetchData(() =>
    post<{ unredeemedPromotions?: UnredeemedPromotion[] }>(
      'get',
      isFleetPayPerWash ? { accountId: account.external_id__c } : undefined,
    ),
  );

  // Whoever comes back has perhaps used something.
  const hasLeft = useRef(false);
  useIsFocusedEffect(() => {
    if (hasLeft.current) retry({ setLoading: false });
    return () => {
      hasLeft.current = true;
    };
  });

  return {
    unredeemedPromotions: data?.unredeemedPromotions,
    loadingUnredeemedPromotions: loading,
    errorUnredeemedPromotions: error,
    retryUnredeemedPromotions: retry,
  };
}
