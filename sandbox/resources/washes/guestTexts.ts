import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

/** What attendants text to customers at the lane. */
export const guestTexts: Resource = [
  post(
    'attendant/twilio-sms-message/send-wash-code-message',
    { phoneNumber: 'text', codeExternalId: 'text' },
    ({ data, body: { phoneNumber, codeExternalId } }) => {
      assertPhone(phoneNumber);
      data.reports.texts.push({ phoneNumber, codeExternalId });
    },
  ),

  post(
    'attendant/twilio-sms-message/send-sms-message',
    { phoneNumber: 'text', 'message?': 'text' },
    ({ data, body: { phoneNumber, message } }) => {
      assertPhone(phoneNumber);
      data.reports.texts.push({ phoneNumber, message });
      return { status: 'queued' };
    },
  ),

  post(
    'attendant/twilio-sms-message/send-app-link-message',
    {
      phoneNumber: 'text',
      message: 'text',
      'closestLocation?': 'anything',
      'closest_location_external_id?': 'text',
      'latitude?': 'number',
      'longitude?': 'number',
      loadingLocation: 'flag',
    },
    ({ data, body: { phoneNumber, message } }) => {
      // Here alone the country isn't named.
      assertPhone(`+1${phoneNumber}`);
      data.reports.texts.push({ phoneNumber, message });
    },
  ),

  post(
    'attendant/attendant-mode/update-guest-checkout',
    { userActivityId: 'text', phoneNumber: 'text' },
    ({ data, body }) => {
      data.guestPhones[body.userActivityId] = body.phoneNumber;
    },
  ),
];

function assertPhone(phoneNumber: string) {
  if (!/^(\+1\d{10}|\d{3}-\d{3}-\d{4})$/.test(phoneNumber))
    throw new Refusal('BAD_REQUEST', `"${phoneNumber}" is no phone number.`);
}
