import { EEndpointType } from '@/common';
import { useApi } from '@/core';

export interface ReferralValidation {
  /** The accepted code, as the server writes it. */
  referralCode?: string;
  errorMessage?: string;
}

/** Asks the server for another customer's code. Nobody refers themselves. */
export function useReferralCodeValidator(currentUsersReferralCode: string | null | undefined) {
  const { post } = useApi(EEndpointType.User, 'billing');

  return async (typedCode: string | null | undefined): Promise<ReferralValidation> => {
    const referralCode = typedCode?.trim().toUpperCase();
    if (!referralCode || referralCode === currentUsersReferralCode?.toUpperCase()) return INVALID;

    const referrer = await post<Referrer | undefined>('validate-referral-code', { referralCode });
    return referrer?.referral_code__c ? { referralCode: referrer.referral_code__c } : INVALID;
  };
}

const INVALID: ReferralValidation = { errorMessage: 'Invalid Code' };

interface Referrer {
  referral_code__c?: string | null;
}
