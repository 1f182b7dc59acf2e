import { PASSWORD_VALIDATORS } from './passwordValidators';

test.each([
  ['Wash-1234', []],
  ['Wa-1', ['At least 8 characters']],
  ['wash-1234', ['At least 1 uppercase letter']],
  ['WASH-1234', ['At least 1 lowercase letter']],
  ['Wash-wash', ['At least 1 number']],
  ['Wash 1234', ['At least 1 special character']],
])('the rules and the one joined from them agree on %s', (password, broken) => {
  const joined = new RegExp(PASSWORD_VALIDATORS.map(rule => rule.regex.source).join(''));

  expect(PASSWORD_VALIDATORS.filter(rule => !rule.regex.test(password)).map(rule => rule.description)).toEqual(broken);
  expect(joined.test(password)).toBe(broken.length === 0);
});
