import { maskSecrets } from './maskSecrets';

test.each([
  ['a password', { email: 'a@b.test', password: 'x' }, { email: 'a@b.test', password: '***' }],
  ['every spelling of one', { newPassword: 'x', old_password: 'y', PASSWORD: 'z' }, 'all'],
  ['a PIN, also as a number', { pin: '1234', confirmPin: 1234, newPIN: '1' }, 'all'],
  ['tokens', { accessToken: 'x', refresh_token: 'y', tokens: ['a', 'b'], Authorization: 'Bearer z' }, 'all'],
  ['a payment secret', { client_secret: 'pi_1_secret_2' }, 'all'],
  ['a texted code and its phone number', { phoneNumber: '5550102345', code: '123456' }, 'all'],
  ['a code that names what it is', { verificationCode: '123456', passcode: 1 }, 'all'],
  ['a gift card', { code: 'GIFT2500', locationId: '7' }, { code: '***', locationId: '7' }],
  ['a gift card on an invoice', { giftCardCode: 'GIFT2500', GIFT_CARD_CODE: 'GIFT2500' }, 'all'],
  ['a scanned code', { codeName: '4711', timezoneOffset: 5 }, { codeName: '***', timezoneOffset: 5 }],
  [
    'a wash',
    { external_id__c: 'c-1', name: '4711', is_dynamic_code: true },
    { external_id__c: 'c-1', name: '***', is_dynamic_code: true },
  ],
  ['a promo code, which is none', { codeName: 'SPRING', subtotal: 1200 }, 'none'],
  ['the code of an error, which is none', { code: 'card_declined', message: 'Your card was declined.' }, 'none'],
  ['a phone number and a zip code, which are none', { phone_number__c: '555', zip_code__c: '12345' }, 'none'],
  ['words that only look alike', { shipping: 'x', spinner: 1, pinned: 'y', companyId: 2 }, 'none'],
  ['what only speaks of a secret', { resetPin: true, pin: null, password: '' }, 'none'],
  ['lists and records within', [{ user: { pin: '1' } }], [{ user: { pin: '***' } }]],
  [
    'a card by whose number a query looks',
    { left: { column: 'code' }, operator: 'EQ', right: '4711' },
    { left: { column: 'code' }, operator: 'EQ', right: '***' },
  ],
  ['a query by anything else', { left: { column: 'id' }, operator: 'IN', right: ['a', 'b'] }, 'none'],
  ['JSON in a text', '{"a":{"password":"x"},"b":1}', '{"a":{"password":"***"},"b":1}'],
  ['JSON in a text in JSON', { body: '{"pin":"1"}' }, { body: '{"pin":"***"}' }],
  ['JSON that was cut short', '{"pin":"12","name":"Ann","password":"se', '{"pin":***,"name":"Ann","password":***'],
  ['a texted code that was cut short', '{"phoneNumber":"5550102345","code":"12', '{"phoneNumber":***,"code":***'],
  ['a form', 'username=ann&password=x%20y&page=2', 'username=ann&password=***&page=2'],
  ['a token in a message', 'Bad token eyJhbGciOi.eyJzdWIiOi.c2ln', 'Bad token ***'],
  [
    'the address with a texted code',
    'https://api.test/anonymous/user/find-by-phone-number/(555)%20010-2345/123456',
    'https://api.test/anonymous/user/find-by-phone-number/***/***',
  ],
  ['the address with a phone number', '/user/exists-by-phone-number/5550102345', '/user/exists-by-phone-number/***'],
  ['the address with an e-mail', 'URL (/user/find-by-email/a%40b.test) failed', 'URL (/user/find-by-email/***) failed'],
  ['other addresses', 'https://api.test/anonymous/user/find-by-email-compressed', 'none'],
  [
    'a photo',
    { photo: 'data:image/png;base64,iVBORw0KGgo=', text: 'a' },
    { photo: 'data:image/png;base64,***', text: 'a' },
  ],
  ['a photo that was cut short', '{"photo":"data:image/png;base64,iVBOR', '{"photo":"data:image/png;base64,***'],
  ['nothing', undefined, undefined],
])('%s', (_, value, expected) => {
  expect(maskSecrets(value)).toEqual(expected === 'none' ? value : expected === 'all' ? maskAll(value) : expected);
});

test.each([
  ['one word', 'A'.repeat(1_000_000)],
  ['a photo in a body that was cut short', `{"photo":"${'A'.repeat(1_000_000)}`],
  ['a photo with its own address', `data:image/png;base64,${'A'.repeat(1_000_000)}`],
  ['a photo as a part of an address', `/photos/${'eyJA-'.repeat(200_000)}`],
])('a megabyte is masked at once: %s', (_, text) => {
  const start = performance.now();
  maskSecrets(text);
  expect(performance.now() - start).toBeLessThan(5_000);
});

function maskAll(record: unknown) {
  return Object.fromEntries(Object.keys(record as object).map(name => [name, '***']));
}
