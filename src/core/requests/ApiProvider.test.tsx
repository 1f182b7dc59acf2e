import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use, useContext } from 'react';
import { DynamicSql, EEndpointType, serverNow } from '@/common';
import { AuthContext } from '@/core/auth/AuthContext';
import { delayRestart } from '@/core/configuration/delayRestart';
import { UserImpersonationContextProvider } from '@/core/tenant/UserImpersonationContext';
import { errorReports } from '@/sdk/error-reports';
import { updates } from '@/sdk/updates';
import { ApiContext, type ApiOptions } from './ApiContext';
import { ApiProvider } from './ApiProvider';
import { ApiUtility } from './ApiUtility';
import { EDynamicQueryType } from './EDynamicQueryType';
import { useAccountsApi } from './resourceApis';
import { useDynamicApi } from './useDynamicApi';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const getToken = jest.fn<Promise<string | undefined>, []>();
const logOut = jest.fn(async () => {});
let sameSignIn = true;
let impersonatingUserId: string | undefined;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  sameSignIn = true;
  impersonatingUserId = undefined;
  getToken.mockResolvedValue('token');
  answer(200, '[]');
});

afterEach(() => jest.useRealTimers());

function answer(status: number, text = '') {
  fetchMock.mockImplementation(async () => new Response(text || null, { status }));
}

const impersonation = { canImpersonateUser: true, showImpersonateBar: false, setShowImpersonateBar: () => {} };

function render<Result>(hook: () => Result) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <AuthContext value={{ ...use(AuthContext), getToken, logOut, rememberSignIn: () => () => sameSignIn }}>
      <UserImpersonationContextProvider value={{ ...impersonation, impersonatingUserId }}>
        <ApiProvider>{children}</ApiProvider>
      </UserImpersonationContextProvider>
    </AuthContext>
  );
  return renderHook(hook, { wrapper }).result;
}

async function getHeaders(options?: ApiOptions) {
  await render(() => useContext(ApiContext)).current.get(EEndpointType.User, 'wallet', options);
  return fetchMock.mock.lastCall?.[1]?.headers;
}

test('signed out, a call names the app and no account', async () => {
  getToken.mockResolvedValue(undefined);
  expect(await getHeaders()).toEqual({
    'Content-Type': 'application/json',
    'Cache-Control': 'no-cache',
    'Zud-Account-Id': '',
    'Zud-Request-Source-Id': '3',
    'Zud-Tenant': 'DUNBRISK',
  });
});

test('signed in, a call carries the token and the account of that moment', async () => {
  const client = render(() => useContext(ApiContext));
  act(() => client.current.setAccountIdHeader('A1'));
  const send = async (options?: ApiOptions) => {
    await client.current.get(EEndpointType.User, 'wallet', options);
    return fetchMock.mock.lastCall?.[1]?.headers;
  };
  expect(await send()).toMatchObject({ 'Zud-Account-Id': 'A1', Authorization: 'Bearer token' });
  expect(await send({ overrideAccountIdHeader: 'A2' })).toMatchObject({ 'Zud-Account-Id': 'A2' });
});

test.each([
  ['the impersonated user', 'U1', undefined, 'U1'],
  ['another one instead', 'U1', 'U2', 'U2'],
  ['another one, impersonating nobody', undefined, 'U2', 'U2'],
  ['an empty name when the user is taken away', 'U1', '', ''],
  ['nobody, though impersonating', 'U1', null, null],
  ['nobody', undefined, undefined, null],
])('a call acts for %s', async (_, customer, overrideImpersonateUserId, expected) => {
  impersonatingUserId = customer;
  const headers = new Headers(await getHeaders({ overrideImpersonateUserId }));
  expect(headers.get('Zud-User-Id-Impersonate')).toBe(expected);
});

test.each([
  ['soon after it was asked', 59_000, 'token', true, 1],
  ['later than a minute', 61_000, 'token', true, 0],
  ['without a token', 0, undefined, true, 0],
  ['when somebody else has signed in since', 0, 'token', false, 0],
])('a 401 %s', async (_, delay, token, same, signOuts) => {
  jest.useFakeTimers();
  getToken.mockResolvedValue(token);
  fetchMock.mockImplementation(async () => {
    jest.setSystemTime(Date.now() + delay);
    sameSignIn = same;
    return new Response(null, { status: 401 });
  });
  const client = render(() => useContext(ApiContext));
  const result = await client.current.get(EEndpointType.User, 'wallet', {
    handleError: ApiUtility.createHandleError(),
  });
  expect(ApiUtility.isError(result)).toBe(true);
  expect(logOut).toHaveBeenCalledTimes(signOuts);
});

