import { SAMPLE_CODE } from '@sandbox/data/people';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorIdInternal } from '@/common';

/** How signed-in users prove that a phone is theirs. */
export const phoneVerification: Resource = [
  post('public/user/send-sms-verification-code', { phoneNumber: 'text' }, () => undefined),

  post('public/user/verify-sms-code', { phoneNumber: 'text', code: 'text' }, ({ user, body }) => {
    if (/\D/.test(body.code)) throw new Refusal(EErrorIdInternal.Unknown, 'Invalid parameter: Code');
    if (body.code !== SAMPLE_CODE) return { isValid: false, status: 'pending' };

    user.phone_number__c = body.phoneNumber;
    user.sms_verified__c = true;
    return { isValid: true, status: 'approved' };
  }),
];
