import type { SandboxData } from '@sandbox/data/createData';
import { post, type Resource } from '@sandbox/resources/Resource';

/** Members of the operator's earlier system get a sign-in here: with the password that they had, or with none yet. */
export const signInMigration: Resource = [
  post('anonymous/user/migrate-user-with-password', { email: 'text', password: 'text' }, ({ data, body }) => {
    const isKnown = findUser(data, body.email)?.earlierPassword === body.password;
    return { success: isKnown && migrate(data, body.email, body.password) };
  }),

  post('anonymous/user/migrate-user-without-password', { email: 'text' }, ({ data, body }) => ({
    success: migrate(data, body.email, crypto.randomUUID()),
  })),
];

function migrate(data: SandboxData, email: string, password: string) {
  const user = findUser(data, email);
  if (!user?.migrationId || user.signInId) return false;

  user.signInId = user.external_id__c;
  data.people.push({ userId: user.signInId, email, password, name: user.name, groups: [], confirmed: true });
  return true;
}

function findUser({ users }: SandboxData, email: string) {
  return users.find(({ email__c }) => email__c === email);
}
