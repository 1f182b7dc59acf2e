import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EForgotPinFailReason } from '@/common';

/** The sign-in of attendants by PIN. */
export const pinLogin: Resource = [
  post(
    'anonymous/pin-login/validate-pin',
    { 'locationId?': 'text', deviceId: 'text', deviceName: 'text', pin: 'text' },
    ({ data, body }) => {
      const owner = data.people.find(({ pin }) => pin === body.pin);
      return { isValid: Boolean(owner), userEmail: owner?.email };
    },
  ),

  post('attendant/pin-login/generate-pin', {}, ({ data, person }) => {
    if (!person) throw new Refusal('NOT_FOUND', 'The server knows no such staff member.', 404);
    person.pin = String(100_000 + data.people.indexOf(person));
    return { pin: person.pin };
  }),

  post('anonymous/pin-login/forgot-pin', { email: 'text', resetPin: 'flag' }, ({ data, body }) => {
    const person = data.people.find(({ email }) => email === body.email);
    if (!person) return { success: false, reason: EForgotPinFailReason.InvalidEmail };
    return person.pin ? { success: true } : { success: false, reason: EForgotPinFailReason.PinNotSet };
  }),
];
