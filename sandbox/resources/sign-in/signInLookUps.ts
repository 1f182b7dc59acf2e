import type { SandboxUser } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { SAMPLE_CODE } from '@sandbox/data/people';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { EUserStatusType } from '@/common';

/** What the app asks before anyone is signed in. */
export const signInLookUps: Resource = [
  get('anonymous/user/find-by-email/:email', ({ data, params }) => describeBeforeSignIn(data, params.email ?? '')),

  get('anonymous/user/exists-by-phone-number/:phone', ({ data, params }) => ({
    exists: findByPhone(data, params.phone).length > 0,
  })),

  get('anonymous/user/find-by-phone-number/:phone/:code', ({ data, params }) => {
    const isValid = params.code === SAMPLE_CODE;
    return {
      phoneVerificationResponse: { isValid, status: isValid ? 'approved' : 'pending' },
      users: isValid ? findByPhone(data, params.phone).map(user => describeBeforeSignIn(data, user.email__c)) : [],
    };
  }),

  post('anonymous/user/send-sms-verification-code', { phoneNumber: 'text' }, () => undefined),

  post(
    'anonymous/user/update-user-email',
    { migrationId: 'text', newEmail: 'text', currentEmail: 'text' },
    ({ data, body }) => {
      const isCurrent = isEmail(body.currentEmail);
      const user = data.users.find(
        ({ email__c, migrationId }) => isCurrent(email__c) && migrationId === body.migrationId,
      );
      const isNew = isEmail(body.newEmail);
      const duplicate = data.users.some(other => other !== user && isNew(other.email__c));
      if (!user || duplicate) return { duplicate, contact: {} };

      user.email__c = body.newEmail;
      return { duplicate, contact: { name: user.name, email: user.email__c } };
    },
  ),
];

function describeBeforeSignIn({ people, users }: SandboxData, email: string) {
  const person = people.find(candidate => isEmail(email)(candidate.email));
  const user = users.find(candidate => isEmail(email)(candidate.email__c));

  return {
    email,
    hasUserId: Boolean(user),
    hasAuthId: Boolean(person),
    hasPassword: Boolean(person ?? user?.earlierPassword),
    migrationId: user?.migrationId,
    userAuthStatus: person && getStatus(person),
    phoneLast4Digits: user?.phone_number__c?.slice(-4),
    isPhoneVerified: user?.sms_verified__c,
  };
}

function getStatus({ confirmed, mustChangePassword }: SandboxData['people'][number]) {
  if (!confirmed) return EUserStatusType.UNCONFIRMED;
  return mustChangePassword ? EUserStatusType.FORCE_CHANGE_PASSWORD : EUserStatusType.CONFIRMED;
}

function findByPhone({ users }: SandboxData, phone = ''): SandboxUser[] {
  const digits = lastTenDigits(phone);
  return digits ? users.filter(({ phone_number__c }) => lastTenDigits(phone_number__c ?? '') === digits) : [];
}

function lastTenDigits(phone: string) {
  return phone.replace(/\D/g, '').slice(-10);
}

function isEmail(wanted: string) {
  return (email: string) => email.toLowerCase() === wanted.trim().toLowerCase();
}
