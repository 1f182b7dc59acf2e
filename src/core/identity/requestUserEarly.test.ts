import { createStoredSignIn } from '@test/createStoredSignIn';
import { sandbox } from '@test/sandbox';
import { secureEntries } from '@test/secureEntries';
import { ME_ENDPOINT, USE_DEFAULT_ACCOUNT_HEADER } from './endpoints';
import { requestUserEarly, takeEarlyUser } from './requestUserEarly';

const MEMBER = 'user-member';

/** The app opens on a phone on which the member had signed in, and takes the record up after so long. */
async function open({ tokenAge = 0, wait = 0, userKey = MEMBER, accountId = USE_DEFAULT_ACCOUNT_HEADER } = {}) {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now - tokenAge);
  for (const [key, text] of createStoredSignIn(sandbox, 'member@dunbrisk.test')) secureEntries.set(key, text);
  clock.mockReturnValue(now);
  requestUserEarly();
  clock.mockReturnValue(now + wait);
  const user = await takeEarlyUser(userKey, accountId);
  clock.mockRestore();
  return user;
}

const countRequests = () => sandbox.requests.filter(({ path }) => path.endsWith(ME_ENDPOINT)).length;

test('the record of who is signed in is there for one taker', async () => {
  expect((await open())?.mobileUser.email__c).toBe('member@dunbrisk.test');
  expect(await takeEarlyUser(MEMBER, USE_DEFAULT_ACCOUNT_HEADER)).toBeUndefined();
  expect(countRequests()).toBe(1);
});

test.each([
  ['another user', { userKey: 'user-family' }],
  ['another account', { accountId: 'account-7' }],
  ['who takes it up late', { wait: 11_000 }],
])('it is not for %s', async (_, circumstances) => {
  expect(await open(circumstances)).toBeUndefined();
});

test('a token that has run out is not sent', async () => {
  expect(await open({ tokenAge: 24 * 3_600_000 })).toBeUndefined();
  expect(countRequests()).toBe(0);
});

test('a refusal leaves the question to the app', async () => {
  sandbox.failNext(ME_ENDPOINT, 500);
  expect(await open()).toBeUndefined();
});
