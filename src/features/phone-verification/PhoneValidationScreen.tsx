import { useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ErrorUtility, TEST_IDS, useConfigurableText, useLatestRequest, useModal, useOnChange } from '@/core';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { ConfirmCodeForm } from './ConfirmCodeForm';
import { ESMSViewModes } from './ESMSViewModes';
import { ReSendCodeForm } from './ReSendCodeForm';
import type { CodeConfirmation } from './SmsVerificationContext';

interface PhoneValidationScreenProps<Confirmation extends CodeConfirmation> {
  phoneNumber?: string;
  sendCode: (phoneNumber: string) => Promise<void>;
  confirmCode: (code: string) => Promise<Confirmation>;
  handleValidCode: (confirmation: Confirmation) => void;
  backAction?: () => void;
  cancelAction?: () => void;
  previouslyVerified?: boolean;
  /** Shows the form alone, for a number that can't be changed here. */
  useInModal?: boolean;
  testID?: string;
}

/** Has the user prove that a phone is theirs: with a number, a code is on its way as soon as the screen is there. */
export function PhoneValidationScreen<Confirmation extends CodeConfirmation>({
  phoneNumber,
  sendCode,
  confirmCode,
  handleValidCode,
  backAction,
  cancelAction,
  previouslyVerified = false,
  useInModal = false,
  testID,
}: PhoneValidationScreenProps<Confirmation>) {
  const [mode, setMode] = useState(phoneNumber ? ESMSViewModes.ConfirmCode : ESMSViewModes.SendCode);
  const { showError } = useModal();
  const text = useConfigurableText();
  const sends = useLatestRequest();

  /** Tells whether the code is on its way. */
  const handleSendCode = async (number: string) => {
    const isLatest = sends.begin();
    try {
      await sendCode(number);
      return true;
    } catch (error) {
      ErrorUtility.captureError(error);
      if (isLatest()) {
        showError(CODE_NOT_SENT);
        if (!useInModal) setMode(ESMSViewModes.SendCode);
      }
      return false;
    }
  };

  useOnChange(() => {
    if (phoneNumber) handleSendCode(phoneNumber);
  }, []);

  const confirmation = phoneNumber && (
    <ConfirmCodeForm
      phoneNumber={phoneNumber}
      confirmCode={confirmCode}
      handleValidCode={handleValidCode}
      retryAction={() => (useInModal ? handleSendCode(phoneNumber) : setMode(ESMSViewModes.SendCode))}
      cancelAction={cancelAction}
    />
  );

  if (useInModal) {
    return (
      <View testID={testID} style={{ gap: 10, alignItems: 'center' }}>
        {confirmation}
        <NeedAssistanceComponent closeOpenModal={cancelAction} />
      </View>
    );
  }
  return (
    <View testID={testID} style={{ flex: 1 }}>
      <PreNavHeader title="Verify Phone Number" backAction={backAction} removeExtraSpace={previouslyVerified} />
      <SignInLayout
        heading={text(EConfigurableText.PhoneValidationHeader)}
        subheading={text(EConfigurableText.PhoneValidationSubHeader)}
        support={<NeedAssistanceComponent />}
        testIDs={{
          scrollView: TEST_IDS.PhoneValidationScreen_EkKeyboardAwareScrollView,
          banner: TEST_IDS.PhoneValidationScreen_EkBanner,
          heading: TEST_IDS.PhoneValidationScreen_EkBannerPhoneValidationHeader,
          subheading: TEST_IDS.PhoneValidationScreen_EkBannerPhoneValidationSubHeader,
        }}
      >
        {mode === ESMSViewModes.ConfirmCode ? (
          confirmation
        ) : (
          <ReSendCodeForm
            phoneNumber={phoneNumber}
            sendCode={handleSendCode}
            setMode={setMode}
            cancelAction={cancelAction}
          />
        )}
      </SignInLayout>
    </View>
  );
}

const CODE_NOT_SENT =
  'We could not confirm your phone number. Make sure this is a valid mobile phone number and try again. If this issue persists, contact support.';
