import { type PropsWithChildren, useState } from 'react';
import { EEndpointType } from '@/common';
import { createDynamicErrorHandler, type PhoneLookup, useApi, useBrandingContext } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { SmsVerificationContextProvider } from '@/features/phone-verification/SmsVerificationContext';

/** Knows whether the signed-in user still has to prove that the phone number of their account is theirs. */
export function SmsVerificationProvider({ children }: PropsWithChildren) {
  const { post } = useApi(EEndpointType.Public, 'user');
  const { currentMobileUser } = useUserContext();
  const { info } = useBrandingContext();
  const requireSmsVerification = Boolean(
    info?.require_sms_verification__c && currentMobileUser.require_sms_verificaiton,
  );

  const [needsVerification, setNeedsVerification] = useState(
    requireSmsVerification && !currentMobileUser.sms_verified__c,
  );
  const [previouslyVerified, setPreviouslyVerified] = useState(false);
  const { phoneNumber, setPhoneNumber } = usePhoneNumber(currentMobileUser.phone_number__c ?? undefined);

  return (
    <SmsVerificationContextProvider
      value={{
        phoneNumber,
        setPhoneNumber,
        needsVerification,
        setNeedsVerification,
        requireSmsVerification,
        previouslyVerified,
        setPreviouslyVerified,

        async sendCode(number) {
          setPhoneNumber(number);
          await post('send-sms-verification-code', { phoneNumber: number });
        },

        async confirmCode(code) {
          const phoneVerificationResponse = await post<PhoneLookup['phoneVerificationResponse']>(
            'verify-sms-code',
            { phoneNumber, code },
            // Of some wrong codes the server tells by its words alone.
            { handleError: createDynamicErrorHandler('VERIFY_SMS_CODE') },
          );
          return { phoneVerificationResponse };
        },

        verifyNewPhoneNumber(number) {
          setPhoneNumber(number);
          setPreviouslyVerified(true);
          setNeedsVerification(requireSmsVerification);
        },
      }}
    >
      {children}
    </SmsVerificationContextProvider>
  );
}

/** The user's own number, or one that they have entered in its place. That one goes as soon as their own changes. */
function usePhoneNumber(ownNumber?: string) {
  const [entered, setEntered] = useState<{ number: string; inPlaceOf?: string }>();

  return {
    phoneNumber: entered && entered.inPlaceOf === ownNumber ? entered.number : ownNumber,
    /** Without a number it is the user's own again. */
    setPhoneNumber: (number?: string) => setEntered(number ? { number, inPlaceOf: ownNumber } : undefined),
  };
}
