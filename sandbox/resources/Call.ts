import type { SandboxAccount, SandboxUser } from '@sandbox/data/accounts';
import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxPerson } from '@sandbox/data/people';
import { EErrorId, EErrorIdInternal } from '@/common';
import { found, Refusal } from './Refusal';

/** One request, as the function that answers it sees it. */
export class Call<Body = unknown> {
  constructor(
    readonly data: SandboxData,
    /** The values of the path's ":name" segments. */
    readonly params: Record<string, string>,
    readonly query: Record<string, string>,
    readonly headers: Headers,
    readonly body: Body,
    /** Who is signed in. */
    readonly person: SandboxPerson | undefined,
  ) {}

  /** The platform's user behind the call: the customer whom staff act for, else the one signed in. Nobody yet after a sign-up. */
  get userIfAny(): SandboxUser | undefined {
    const impersonated = this.headers.get('Zud-User-Id-Impersonate');
    if (impersonated && !this.person?.groups.length) {
      throw new Refusal(EErrorIdInternal.Forbidden, 'Only staff may act for a customer.', 403);
    }
    const { users } = this.data;
    if (impersonated) return users.find(({ external_id__c }) => external_id__c === impersonated);
    return this.person && users.find(({ signInId }) => signInId === this.person?.userId);
  }

  /** The staff member who acts for the user, if somebody does. */
  get attendantId(): string | undefined {
    return this.headers.has('Zud-User-Id-Impersonate') ? this.person?.userId : undefined;
  }

  get user(): SandboxUser {
    return found(this.userIfAny, EErrorId.AuthUserNotFound, 'There is no such user.');
  }

  /** The account that the request names, else the user's default account. */
  get account(): SandboxAccount {
    const id = this.headers.get('Zud-Account-Id');
    if (id && id !== 'USE-DEFAULT-ACCOUNT') return this.accountOfUser(id);

    const { accounts } = this.data;
    const userId = this.user.external_id__c;
    const account = accounts.find(({ holderId }) => holderId === userId) ?? accounts.find(hasMember(userId));
    return found(account, EErrorId.AccountNotFound, 'The user has no account.');
  }

  /** An account that the user may act on. */
  accountOfUser(id: string): SandboxAccount {
    const account = this.data.accounts.find(({ external_id__c }) => external_id__c === id);
    if (!account) throw new Refusal(EErrorId.AccountNotFound, `There is no account "${id}".`, 404);
    if (hasMember(this.user.external_id__c)(account)) return account;
    throw new Refusal(EErrorId.AccountUserNotOnAccount, 'The user does not belong to this account.', 403);
  }
}

function hasMember(userId: string) {
  return ({ members }: SandboxAccount) => members.some(member => member.userId === userId);
}
