import { createAccount, createUser } from '@sandbox/data/accounts';
import { nextId } from '@sandbox/data/nextId';
import type { Call } from '@sandbox/resources/Call';
import { Refusal } from '@sandbox/resources/Refusal';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { EErrorIdInternal } from '@/common';
import { describeUser } from './describeUser';

const PROFILE = {
  'name?': 'text',
  'phone_number__c?': 'text',
  'zip_code__c?': 'text',
  'birthdate__c?': 'text',
  'how_did_you_hear?': 'number',
  'receive_account_texts?': 'flag',
  'receive_account_emails?': 'flag',
  'receive_subscription_receipt_emails?': 'flag',
  'receive_promotion_texts?': 'flag',
  'receive_promotion_emails?': 'flag',
  'device_registration_id__c?': 'text',
  'device_registration_date__c?': 'text',
  'device_registration_required__c?': 'flag',
  'device_type__c?': 'text',
} as const;

export const users: Resource = [
  get('public/user/me-compressed', describeCaller),

  // Someone known from elsewhere who has signed up for the first time is found by their e-mail.
  get('public/user/find-by-email-compressed', call => {
    const email = call.person?.email.toLowerCase();
    const user = call.data.users.find(({ email__c, signInId }) => !signInId && email__c.toLowerCase() === email);
    if (user) user.signInId = call.person?.userId ?? null;
    return describeCaller(call);
  }),

  post('public/user/create-mobile-user', PROFILE, call => {
    const { data, person, body } = call;
    if (person && !call.userIfAny) {
      const user = {
        ...createUser(nextId(data.users), person),
        require_sms_verificaiton: true,
        sms_verified__c: false,
      };
      data.users.push(user);
      data.accounts.push(createAccount(nextId(data.accounts), user, `${body.name ?? 'My'} Garage`));
    }
    Object.assign(call.user, body);
    return describeCaller(call);
  }),

  post('public/user/update-current-user-mobile', PROFILE, call => {
    Object.assign(call.user, call.body);
    return describeCaller(call);
  }),

  post('user/user-delete/validate', { userId: 'text' }, call =>
    findOwnAccounts(call).every(({ vehicles, subscription }) =>
      [subscription, ...vehicles.map(vehicle => vehicle.subscription)].every(
        plan => !plan || plan.status === 'canceled',
      ),
    ),
  ),

  post('user/user-delete/delete', { userId: 'text' }, call => {
    const { data, user } = call;
    remove(data.accounts, findOwnAccounts(call));
    remove(data.users, [user]);
    remove(
      data.people,
      data.people.filter(({ userId }) => userId === user.signInId),
    );
    return true;
  }),
];

function describeCaller(call: Call) {
  return call.userIfAny && describeUser(call.data, call.userIfAny, call.account);
}

/** The accounts that end with the user, who is the one behind the call. */
function findOwnAccounts({ data, user, body }: Call<{ userId: string }>) {
  if (body.userId !== user.external_id__c) {
    throw new Refusal(EErrorIdInternal.Forbidden, 'Users may only delete themselves.', 403);
  }
  return data.accounts.filter(({ holderId }) => holderId === user.external_id__c);
}

function remove<Item>(from: Item[], items: Item[]) {
  for (const item of items) from.splice(from.indexOf(item), 1);
}