test.each([
  ['two hours fast', 2 * 3_600_000, 0],
  ['some seconds slow', -9_000, -9_000],
])('on a device whose clock is %s, the server tells the time', async (_, wrongBy, remains) => {
  jest.useFakeTimers({ now: Date.UTC(2026, 4, 1, 12) + wrongBy });
  const headers = { date: 'Fri, 01 May 2026 12:00:00 GMT' };
  fetchMock.mockImplementation(async () => new Response('[]', { headers }));
  await getHeaders();
  expect(serverNow()).toBe(Date.UTC(2026, 4, 1, 12) + remains);
});

test('in maintenance the app reloads, and the caller waits instead of failing', async () => {
  jest.useFakeTimers();
  answer(503);
  const reload = jest.spyOn(updates, 'reload');
  const settled = jest.fn();
  render(() => useContext(ApiContext))
    .current.get(EEndpointType.User, 'wallet')
    .then(settled, settled);
  await jest.advanceTimersByTimeAsync(13_000);

  expect(reload).toHaveBeenCalledTimes(1);
  expect(settled).not.toHaveBeenCalled();
  expect(errorReports.capture).toHaveBeenCalledTimes(1);
});

test('an overloaded server restarts no app, and is asked for that once in half a minute', async () => {
  jest.useFakeTimers();
  const metadataStatuses = [503, 200, 200];
  fetchMock.mockImplementation(async address =>
    isMetadata(address)
      ? new Response('{"flags":[]}', { status: metadataStatuses.shift() })
      : new Response(null, { status: 503 }),
  );
  const reload = jest.spyOn(updates, 'reload');
  const { get } = render(() => useContext(ApiContext)).current;
  const countAnswersLeft = async () => {
    const requests = [get(EEndpointType.User, 'wallet'), get(EEndpointType.User, 'popups')];
    const outcomes = Promise.allSettled(requests);
    await jest.advanceTimersByTimeAsync(3000);
    expect(await outcomes).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
    return metadataStatuses.length;
  };

  expect(await countAnswersLeft()).toBe(1);
  await jest.advanceTimersByTimeAsync(26_000);
  expect(await countAnswersLeft()).toBe(1);
  expect(await countAnswersLeft()).toBe(0);
  expect(reload).not.toHaveBeenCalled();
});

test.each([
  ['while somebody pays, though the server is in maintenance', async () => new Response(null, { status: 503 })],
  ['soon, though the server hangs', () => new Promise<Response>(() => {})],
])('a refused request fails %s', async (_, answerMetadata) => {
  jest.useFakeTimers();
  fetchMock.mockImplementation(async address =>
    isMetadata(address) ? answerMetadata() : new Response(null, { status: 503 }),
  );
  const reload = jest.spyOn(updates, 'reload');
  const failed = jest.fn();
  const { get } = render(() => useContext(ApiContext)).current;
  const payment = delayRestart(get(EEndpointType.User, 'invoice').catch(failed));
  await jest.advanceTimersByTimeAsync(6000);
  expect(failed).toHaveBeenCalled();
  expect(reload).not.toHaveBeenCalled();
  await payment;
});

const isMetadata = (address: unknown) => String(address).endsWith('metadata/get-mobile-app');

test('a resource continues its route, and a named query goes by its name', async () => {
  const api = render(() => ({ ...useAccountsApi(), ...useDynamicApi() }));
  const sent = () => [fetchMock.mock.lastCall?.[0], fetchMock.mock.lastCall?.[1]?.body];

  await api.current.post('add-vehicle-subscriptions', { id: 1 });
  expect(sent()).toEqual(['http://localhost:4000/api/user/accounts/add-vehicle-subscriptions', '{"id":1}']);

  await api.current.dynamic('kiosks', { columns: ['id'] });
  expect(sent()).toEqual([
    'http://localhost:4000/api/anonymous/dynamic/query/kiosks',
    '{"columns":["id"],"count":false}',
  ]);

  await api.current.dynamic(new DynamicSql('kiosks').setColumns(['id']), EDynamicQueryType.Count);
  expect(sent()[1]).toBe('{"columns":["id"],"count":true}');
});
