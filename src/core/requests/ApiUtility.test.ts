import { Compressor } from '@/common';
import { environment } from '@/core/environment/environment';
import { errorReports } from '@/sdk/error-reports';
import { ApiUtility, EEndpointType } from './ApiUtility';
import { ConnectionError } from './ConnectionError';
import { EHttpMethod } from './EHttpMethod';
import type { RequestOptions } from './HttpUtility';

const fetchMock = jest.spyOn(globalThis, 'fetch');
const capture = jest.mocked(errorReports.capture);

beforeEach(() => {
  fetchMock.mockReset();
  capture.mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const answer = (text: string, status = 200) =>
  fetchMock.mockImplementation(async () => new Response(text || null, { status }));

const post = (path = 'invoice/pay', options?: RequestOptions) =>
  ApiUtility.send(EHttpMethod.Post, EEndpointType.User, path, options);

test.each(['invoice/pay', '/invoice/pay'])('the address of "%s" has one slash at each joint', async path => {
  answer('');
  await post(path);
  expect(fetchMock.mock.lastCall?.[0]).toBe('http://localhost:4000/api/user/invoice/pay');
});

test('each request names the tenant of that moment, whatever its caller says', async () => {
  answer('');
  const key = environment.tenant.getTenantKeyDangerDoNotCacheThisValue();
  environment.tenant.setTenantKeyDangerDoNotCallThisMethod('OTHER');
  await post(undefined, { headers: { 'Zud-Tenant': 'MINE', 'Zud-Account-Id': '7' } });
  environment.tenant.setTenantKeyDangerDoNotCallThisMethod(key);

  expect(fetchMock.mock.lastCall?.[1]?.headers).toEqual({
    'Content-Type': 'application/json',
    'Cache-Control': 'no-cache',
    'Zud-Account-Id': '7',
    'Zud-Tenant': 'OTHER',
  });
});

test.each([
  ['a record', { a: 1 }, '{"a":1}'],
  ['a list', [1], '[1]'],
  ['a text is not sent', 'a', undefined],
  ['nothing', undefined, undefined],
])('body: %s', async (_, body, sent) => {
  answer('');
  await post(undefined, { body });
  expect(fetchMock.mock.lastCall?.[1]?.body).toBe(sent);
});

test.each([
  ['an empty answer is nothing', '', undefined],
  ['null is nothing', 'null', undefined],
  ['a packed null is nothing', JSON.stringify(Compressor.compress(null)), undefined],
  ['a bare number', '3', 3],
  ['a list', '[1]', [1]],
  ['a packed answer is unpacked', JSON.stringify(Compressor.compress({ name: 'Ann' })), { name: 'Ann' }],
])('%s', async (_, text, value) => {
  answer(text);
  expect(await post()).toEqual(value);
});

test('a refused request is raised and reported once, under its address and status', async () => {
  answer('{"message":"gone"}', 404);
  await expect(post(undefined, { body: { password: 'x', id: 1 } })).rejects.toThrow(
    'URL (http://localhost:4000/api/user/invoice/pay) response (404) indicated failure.',
  );
  expect(capture).toHaveBeenCalledTimes(1);
  expect(capture.mock.lastCall?.[0]).toMatchObject({
    fingerprint: ['GENERIC_HTTP_REQUEST_FAILURE', 'http://localhost:4000/api/user/invoice/pay', '404'],
    extra: { request: '{"password":"***","id":1}', response: '{"message":"gone"}' },
  });
  expect(fetchMock.mock.lastCall?.[1]?.body).toBe('{"password":"x","id":1}');
});

test('what a gateway refuses is reported under its address and status, too', async () => {
  answer('Bad gateway', 502);
  await expect(post()).rejects.toBeInstanceOf(ConnectionError);
  expect(capture.mock.lastCall?.[0].fingerprint).toEqual([
    'GENERIC_HTTP_REQUEST_FAILURE',
    'http://localhost:4000/api/user/invoice/pay',
    '502',
  ]);
});

test('a question that fails again and again is reported once in an hour, and each order that is lost', async () => {
  jest.useFakeTimers();
  fetchMock.mockRejectedValue(new TypeError('fetch failed'));
  const countReports = async (path: string, body?: unknown) => {
    capture.mockClear();
    await post(path, { body }).catch(() => {});
    await post(path, { body }).catch(() => {});
    return capture.mock.calls.length;
  };

  expect(await countReports('invoice/pay', { id: 7 })).toBe(2);
  expect(await countReports('tunnel-session/get-all', { locationId: 'a' })).toBe(1);
  expect(await countReports('tunnel-session/get-all', { locationId: 'a' })).toBe(0);
  expect(await countReports('tunnel-session/get-all', { locationId: 'b' })).toBe(1);
  jest.setSystemTime(Date.now() + 60 * 60_000);
  expect(await countReports('tunnel-session/get-all', { locationId: 'a' })).toBe(1);
  jest.useRealTimers();
});

test('a texted code in the address is sent, and kept out of the message', async () => {
  answer('', 500);
  const failure = await post('user/find-by-phone-number/5550102345/123456').catch(String);
  expect(fetchMock.mock.lastCall?.[0]).toContain('/5550102345/123456');
  expect(failure).toContain('user/find-by-phone-number/***/***) response (500)');
});

const never = () => new Promise<never>(() => {});

test.each([
  ['no answer', () => fetchMock.mockRejectedValue(new TypeError('fetch failed: ECONNRESET'))],
  ['a gateway that gave up waiting', () => answer('<html>', 504)],
  ['a page of somebody in between', () => answer('<html>')],
])('%s leaves open what the server did, and is reported once', async (_, arrange) => {
  arrange();
  await expect(post()).rejects.toBeInstanceOf(ConnectionError);
  expect(capture).toHaveBeenCalledTimes(1);
});

test.each([
  ['the connection goes silent', never, undefined, 60_000],
  ['the answer breaks off half-way', async () => Object.assign(new Response(), { text: never }), undefined, 60_000],
  ['a photo is on its way for long', never, { photo: 'x'.repeat(3_000_000) }, 180_000],
])('%s: the request ends, and not sooner than it should', async (_, answerNever, body, longest) => {
  jest.useFakeTimers();
  fetchMock.mockImplementation(answerNever);
  const settled = jest.fn();
  const request = post('invoice/pay', { body }).catch(settled);
  await jest.advanceTimersByTimeAsync(longest - 1000);
  expect(settled).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(2000);
  await request;
  expect(settled.mock.lastCall?.[0].message).toMatch(/check your connection/);
  expect(fetchMock.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  jest.useRealTimers();
});

const known = { zud: true, id: 'STRIPE_CARD_ERROR', message: 'Your card was declined.' };

test.each([
  ['with the platform error', JSON.stringify({ error: known }), { parsed: { error: known }, known }],
  ['with another text', 'Bad gateway', { parsed: undefined, known: undefined }],
  ['with nothing', '', { parsed: undefined, known: undefined }],
  ['with null', 'null', { parsed: null, known: undefined }],
])('a refusal that the caller expects comes back as a value, %s', async (_, raw, expected) => {
  answer(raw, 402);
  const result = await post(undefined, { handleError: ApiUtility.createHandleError() });
  expect(ApiUtility.isError(result)).toBe(true);
  expect(result).toMatchObject({ raw, ...expected });
  expect(capture).not.toHaveBeenCalled();
});

test('what a gateway says in place of the server is no refusal, also where one is expected', async () => {
  answer('Bad gateway', 502);
  const request = post(undefined, { handleError: ApiUtility.createHandleError() });
  await expect(request).rejects.toBeInstanceOf(ConnectionError);
});

test.each([undefined, null, 3, 'x', [], { raw: '', parsed: {}, known }])('%j is no refusal', value =>
  expect(ApiUtility.isError(value)).toBe(false),
);
