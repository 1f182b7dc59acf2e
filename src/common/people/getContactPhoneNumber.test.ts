import { getContactPhoneNumber } from './getContactPhoneNumber';

const home = { phone_number: '5550101111', is_primary: false };
const mobile = { phone_number: '5550102222', is_primary: true };
const user = (...contactPhoneNumbers: { phone_number: string; is_primary: boolean }[]) => ({
  contact: { contactPhoneNumbers },
});

test.each([
  ['the only one, primary or not', user(home), '5550101111'],
  ['the primary one of several', user(home, mobile), '5550102222'],
  ['none of several without a primary one', user(home, home), undefined],
  ['none of none', user(), undefined],
])('a contact’s phone number is %s', (_, contact, number) => expect(getContactPhoneNumber(contact)).toBe(number));

test('the number is formatted on request', () => {
  expect(getContactPhoneNumber(user(home), true)).toBe('555 010-1111');
});

test.each([
  [{}, 'Contact must be joined on mobile user'],
  [{ contact: {} }, 'Contact phone numbers must be joined on contact'],
  [user({ ...home, phone_number: '' }), 'Contact phone number must have a phone_number value'],
])('%j is refused', (row, message) => expect(() => getContactPhoneNumber(row)).toThrow(message));
