import { createAccount, createUser } from '@sandbox/data/accounts';
import { nextId } from '@sandbox/data/nextId';
import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { EErrorIdInternal } from '@/common';
import { describeUser } from './describeUser';

const CONTACT = {
  additive: {
    sourceId: 'number',
    'name?': 'text',
    phoneNumberPrimary: { phoneNumber: 'text', isVerified: 'flag' },
    'vehicles?': [{ licensePlate: { 'state?': 'text', number: 'text' } }],
    requireSmsVerification: 'flag',
    receiveAccountTexts: 'flag',
    receiveAccountEmails: 'flag',
    receivePromotionEmails: 'flag',
    receivePromotionTexts: 'flag',
  },
} as const;

/** Whom staff take down at the lane: with an account, or only as a contact. */
export const newCustomers: Resource = [
  post('attendant/attendant-mode/validate-email', { email: 'text' }, ({ data, body }) =>
    isFree(data.users, body.email),
  ),

  post(
    'attendant/attendant-mode/create-user',
    {
      customer: { 'name?': 'text', 'phoneNumber?': 'text', 'email?': 'text', 'zipCode?': 'text' },
      locationData: { location_external_id: 'text', 'latitude?': 'number', 'longitude?': 'number' },
    },
    ({ data, body: { customer } }) => {
      const { name, phoneNumber, email, zipCode } = customer;
      if (!email || !isFree(data.users, email)) {
        throw new Refusal(EErrorIdInternal.Unknown, 'There is an account with this e-mail address already.');
      }
      const id = nextId(data.users);
      const user = {
        ...createUser(id, {
          userId: `user-${id}`,
          email: email.trim(),
          name: name ?? '',
          phone: phoneNumber?.replace(/\D/g, ''),
        }),
        signInId: null,
        zip_code__c: zipCode ?? null,
        // Whoever tells staff their phone number has agreed, as they are told there.
        receive_promotion_texts: true,
      };
      const account = createAccount(nextId(data.accounts), user, `${name || 'My'} Garage`);
      data.users.push(user);
      data.accounts.push(account);
      return describeUser(data, user, account);
    },
  ),

  post('attendant/attendant-mode/prepare-contact-update', CONTACT, ({ body }) => ({
    valid: getDigits(body.additive.phoneNumberPrimary.phoneNumber).length === 10,
  })),

  post('attendant/attendant-mode/execute-contact-update', CONTACT, ({ data, body }) => {
    const phone = getDigits(body.additive.phoneNumberPrimary.phoneNumber);
    const known = Object.entries(data.contactPhones).find(([, number]) => getDigits(number) === phone);
    const contactId = known?.[0] ?? String(Math.max(900, ...Object.keys(data.contactPhones).map(Number)) + 1);
    data.contactPhones[contactId] = phone;
    return { contactId };
  }),

  // Whoever is asked for their e-mail address by text.
  post(
    'attendant/twilio-sms-message/receive-sms-message',
    { phoneNumber: 'text', dateLimit: 'text', messageType: 'text' },
    ({ data, body }) => {
      const Body = data.textReplies[getDigits(body.phoneNumber)];
      return Body && { metadata: { Body } };
    },
  ),
];

function isFree(users: { email__c: string }[], email: string) {
  const wanted = email.trim().toLowerCase();
  return users.every(({ email__c }) => email__c.toLowerCase() !== wanted);
}

const getDigits = (phone: string) => phone.replace(/\D/g, '').slice(-10);
