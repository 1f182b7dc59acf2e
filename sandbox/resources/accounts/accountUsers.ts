import { assertPaid, billAddedUsers, chargeSavedCard } from '@sandbox/billing/planInvoices';
import { addMember, createAccount, createUser, isChargedByUser, type SandboxAccount } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import { nextId } from '@sandbox/data/nextId';
import { Refusal } from '@sandbox/resources/Refusal';
import type { Resource } from '@sandbox/resources/Resource';
import { EErrorId } from '@/common';
import { changeAccount } from './changeAccount';

/** With whom an account is shared. */
export const accountUsers: Resource = [
  changeAccount(
    'add-users',
    { users: [{ name: 'text', email: 'text', 'priceId?': 'number' }], 'prorationDate?': 'number' },
    ({ data, account, modification: { users, prorationDate } }) => {
      for (const { email } of users) refuseMember(data, account, email);
      refuseTooMany(data, account, users.length);

      const { priceId } = users[0] ?? {};
      if (priceId && isChargedByUser(account) && account.subscription) {
        if (prorationDate != null && prorationDate < account.subscription.current_period_start) {
          throw new Refusal('BAD_REQUEST', `${prorationDate} lies before the paid period.`);
        }
        const invoice = billAddedUsers(data, account, priceId, users.length);
        chargeSavedCard(data, invoice, account.subscription.default_payment_method);
        assertPaid(invoice);
      }
      for (const user of users) addMember(account, findOrInvite(data, user), user.priceId);
    },
  ),

  changeAccount(
    'remove-users',
    { userExternalIds: ['text'] },
    ({ data, account, modification: { userExternalIds } }) => {
      if (userExternalIds.includes(account.holderId)) {
        throw new Refusal(
          EErrorId.AccountCannotRemovePrimaryUser,
          'The holder of an account cannot be removed from it.',
        );
      }
      account.members = account.members.filter(({ userId }) => !userExternalIds.includes(userId));

      // Nobody is left without any account.
      for (const user of data.users.filter(({ external_id__c }) => userExternalIds.includes(external_id__c))) {
        const hasAccount = data.accounts.some(({ members }) =>
          members.some(({ userId }) => userId === user.external_id__c),
        );
        if (!hasAccount) data.accounts.push(createAccount(nextId(data.accounts), user, `${user.name}'s Garage`));
      }
    },
  ),
];

function findUser({ users }: SandboxData, email: string) {
  return users.find(({ email__c }) => email__c.toLowerCase() === email.toLowerCase());
}

function refuseMember(data: SandboxData, account: SandboxAccount, email: string) {
  const known = findUser(data, email);
  if (known && account.members.some(({ userId }) => userId === known.external_id__c)) {
    throw new Refusal(EErrorId.AccountUserAlreadyOnAccount, `${email} already belongs to this account.`);
  }
}

/** Some tenants let as many people share an account as it has plans. */
function refuseTooMany({ branding }: SandboxData, { members, subscription, vehicles }: SandboxAccount, added: number) {
  const { use_dynamic_shared_account_limit: followsPlans, linked_accounts_max } = branding.generalInformation;
  const plans = [subscription, ...vehicles.map(vehicle => vehicle.subscription)].filter(Boolean).length;
  const limit = followsPlans ? plans : linked_accounts_max;
  if (!limit || members.length - 1 + added <= limit) return;
  throw new Refusal(
    followsPlans ? EErrorId.AccountDynamicSharedAccountLimitReached : EErrorId.AccountMaxLinkedAccountsReached,
    `This account may be shared with ${limit} people.`,
  );
}

function findOrInvite(data: SandboxData, { name, email }: { name: string; email: string }) {
  const known = findUser(data, email);
  if (known) return known;
  const invited = {
    ...createUser(nextId(data.users), { userId: `user-${email}`, email, name }),
    signInId: null,
  };
  data.users.push(invited);
  return invited;
}
