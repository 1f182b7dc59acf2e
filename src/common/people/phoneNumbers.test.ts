import { formatPhoneNumber, normalizePhoneNumber, phoneRegExp, removeSpacesAndDashesFromPhone } from './phoneNumbers';

test.each([
  ['5550102345', '555 010-2345'],
  ['(555) 010-2345', '555 010-2345'],
  ['5', '5'],
  ['55501', '555 01'],
  ['5550102', '555 010-2'],
  ['+1 555 010 2345', '+1 555 010 2345'],
  ['none', 'none'],
  ['', ''],
  [undefined, ''],
])('the phone number %j is shown as %j', (text, shown) => expect(formatPhoneNumber(text)).toBe(shown));

test('a phone number is stripped to its digits, with or without the plus sign', () => {
  expect(normalizePhoneNumber('+1 (555) 010-2345')).toBe('15550102345');
  expect(normalizePhoneNumber(undefined)).toBeUndefined();
  expect(removeSpacesAndDashesFromPhone('+1 (555) 010-2345')).toBe('+15550102345');
});

test('a phone number is taken apart', () => {
  expect(phoneRegExp.exec(' +1 (555) 010-2345 x67 ')?.slice(1)).toEqual(['1', '555', '010', '2345', '67']);
  expect(phoneRegExp.test('555 010-234')).toBe(false);
});
