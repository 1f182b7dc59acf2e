import { useState } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { useAnonymousUserApi } from '@/core/requests/resourceApis';
import { useLatestRequest } from '@/core/state/useLatestRequest';
import { useAuthUtilities } from './AuthUtilitiesContext';
import { EAuthScreen } from './EAuthScreen';
import { EChangeEmailResponseType } from './EChangeEmailResponseType';
import type { EmailChange, PhoneLookup } from './SignInContext';
import type { UserBeforeAuth } from './UserBeforeAuth';

interface Flow {
  phoneNumber?: string;
  setPhoneNumber: (phoneNumber?: string) => void;
  setAuthScreen: (screen: EAuthScreen) => void;
}

/** What the platform is asked before anyone is signed in. The answer to an earlier question is dropped. */
export function useSignInLookUps({ phoneNumber, setPhoneNumber, setAuthScreen }: Flow) {
  const { get, post } = useAnonymousUserApi();
  const { userBeforeAuth, setUserBeforeAuth } = useAuthUtilities();
  const requests = useLatestRequest();
  const [loading, setLoading] = useState(false);
  const [failed, setFailed] = useState(false);
  const [failedLookUp, setFailedLookUp] = useState<string>();

  const ask = async <Answer>(request: () => Promise<Answer>, lookUp?: string): Promise<Answer | undefined> => {
    const isLatest = requests.begin();
    setLoading(true);
    const outcome = await ErrorUtility.watchError(request).then(
      answer => ({ answer }),
      () => undefined,
    );
    if (!isLatest()) return undefined;
    setLoading(false);
    if (!outcome) setFailed(true);
    setFailedLookUp(outcome ? undefined : lookUp);
    return outcome?.answer;
  };

  return {
    loading,
    failed,
    clearFailure: () => setFailed(false),
    failedLookUp,

    async findUserByEmail(email: string) {
      // A number that was only typed proves nothing, and would open the e-mail change of whoever is found.
      setPhoneNumber(undefined);
      const path = `find-by-email/${encodeURIComponent(email)}`;
      const user = await ask(() => get<UserBeforeAuth | undefined>(path), email);
      if (user) setUserBeforeAuth(user);
    },

    async existsUserByPhoneNumber(number: string) {
      setUserBeforeAuth(undefined);
      const path = `exists-by-phone-number/${encodeURIComponent(number)}`;
      const answer = await ask(() => get<{ exists: boolean } | undefined>(path), number);
      if (!answer) return;
      setPhoneNumber(number);
      setAuthScreen(answer.exists ? EAuthScreen.VerifyPhone : EAuthScreen.NewUser);
    },

    async sendCode(number: string) {
      setPhoneNumber(number);
      setAuthScreen(EAuthScreen.VerifyPhone);
      await ask(() => post('send-sms-verification-code', { phoneNumber: number }), number);
    },

    findUsersByPhoneNumber: (code: string) =>
      ask(async () => {
        if (!phoneNumber) throw new Error('Do not call this function before calling send code');
        return get<PhoneLookup>(`find-by-phone-number/${encodeURIComponent(phoneNumber)}/${encodeURIComponent(code)}`);
      }, phoneNumber),

    async updateUserEmail({ _migrationId, newEmail }: EmailChange) {
      const answer = await ask(async () => {
        if (!userBeforeAuth?.email || !userBeforeAuth.migrationId) {
          throw new Error('Do not call this function before user has been returned with migration id');
        }
        if (_migrationId !== userBeforeAuth.migrationId) {
          throw new Error('The migration id does not match the users migration id.');
        }
        const body = { migrationId: _migrationId, newEmail, currentEmail: userBeforeAuth.email };
        return post<EmailChangeAnswer>('update-user-email', body);
      });
      if (!answer) return undefined;

      const { duplicate, contact } = answer;
      if (!contact?.email) return duplicate ? EChangeEmailResponseType.Duplicate : EChangeEmailResponseType.Error;
      setUserBeforeAuth({
        name: contact.name ?? '',
        email: contact.email,
        hasAuthId: false,
        hasUserId: true,
        hasPassword: false,
      });
      return EChangeEmailResponseType.Success;
    },
  };
}

interface EmailChangeAnswer {
  duplicate?: boolean;
  contact?: { name?: string | null; email?: string | null };
}
