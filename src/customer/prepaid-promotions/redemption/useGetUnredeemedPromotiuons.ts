import { useRef } from 'react';
import { EEndpointType, type EStripeIntervalId } from '@/common';
import { useApi, useFetchData } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useIsFocusedEffect } from '@/ui';

/** A wash from a book, or a plan that is yet to begin. */
export type UnredeemedPromotion = UnredeemedPlan | UnredeemedWash;

export interface UnredeemedPlan extends Unredeemed {
  data: {
    planName: string;
    productId: number;
    intervalCount: number;
    stripeIntervalId: EStripeIntervalId;
    durationInMonths: number;
  };
}

export interface UnredeemedWash extends Unredeemed {
  /** The wash type's external id. */
  data: { washTypeName: string; washTypeId: string };
}

interface Unredeemed {
  /** Of the prepaid plan or of the stored wash. */
  id: number;
  /** Plans and washes are numbered apart. */
  type: string;
  purchaseDate: string;
  expirationDate?: string | null;
}

export const isUnredeemedPlan = (item: UnredeemedPromotion): item is UnredeemedPlan => 'planName' in item.data;

export function useGetUnredeemedPromotiuons() {
  const { post } = useApi(EEndpointType.User, 'unredeemed-prepaid-promotion');
  const { isFleetPayPerWash, account } = useAccountData();
  const { data, loading, error, retry, reload } = useFetchData(() =>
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
    loadUnredeemedPromotions: async () => (await reload()).unredeemedPromotions ?? [],
  };
}
