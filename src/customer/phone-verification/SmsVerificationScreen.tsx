import { use } from 'react';
import { AuthContext, TEST_IDS } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { PhoneValidationScreen } from '@/features/phone-verification/PhoneValidationScreen';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';

interface SmsVerificationScreenProps {
  handleVerified?: () => void;
  useInModal?: boolean;
  customCancelAction?: () => void;
}

/** Has the signed-in user verify the phone number of their account. Only a verified user can leave a new one. */
export function SmsVerificationScreen({
  handleVerified,
  useInModal = false,
  customCancelAction,
}: SmsVerificationScreenProps) {
  const { currentMobileUser, refreshZudContext } = useUserContext();
  const { logOut } = use(AuthContext);
  const { phoneNumber, previouslyVerified, sendCode, confirmCode, ...verification } = useSmsVerificationContext();

  const giveUpNewNumber = () => {
    verification.setPhoneNumber(undefined);
    verification.setNeedsVerification(false);
  };
  const cancelAction = customCancelAction ?? (currentMobileUser.sms_verified__c ? giveUpNewNumber : undefined);

  const signOut = () => {
    logOut().catch(() => {
      // Reported, and the user is still signed in.
    });
  };

  const finish = () => {
    verification.setNeedsVerification(false);
    verification.setPreviouslyVerified(false);
    refreshZudContext().catch(() => {
      // Reported. The record comes anew when the app is next opened.
    });
    handleVerified?.();
  };

  return (
    <PhoneValidationScreen
      // A number that was changed elsewhere gets a code of its own.
      key={currentMobileUser.phone_number__c}
      testID={TEST_IDS.SmsVerificationScreen_PhoneValidationScreen}
      phoneNumber={phoneNumber}
      previouslyVerified={previouslyVerified}
      sendCode={sendCode}
      confirmCode={confirmCode}
      handleValidCode={finish}
      backAction={previouslyVerified ? cancelAction : signOut}
      cancelAction={cancelAction}
      useInModal={useInModal}
    />
  );
}
