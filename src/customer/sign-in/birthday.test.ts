import { type BirthdayPart, isValidBirthdayPart, toBirthdate, toBirthday } from './birthday';

const TODAY = new Date(2026, 5, 1);

const birthday = (birthdate_month = '', birthdate_day = '', birthdate_year = '') => ({
  birthdate_month,
  birthdate_day,
  birthdate_year,
});

test.each<[string, ReturnType<typeof birthday>, BirthdayPart[]]>([
  ['nothing at all', birthday(), []],
  ['a month alone', birthday('5'), ['birthdate_day', 'birthdate_year']],
  ['a 13th month', birthday('13', '1', '1990'), ['birthdate_month']],
  ['29 February of a leap year', birthday('2', '29', '2000'), []],
  ['29 February of another', birthday('2', '29', '2001'), ['birthdate_day']],
  ['31 days while the month is not known', birthday('', '31'), ['birthdate_month', 'birthdate_year']],
  ['letters', birthday('May', '15', '1990'), ['birthdate_month']],
  ['this year', birthday('1', '1', '2026'), []],
  ['next year', birthday('1', '1', '2027'), ['birthdate_year']],
  ['110 years ago', birthday('1', '1', '1916'), []],
  ['111 years ago', birthday('1', '1', '1915'), ['birthdate_year']],
])('%s', (_, typed, faulty) => {
  const parts: BirthdayPart[] = ['birthdate_month', 'birthdate_day', 'birthdate_year'];
  expect(parts.filter(part => !isValidBirthdayPart(part, typed, TODAY))).toEqual(faulty);
});

test.each(['1990-05-15', '1990-05-15T00:00:00.000Z', '1990-05-15T10:00:00.000Z', '1990-05-14T15:00:00.000Z'])(
  'the birthday %s is 15 May everywhere',
  stored => expect(toBirthday(stored)).toEqual(birthday('5', '15', '1990')),
);

test('a birthday is sent as midnight on this device, and none as none', () => {
  expect(toBirthdate(birthday('05', '15', '1990'))).toBe(new Date(1990, 4, 15).toISOString());
  expect(toBirthdate(birthday())).toBeNull();
});
