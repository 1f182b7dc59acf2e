import { EkFormValidation } from './EkFormValidation';

test.each([
  ['PHONE_PATTERN', ['(555) 123-4567', '555.123.4567', '5551234567'], ['555-1234', '']],
  ['EMAIL_PATTERN', ['a.b+c@Example.co', '"a.b"@x.org', 'me@[10.0.0.255]'], ['a@b', 'a.com', '@x.org', 'a@-x.org']],
  ['PASSWORD_PATTERN', ['Abcdef1!'], ['Abcdef1', 'abcdef1!', 'Abcdefg!', 'Abcd1!']],
  ['PASSWORD_NO_WHITESPACE_PATTERN', ['a b'], [' ab', 'ab ', 'a']],
  ['CURRENCY_PATTERN', ['12.5', '12', '.5'], ['12.345', '5.', '1,000', '-1', '.']],
  ['INT_PATTERN', ['007'], ['1.5', '-1', '']],
] as const)('%s', (rule, accepted, refused) => {
  const { value } = EkFormValidation[rule];
  expect(accepted.filter(text => !value.test(text))).toEqual([]);
  expect(refused.filter(text => value.test(text))).toEqual([]);
});
