import { use, useState } from 'react';
import { EAuthScreen, type PhoneLookup, SignInContext, TEST_IDS, type UserBeforeAuth } from '@/core';
import { PhoneValidationScreen } from '@/features/phone-verification/PhoneValidationScreen';
import { EmailsFromPhoneList } from './EmailsFromPhoneList';

/** Whoever holds the phone is shown the accounts that have its number. */
export function SignInPhoneValidation() {
  const { phoneNumber, sendCode, findUsersByPhoneNumber, setAuthScreen, setUserBeforeAuth } = use(SignInContext);
  const [users, setUsers] = useState<UserBeforeAuth[]>();
  const goBack = () => setAuthScreen(EAuthScreen.Lookup);

  const confirmCode = async (code: string) => {
    const answer = await findUsersByPhoneNumber(code);
    if (!answer) throw new Error('Did not recieve a response');
    return answer;
  };

  const goOn = ({ users: found = [] }: PhoneLookup) => {
    if (found.length > 1) setUsers(found);
    else if (found[0]) setUserBeforeAuth(found[0]);
    else setAuthScreen(EAuthScreen.NewUser);
  };

  if (users) return <EmailsFromPhoneList users={users} />;
  return (
    <PhoneValidationScreen
      testID={TEST_IDS.SmsVerificationScreen_PhoneValidationScreen}
      phoneNumber={phoneNumber}
      sendCode={sendCode}
      confirmCode={confirmCode}
      handleValidCode={goOn}
      backAction={goBack}
      cancelAction={goBack}
    />
  );
}
