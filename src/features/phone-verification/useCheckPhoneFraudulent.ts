import { DynamicSql } from '@/common';
import { EDynamicQueryType, useBrandingContext, useDynamicApi, useFetchData, useTwilioVerificationApi } from '@/core';

export interface PhoneNumberVerification {
  /** On the operator's list. */
  isBlocked: boolean;
  /** A line of an internet service, where the tenant doesn't accept those. */
  isBlockedFromVoip: boolean;
}

/** Asks the server whether an account may have this phone number; `verifyPhoneNumber` does so. */
export function useCheckPhoneFraudulent(phoneNumber: string) {
  const { dynamic } = useDynamicApi();
  const { post } = useTwilioVerificationApi();
  const { info } = useBrandingContext();
  const digits = phoneNumber.replaceAll('-', '');

  const check = async () => {
    const isBlocked = digits !== '' && (await dynamic(queryBlocked(digits), EDynamicQueryType.Count)) > 0;
    const { lineType } = await post<{ lineType?: string }>('check-line-type', { phoneNumber: digits });
    const isBlockedFromVoip = lineType === 'nonFixedVoip' && !info?.allow_voip_phone_number_accounts;
    return { digits, verdict: { isBlocked, isBlockedFromVoip } satisfies PhoneNumberVerification };
  };
  const { data, loading, retry } = useFetchData(check, { handleInitialDataLoad: false });

  return {
    /** Missing until this very number was checked. One whose check fails is accepted. */
    phoneNumberVerification: data?.digits === digits ? data.verdict : undefined,
    verifyPhoneNumber: retry,
    isPhoneNumberVerificationLoading: loading,
  };
}

const queryBlocked = (digits: string) =>
  new DynamicSql('blockedPhoneNumbers', numbers =>
    numbers.addCondition(numbers.eq('phone_number', digits)).addCondition(numbers.eq('active', true)),
  );
