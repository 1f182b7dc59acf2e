import { createPeople } from '@sandbox/data/people';
import { createCognito } from './createCognito';

const MEMBER = { Username: 'member@dunbrisk.test' };

function start() {
  let now = Date.parse('2026-06-01T08:00:00Z');
  const people = createPeople();
  const cognito = createCognito(people, () => now);
  return {
    ...cognito,
    people,
    passHours(hours: number) {
      now += hours * 3_600_000;
    },
    /** The refusal's name, or nothing. */
    async ask(operation: string, body: object) {
      const headers = { 'x-amz-target': `AWSCognitoIdentityProviderService.${operation}` };
      const request = new Request('http://localhost/cognito', { method: 'POST', headers, body: JSON.stringify(body) });
      return (await (await cognito.handle(request)).json()).__type;
    },
  };
}

test('a token names its person until it expires or is revoked, and no forged one does', async () => {
  const { people, issueTokens, personOfToken, passHours, ask } = start();
  const [person, other] = people;
  if (!person || !other) throw new Error('No sample people.');
  const { AccessToken, RefreshToken } = issueTokens(person);
  const [head, , signature] = AccessToken.split('.');
  const forged = [head, issueTokens(other).AccessToken.split('.')[1], signature].join('.');

  expect([`Bearer ${AccessToken}`, forged, RefreshToken, ''].map(personOfToken)).toEqual([
    person,
    undefined,
    undefined,
    undefined,
  ]);
  await ask('RevokeToken', { Token: RefreshToken });
  expect(personOfToken(AccessToken)).toBeUndefined();

  const later = issueTokens(person).AccessToken;
  passHours(1);
  expect(personOfToken(later)).toBeUndefined();
});

test('only a few codes are mailed in an hour', async () => {
  const { ask, passHours } = start();
  for (let sent = 0; sent < 5; sent += 1) expect(await ask('ForgotPassword', MEMBER)).toBeUndefined();
  expect(await ask('ForgotPassword', MEMBER)).toBe('LimitExceededException');
  passHours(1);
  expect(await ask('ForgotPassword', MEMBER)).toBeUndefined();
});

test.each([
  ['ForgotPassword', { Username: 'nobody@dunbrisk.test' }, 'UserNotFoundException'],
  ['ConfirmForgotPassword', { ...MEMBER, ConfirmationCode: '123456', Password: 'Wash-5678' }, 'ExpiredCodeException'],
  ['SignUp', { Username: 'someone@dunbrisk.test', Password: 'short' }, 'InvalidPasswordException'],
  ['ResendConfirmationCode', MEMBER, 'InvalidParameterException'],
  ['InitiateAuth', { AuthFlow: 'USER_PASSWORD_AUTH' }, 'InvalidParameterException'],
])('%s is refused with %p', async (operation, body, refusal) => {
  expect(await start().ask(operation, body)).toBe(refusal);
});
